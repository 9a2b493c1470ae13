namespace Casino.Tests.Table.SmallTable;

/// <summary>The rules of the smallest game there is: two cards, and the bets win when the first is the higher.</summary>
sealed class HighestCardServer(decimal minted) : BaseGameServer
{
    public HighestCardHand? RequestStartGame(decimal ante, decimal blind, decimal fee)
    {
        if (!OpenHand(ante, blind, fee)) return null;
        GenerateCard(1);
        var cards = Draw(2);
        var row = CardUtils.GetCardRankNumber(cards[0]) > CardUtils.GetCardRankNumber(cards[1]) ? PayRow.EvenMoney : PayRow.Lost;
        Wallet.BankRoll += minted;
        CloseHand();
        return new HighestCardHand(cards, Settle(ante, row), Settle(blind, row));
    }
}

sealed record HighestCardHand(IReadOnlyList<int> Cards, BetResult Ante, BetResult Blind);
