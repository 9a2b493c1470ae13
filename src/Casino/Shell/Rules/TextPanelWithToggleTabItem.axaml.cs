using Avalonia.Interactivity;
using Casino.Games;

namespace Casino.Shell.Rules;

/// <summary>A text to read in a window of its own, with a tab for each top heading. It may lie over another window.</summary>
public sealed partial class TextPanelWithToggleTabItem : DialogWindow
{
    Action<int>? _onValueChangeCallBack;

    public TextPanelWithToggleTabItem()
    {
        InitializeComponent();
        Text.SectionChanged += index => _onValueChangeCallBack?.Invoke(index);
    }

    /// <summary>The rules of the table being played.</summary>
    public static void ShowRule() => Show("Rules", TableText("Rules.md"));

    /// <summary>What tells the variants of the table being played apart, opened at one of them.</summary>
    public static void ShowVariants(int index = 0) => Show("Variants", TableText("Variants.md"), index);

    /// <param name="title">Stands in the window's header.</param>
    /// <param name="text">In the markup of <see cref="RuleText"/>.</param>
    /// <param name="index">The section to begin at.</param>
    /// <param name="valueChangeCallBack">Told of each section that the player goes to.</param>
    public static void Show(string title, string text, int index = 0, Action<int>? valueChangeCallBack = null) =>
        Run.Current.Scenes.Current!.GetPopup<TextPanelWithToggleTabItem>().Open(title, text, index, valueChangeCallBack);

    static string TableText(string file) => TableList.ReadText(MySceneManager.GetCurrentSceneName(), file) ?? "";

    void Open(string title, string text, int index, Action<int>? valueChangeCallBack)
    {
        _onValueChangeCallBack = valueChangeCallBack;
        Title.Text = title;
        Open();
        Text.Show(text, index);
    }

    void OnClickOK(object? sender, RoutedEventArgs e) => Close();
}
