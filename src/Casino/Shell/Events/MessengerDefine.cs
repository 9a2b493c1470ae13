/*
 * Holds the keys under which Messenger files its handlers. A value equals the name of its
 * constant, so renaming a constant changes the key too; adding, removing and broadcasting meet
 * only when they use the same key.
 */
namespace Casino.Shell.Events;

/// <summary>The events that go over <see cref="Messenger"/>.</summary>
public static class MessengerDefine
{
    public const string ChipBetClick = nameof(ChipBetClick);
    public const string HigherHandRankPanelWatchResult = nameof(HigherHandRankPanelWatchResult);
    public const string OnChangeBankroll = nameof(OnChangeBankroll);
    public const string OnChangeCardBack = nameof(OnChangeCardBack);
    public const string WatchAdsReceiveMoney = nameof(WatchAdsReceiveMoney);
    public const string RequestGetMoneyAfterWatchAds = nameof(RequestGetMoneyAfterWatchAds);
    public const string OnUserMoneyChange = nameof(OnUserMoneyChange);
    public const string OnSlotMachineFinishCountReceiveTicket = nameof(OnSlotMachineFinishCountReceiveTicket);
}
