using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Table.Settings;

/// <summary>The window with a table's settings, its rows made from what the table offers.</summary>
public sealed partial class SettingWindow : TableWindow
{
    SoundSettingPanel? _sound;

    public SettingWindow() => InitializeComponent();

    public void Show(BaseSettingPanel settings)
    {
        if (IsOpen) return;
        _sound = new SoundSettingPanel();
        Fill(Game, [.. Variants(settings), .. Options(settings)]);
        Fill(SideBets, [.. Bets(settings), new SectionHeading { Text = "Card back" }, new CardCustomPanel()]);
        Fill(Sound, [_sound]);
        MarkBarButton(isOpen: true);
        Open();
    }

    protected override void OnClosed()
    {
        _sound!.OnClose();
        MyPlayerDataSaver.Save();
        MarkBarButton(isOpen: false);
    }

    static void Fill(StackPanel column, IEnumerable<Control> rows)
    {
        column.Children.Clear();
        column.Children.AddRange(rows);
    }

    static IEnumerable<Control> Variants(BaseSettingPanel settings)
    {
        if (settings.VariantNames.Count == 0) yield break;
        yield return new SectionHeading { Text = "Game", Remark = "from the next hand on" };
        for (int i = 0; i < settings.VariantNames.Count; i++)
        {
            int variant = i;
            var row = new RadioButton { Content = settings.VariantNames[i], IsChecked = i == settings.NextGameVariant };
            row.Click += (_, _) => settings.OnClickOKChangeGameVariant(variant);
            yield return row;
        }
    }

    static IEnumerable<Control> Options(BaseSettingPanel settings)
    {
        yield return new SectionHeading { Text = "Options" };
        foreach (var option in settings.Options) yield return Switch(settings, option);
    }

    static IEnumerable<Control> Bets(BaseSettingPanel settings)
    {
        if (settings.SideBets.Count == 0) yield break;
        bool hasChoice = settings.SideBets.Any(bet => bet.PayTables.Count > 1);
        yield return new SectionHeading { Text = "Side bets", Remark = hasChoice ? "pay table, top prize" : "top prize" };
        foreach (var bet in settings.SideBets)
        {
            Control prize = bet.PayTables.Count > 1 ? PayTables(settings, bet) : new Panel { Classes = { "prize" }, Children = { TopPrize(bet.PayTable) } };
            prize.HorizontalAlignment = HorizontalAlignment.Right;
            prize.IsEnabled = bet.IsOn;
            var toggle = Switch(settings, bet);
            toggle.Classes.Add("quiet");
            toggle.Chosen += isOn => prize.IsEnabled = isOn;
            yield return new Panel { Children = { toggle, prize } };
        }
    }

    static SettingPanelToggleItem Switch(BaseSettingPanel settings, SettingSwitch setting)
    {
        var toggle = new SettingPanelToggleItem { Content = setting.Caption };
        toggle.DoChoosen(setting.IsOn);
        toggle.Chosen += isOn =>
        {
            setting.IsOn = isOn;
            settings.OnChanged();
        };
        return toggle;
    }

    static ComboBox PayTables(BaseSettingPanel settings, SettingSideBet bet)
    {
        var list = new ComboBox
        {
            Width = 164,
            Height = 36,
            ItemsSource = Enumerable.Range(0, bet.PayTables.Count).ToArray(),
            SelectedIndex = bet.Choice,
            ItemTemplate = new FuncDataTemplate<int>((choice, _) => new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 12,
                Children = { new TextBlock { Text = $"{choice + 1}", FontWeight = FontWeight.SemiBold }, TopPrize(bet.PayTables[choice]) },
            }),
        };
        list.SelectionChanged += (_, _) =>
        {
            SoundManager.PlayButtonTapSound();
            bet.Choice = list.SelectedIndex;
            settings.OnChanged();
        };
        return list;
    }

    static TextBlock TopPrize(IReadOnlyList<PayRow> table) => new TextBlock
    {
        Text = $"{table.Max(row => row.Payout)} : 1",
        FontSize = 16,
        Opacity = .66,
        VerticalAlignment = VerticalAlignment.Center,
    };

    static void MarkBarButton(bool isOpen) => Run.Current.Scenes.Current?.Find<TopBarController>()?.MarkSettings(isOpen);
}
