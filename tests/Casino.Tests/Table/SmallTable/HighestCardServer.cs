namespace Casino.Tests.Table.SmallTable;

/// <summary>The rules of the smallest game there is: one card each, the higher one wins the ante.</summary>
sealed class HighestCardServer : BaseGameServer
{
    public HighestCardHand? RequestStartGame(decimal ante)
    {
        if (!Wallet.CanStake(ante)) return null;
        GenerateCard(1);
        LogStartGameMoney();
        Wallet.Stake(ante);
        var hand = new HighestCardHand(GetCardFromList(1), GetCardFromList(1));
        if (hand.IsWin) Wallet.BankRoll += 2 * ante;
        return hand;
    }

    public override void RequestGetMoneyAfterWatchAds() => GrantRefill(100);
}

sealed record HighestCardHand(int UserCard, int DealerCard)
{
    public bool IsWin => CardUtils.GetCardRankNumber(UserCard) > CardUtils.GetCardRankNumber(DealerCard);
}
