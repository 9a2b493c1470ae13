namespace Casino.Shell.Events;

/// <summary>The events that go over <see cref="Messenger"/>.</summary>
public static class MessengerDefine
{
    public const string ChipBetClick = nameof(ChipBetClick);
    public const string OnThreeCardRummyChangePairPlusPayOut = nameof(OnThreeCardRummyChangePairPlusPayOut);
    public const string StartGameResponse = nameof(StartGameResponse);
    public const string FlopRoundResponse = nameof(FlopRoundResponse);
    public const string TurnRoundResponse = nameof(TurnRoundResponse);
    public const string RiverRoundResponse = nameof(RiverRoundResponse);
    public const string FoldResponse = nameof(FoldResponse);
    public const string BetResponse = nameof(BetResponse);
    public const string DealCardResponse = nameof(DealCardResponse);
    public const string HigherHandRankPanelWatchResult = nameof(HigherHandRankPanelWatchResult);
    public const string OnChangeBankroll = nameof(OnChangeBankroll);
    public const string OnChangeCardBack = nameof(OnChangeCardBack);
    public const string WatchAdsReceiveMoney = nameof(WatchAdsReceiveMoney);
    public const string UserMoneyPanelWatchAdsReceiveMoney = nameof(UserMoneyPanelWatchAdsReceiveMoney);
    public const string RequestGetMoneyAfterWatchAds = nameof(RequestGetMoneyAfterWatchAds);
    public const string OnClickStatPanel = nameof(OnClickStatPanel);
    public const string OnUserMoneyChange = nameof(OnUserMoneyChange);
    public const string OnSicboSlotBetClick = nameof(OnSicboSlotBetClick);
    public const string OnSlotMachineFinishCountReceiveTicket = nameof(OnSlotMachineFinishCountReceiveTicket);
    public const string OnPaiGowChangeCard = nameof(OnPaiGowChangeCard);
    public const string OnClickGameRulePanel = nameof(OnClickGameRulePanel);
    public const string OnReceiveNewGamePlayed = nameof(OnReceiveNewGamePlayed);
    public const string OnThreeCardPokerChangePairPlusPayOut = nameof(OnThreeCardPokerChangePairPlusPayOut);
}
