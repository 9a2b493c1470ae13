using Avalonia.Interactivity;

namespace Casino.Table.ExtraCard;

/// <summary>
/// Offers one more card for watching a video or doing a survey, and tells which better hands it could make. There is
/// neither a video nor a survey to finish, so the offer always ends as cancelled: no card is drawn, no chip moves.
/// </summary>
public sealed partial class HigherHandRankPanel : DialogWindow
{
    const double NarrowWidth = 540, DetailedWidth = 880;

    public HigherHandRankPanel() => InitializeComponent();

    /// <param name="listCard">The player's cards.</param>
    /// <param name="listCardLeft">The cards that nobody has seen.</param>
    /// <param name="winMoney">What the better hand would win.</param>
    /// <param name="loseMoney">What the hand loses as it is.</param>
    public static void ShowCanHaveHigherHandPanel(IEnumerable<int> listCard, IReadOnlyCollection<int> listCardLeft, decimal winMoney, decimal loseMoney)
    {
        List<int> hand = [.. listCard];
        CardHandRanker.SortHandRank(hand, true);
        if (!CardUtils.CanHaveHigherRankThanStraight(hand)) return;
        var panel = Run.Current.Scenes.Current!.GetPopup<HigherHandRankPanel>();
        panel.SetInfo(hand, listCardLeft, winMoney, loseMoney);
        panel.Open();
    }

    protected override void OnStart() => Messenger.AddListener<bool>(MessengerDefine.HigherHandRankPanelWatchResult, OnWatchResult);

    protected override void OnEnd() => Messenger.RemoveListener<bool>(MessengerDefine.HigherHandRankPanelWatchResult, OnWatchResult);

    static void OnWatchResult(bool isCanceled)
    {
        if (isCanceled) DialogManager.Show("You canceled", 5);
    }

    void SetInfo(List<int> listCard, IReadOnlyCollection<int> listCardLeft, decimal winMoney, decimal loseMoney)
    {
        string task = AdsManager.GetInstancce().EnableSurveyAds ? "Do a short survey " : "Watch an video ";
        string loss = loseMoney > 0 ? $" instead of losing <color=#FF0000>-{loseMoney}</color>" : "";
        MoneyText.Text = $"{task} to draw another card and have a chance to win <color=#00FF00>+{winMoney}</color>{loss} ?";
        DetailPanel.Children.Clear();
        foreach (var (type, cards) in ExtraCardSearch.GetHaveHigherRankThanStraight(listCard, listCardLeft).Where(x => x.Value.Count > 0))
        {
            var line = new HigherHandRankDetailItem();
            line.SetInfo(type, listCard, cards, listCardLeft.Count, Timeline);
            DetailPanel.Children.Add(line);
        }
        (Frame.Width, DetailPanel.IsVisible, DetailButton.IsVisible) = (NarrowWidth, false, DetailPanel.Children.Count > 0);
    }

    void OnClickDetail(object? sender, RoutedEventArgs e)
    {
        (Frame.Width, DetailButton.IsVisible) = (DetailedWidth, false);
        Utility.AnimFadeIn(DetailPanel);
        TakeKeyboard(Frame.Buttons[^1]);
    }

    void OnClickYes(object? sender, RoutedEventArgs e) => Messenger.Broadcast(MessengerDefine.HigherHandRankPanelWatchResult, true);

    void OnClickClose(object? sender, RoutedEventArgs e) => Close();
}
