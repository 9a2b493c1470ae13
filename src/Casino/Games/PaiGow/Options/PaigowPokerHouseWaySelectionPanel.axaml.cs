/*
 * Shows the rule card of one house way at a time and reports the one confirmed. Show gets the
 * popup from the current scene and Open fills its two lists. A click on a house way only displays
 * it and remembers it in _shown; the caller hears of it through chosen on OK, while Cancel just
 * closes.
 */
using Avalonia;
using Avalonia.Controls;
using Casino.Games.PaiGow.HouseWays;

namespace Casino.Games.PaiGow.Options;

/// <summary>The page where the house ways are read and one is chosen. The kind of hand that is looked at stays from one to the next.</summary>
public sealed partial class PaigowPokerHouseWaySelectionPanel : PageWindow
{
    HouseWayNames _names = null!;
    PaiGowAiType _shown;
    /// <summary>
    /// Index of the heading looked at; null, until one is picked, means the top.
    /// </summary>
    int? _category;

    public PaigowPokerHouseWaySelectionPanel() => InitializeComponent();

    public static void Show(string title, HouseWayNames names, PaiGowAiType current, Action<PaiGowAiType> chosen) =>
        Run.Current.Scenes.Current!.GetPopup<PaigowPokerHouseWaySelectionPanel>().Open(title, names, current, chosen);

    void Open(string title, HouseWayNames names, PaiGowAiType current, Action<PaiGowAiType> chosen)
    {
        (Title, _names) = (title, names);
        SetFoot(back: null, ("Cancel", Close), ("OK", Confirm));
        Fill(HouseWays, Enum.GetValues<PaiGowAiType>().Select(names.GetHouseWayName), (int)current, way => ShowHouseWay((PaiGowAiType)way));
        Open();
        ShowHouseWay(current);
        // Has to follow ShowHouseWay, which sets the text that the headings come from. Filling
        // once is enough, because each card has the same headings in the same order.
        Fill(Categories, Rules.Headings.Select(heading => heading.Text!), _category, category => ScrollTo(_category = category));

        void Confirm()
        {
            chosen(_shown);
            Close();
        }
    }

    void ShowHouseWay(PaiGowAiType way)
    {
        _shown = way;
        Heading.Text = $"House Way for {_names.GetDetailedHouseWayName(way)}.";
        Rules.Text = HouseWayText.Of(PaigowAi.Of(way));
        // The new text's headings have no positions before a layout pass, and ScrollTo needs them.
        UpdateLayout();
        ScrollTo(_category);
    }

    /// <summary>
    /// Bounds are relative to the parent, so the offset of the text is added to that of the
    /// heading.
    /// </summary>
    void ScrollTo(int? category) => Scroll.Offset = new Vector(0, category is { } index ? Rules.Bounds.Y + Rules.Headings[index].Bounds.Y : 0);

    static void Fill(StackPanel list, IEnumerable<string> names, int? current, Action<int> chosen)
    {
        // The lists are filled again at each opening; without this the rows would pile up.
        list.Children.Clear();
        foreach (var (index, name) in names.Index())
        {
            var row = new ListRow { Content = name, Height = 44, IsChecked = index == current };
            row.Click += (_, _) => chosen(index);
            list.Children.Add(row);
        }
    }
}
