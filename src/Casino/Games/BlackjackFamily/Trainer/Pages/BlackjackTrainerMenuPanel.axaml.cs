/*
 * The start page of the trainer, whose buttons lead to its pages, to readings and to other games.
 * Trainer.CanResume steers it: while a drill can be resumed, Show offers Resume instead of Start
 * Practice, and Behind gives null instead of this page.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using static Casino.Games.BlackjackFamily.Trainer.BlackjackTrainerCllient;

namespace Casino.Games.BlackjackFamily.Trainer.Pages;

/// <summary>The trainer's home.</summary>
public sealed partial class BlackjackTrainerMenuPanel : TrainerPage
{
    public BlackjackTrainerMenuPanel()
    {
        InitializeComponent();
        // These are settled once, when the page is made. CheckOut shows only if at least one of
        // the two links can be opened.
        CheckoutBlackjack.IsVisible = Utility.CanOpen(UrlDefine.ISOLATE_BLACKJACK);
        CheckoutSpanish21.IsVisible = Utility.CanOpen(UrlDefine.ISOLATE_SPANISH21);
        CheckOut.IsVisible = CheckoutBlackjack.IsVisible || CheckoutSpanish21.IsVisible;
    }

    /// <summary>Without a drill there is nothing to go back to.</summary>
    protected override TrainerPage? Behind => Trainer.CanResume ? null : this;

    /// <summary>
    /// CanResume may have changed since the page was last shown, so the buttons are set on every
    /// Show.
    /// </summary>
    public override void Show()
    {
        (StartPracticeButton.IsVisible, ResumeButton.IsVisible) = (!Trainer.CanResume, Trainer.CanResume);
        base.Show();
    }

    void OnClickStartPractice(object? sender, RoutedEventArgs e) => Popup<BlackjackTrainerPracticeSettingPanel>().ShowChosenRules();

    /// <summary>
    /// Closing is enough, as the drill is neither restarted nor changed from here.
    /// </summary>
    void OnClickResume(object? sender, RoutedEventArgs e) => Close();

    void OnClickStrategyCharts(object? sender, RoutedEventArgs e) => Popup<BlackjackTrainerSettingPanel>().Show();

    void OnClickStatistic(object? sender, RoutedEventArgs e) => Popup<BlackjackTrainerStatPanel>().Show();

    void OnClickHouseEdgeCalculator(object? sender, RoutedEventArgs e) => Popup<BlackjackTrainerHouseEdgeCalculatorPanel>().Show();

    void OnClickCardCountingPractice(object? sender, RoutedEventArgs e) => DialogManager.Show("This feature is under development, please wait!", 5);

    void OnClickReading(object? sender, RoutedEventArgs e)
    {
        // The button's label becomes the title and its Tag names the text to read. A click from
        // anything without both strings opens nothing.
        if (e.Source is Button { Content: string title, Tag: string file }) Popup<ReadingPage>().Show(title, file, this);
    }

    void OnClickSoundSetting(object? sender, RoutedEventArgs e) => Popup<SoundPage>().Show();

    void OnClickAboutUs(object? sender, RoutedEventArgs e) => ChangeGamePanelIsolate.Instance.OnClickShow();

    void OnClickCheckoutBlackjack(object? sender, RoutedEventArgs e) => Utility.OpenUrl(UrlDefine.ISOLATE_BLACKJACK);

    void OnClickCheckoutSpanish21(object? sender, RoutedEventArgs e) => Utility.OpenUrl(UrlDefine.ISOLATE_SPANISH21);
}
