using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Casino.Games;

namespace Casino.Shell.Rules;

/// <summary>A text to read in a window of its own, with a tab for each top heading. It may lie over another window.</summary>
public sealed partial class TextPanelWithToggleTabItem : Overlay
{
    Action<int>? _onValueChangeCallBack;
    bool _isShowing;

    public TextPanelWithToggleTabItem()
    {
        InitializeComponent();
        Shade.PointerPressed += (_, _) => GoBack();
        AddHandler(KeyDownEvent, CloseOnEnter, RoutingStrategies.Tunnel);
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

    public override bool GoBack()
    {
        if (!_isShowing) return false;
        _isShowing = false;
        Utility.AnimHide(Frame);
        Utility.AnimHide(Shade);
        ReturnKeyboard();
        return true;
    }

    static string TableText(string file) => TableList.ReadText(MySceneManager.GetCurrentSceneName(), file) ?? "";

    void Open(string title, string text, int index, Action<int>? valueChangeCallBack)
    {
        _isShowing = true;
        _onValueChangeCallBack = valueChangeCallBack;
        Title.Text = title;
        Utility.AnimFadeIn(Shade);
        Utility.AnimShow(Frame);
        TakeKeyboard(Ok);
        Text.Show(text, index);
    }

    void CloseOnEnter(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Enter && e.Source is not Button) e.Handled = GoBack();
    }

    void OnClickOK(object? sender, RoutedEventArgs e) => GoBack();
}
