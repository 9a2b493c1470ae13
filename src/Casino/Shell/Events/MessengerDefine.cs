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
    public const string GameResultResponse = nameof(GameResultResponse);
    public const string FoldResponse = nameof(FoldResponse);
    public const string BetResponse = nameof(BetResponse);
    public const string ShuffleDecks = nameof(ShuffleDecks);
    public const string DealCardResponse = nameof(DealCardResponse);
    public const string BlackjackChangeVariant = nameof(BlackjackChangeVariant);
    public const string HigherHandRankPanelWatchResult = nameof(HigherHandRankPanelWatchResult);
    public const string OnChangeBankroll = nameof(OnChangeBankroll);
    public const string OnChangeCardBack = nameof(OnChangeCardBack);
    public const string WatchAdsReceiveMoney = nameof(WatchAdsReceiveMoney);
    public const string UserMoneyPanelWatchAdsReceiveMoney = nameof(UserMoneyPanelWatchAdsReceiveMoney);
    public const string RequestGetMoneyAfterWatchAds = nameof(RequestGetMoneyAfterWatchAds);
    public const string BlackJackInsurranceResponse = nameof(BlackJackInsurranceResponse);
    public const string BlackjackPlayerHaveBjResponse = nameof(BlackjackPlayerHaveBjResponse);
    public const string BlackjackHitResponse = nameof(BlackjackHitResponse);
    public const string BlackjackSplitResponse = nameof(BlackjackSplitResponse);
    public const string BlackjackDoubleResponse = nameof(BlackjackDoubleResponse);
    public const string BlackjackSurrenderResponse = nameof(BlackjackSurrenderResponse);
    public const string BlackjackFinishHit0Response = nameof(BlackjackFinishHit0Response);
    public const string OnClickStatPanel = nameof(OnClickStatPanel);
    public const string OnUserMoneyChange = nameof(OnUserMoneyChange);
    public const string OnSicboSlotBetClick = nameof(OnSicboSlotBetClick);
    public const string OnSlotMachineFinishCountReceiveTicket = nameof(OnSlotMachineFinishCountReceiveTicket);
    public const string OnPaiGowChangeCard = nameof(OnPaiGowChangeCard);
    public const string OnClickGameRulePanel = nameof(OnClickGameRulePanel);
    public const string OnReceiveNewGamePlayed = nameof(OnReceiveNewGamePlayed);
    public const string OnPaigowCardChangePosition = nameof(OnPaigowCardChangePosition);
    public const string OnThreeCardPokerChangePairPlusPayOut = nameof(OnThreeCardPokerChangePairPlusPayOut);
}
