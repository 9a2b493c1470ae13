/*
 * Builds its columns anew at each opening from the BaseSettingPanel given to Show. Changes in the
 * rows go back through that panel, which tells the table. When another variant begins, only the
 * options and side bets are made again, inside the two panels kept for them. Closing ends the
 * sound panel and saves what was set.
 */
using Avalonia.Controls;

namespace Casino.Table.Settings;

/// <summary>The window with a table's settings, its rows made from what the table offers.</summary>
public sealed partial class SettingWindow : TableWindow
{
    readonly StackPanel _options = new(), _bets = new();
    SoundSettingPanel? _sound;
    BaseSettingPanel? _settings;

    public SettingWindow() => InitializeComponent();

    public void Show(BaseSettingPanel settings)
    {
        if (IsOpen) return;
        // Only the first opening subscribes; doing so each time would rebuild the rows once more
        // per opening at every change of variant.
        if (_settings is null) settings.VariantChanged += ShowWhatTheVariantOffers;
        _settings = settings;
        _sound = new SoundSettingPanel();
        ShowWhatTheVariantOffers();
        GameColumn.IsVisible = settings.Variants is not null || settings.Options.Count > 0;
        // Hides the side bets too, as they share the column with the card backs.
        BetColumn.IsVisible = settings.HasCards;
        Fill(Game, [.. Variants(settings), _options]);
        Fill(SideBets, [_bets, new CardCustomPanel()]);
        Fill(Sound, [_sound]);
        MarkBarButton(isOpen: true);
        Open();
    }

    protected override void OnClosed()
    {
        _sound!.OnClose();
        // Switches and drop-downs only set their values as they change; this one call saves them
        // together.
        MyPlayerDataSaver.Save();
        MarkBarButton(isOpen: false);
    }

    /// <summary>
    /// Clearing first matters on reopening: the kept panels still sit in their columns, and a
    /// control can have only one parent.
    /// </summary>
    static void Fill(StackPanel column, IEnumerable<Control> rows)
    {
        column.Children.Clear();
        column.Children.AddRange(rows);
    }

    static IEnumerable<Control> Variants(BaseSettingPanel settings)
    {
        if (settings.Variants is not { } variants) yield break;
        yield return new SectionHeading { Text = "Game", Remark = "from the next hand on" };
        foreach (var (variant, name) in variants.Names.Index())
        {
            // Checks the chosen variant, not the played one, so a choice that waits for the hand
            // to end still shows.
            var row = new RadioButton { Content = name, IsChecked = variant == settings.NextGameVariant };
            row.Click += (_, _) => settings.OnClickOKChangeGameVariant(variant);
            yield return row;
        }
        var about = new Button { Content = "How they differ", Margin = new Avalonia.Thickness(0, 8, 0, 4) };
        about.Click += (_, _) => TextPanelWithToggleTabItem.ShowVariants(settings.NextGameVariant);
        yield return about;
    }

    static void MarkBarButton(bool isOpen) => Run.Current.Scenes.Current?.Find<TopBarController>()?.MarkSettings(isOpen);

    void ShowWhatTheVariantOffers()
    {
        var settings = _settings!;
        bool hasChoice = settings.SideBets.Any(bet => bet.PayTables.Count > 1);
        Fill(_options, Section(new SectionHeading { Text = "Options" }, settings.Options));
        var sideBets = Section(new SectionHeading { Text = "Side bets", Remark = hasChoice ? "pay table, top prize" : "top prize" }, settings.SideBets);
        // Side-bet rows must lie directly in this one panel: a pay table list looks two parents up
        // for others with the same key.
        Fill(_bets, [.. sideBets, new SectionHeading { Text = "Card back" }]); // only a panel's first heading has no gap above it

        // An empty list gives no heading either.
        IEnumerable<Control> Section(Control heading, IReadOnlyList<Setting> rows) =>
            rows.Count == 0 ? [] : [heading, .. rows.Select(row => row.MakeRow(settings.OnChanged))];
    }
}
