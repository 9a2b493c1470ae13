using static Casino.Games.Boards.Quintola.QuintolaPayTables;

namespace Casino.Games.Boards.Quintola;

/// <summary>The rules of Quintola: bets on the suits and on the poker hand of five cards. Nothing is decided after the deal.</summary>
public sealed class QuintolaServer : BaseGameServer
{
    const int Decks = 6;

    List<int> _listUserCard = [];
    decimal? _currentBetMoney;

    /// <summary>The first refill at the table fixes the amount of all later ones.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * (_currentBetMoney ??= Wallet.LastBet);

    public override IReadOnlyList<int> GetJackpotCards() => _listUserCard;

    /// <summary>Takes the stakes, deals from a fresh shoe and settles every slot.</summary>
    public QuintolaDeal? RequestStartGame(IReadOnlyList<(QuintolaBetSlot Slot, decimal Stake)> bets)
    {
        if (!OpenHand([.. bets.Select(bet => bet.Stake)])) return null;
        GenerateCard(Decks);
        _listUserCard = Draw(CardHand.HAND_LIMIT, Decks);
        var hand = CardHandRanker.CalculateHandRankFromListCardID(_listUserCard);
        var deal = new QuintolaDeal(_listUserCard, hand, [.. bets.Select(bet => (bet.Slot, Settle(bet.Stake, RowOf(bet.Slot, hand))))]);
        CloseHand();
        return deal;
    }

    PayRow RowOf(QuintolaBetSlot slot, CardHand hand)
    {
        if (slot <= QuintolaBetSlot.Heart)
            return Suits.ElementAtOrDefault(CardHand.HAND_LIMIT - CardUtils.CountSuit(_listUserCard, (CardSuit)slot)) ?? PayRow.Lost;
        var row = CardUtils.IsSameRank(_listUserCard) ? FiveOfKind : PayoutTables.RowOf([.. StraightUp, .. OtherHands], hand);
        return Of(slot).Contains(row) ? row : PayRow.Lost;
    }
}
