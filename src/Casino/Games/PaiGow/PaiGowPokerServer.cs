/*
 * Deals and settles a hand in two calls: RequestStartGame takes the stakes and decides the bets
 * that need only the seven cards, and RequestEndGame compares the player's setting with the
 * dealer's and settles the rest. Bets, variant, commission and deal are kept between them. They
 * also outlive the closed hand, because CheckChipLostWrongPlay compares another setting with the
 * same dealer, so it must be called before the next deal. Compare holds the variants' rules for a
 * push and a split.
 */
using Casino.Games.PaiGow.HouseWays;
using Casino.Games.PaiGow.SideBets;
using static Casino.Cards.CardHandCompareResult;

namespace Casino.Games.PaiGow;

/// <summary>The rules of Pai Gow Poker: seven cards are set into two hands, and both must beat the dealer's.</summary>
public sealed class PaiGowPokerServer : BaseGameServer
{
    /// <summary>
    /// Starts with an ante of 0, so RefillAmount can be read before the first hand.
    /// </summary>
    PaiGowBets _bets = new(0);
    PaiGowPokerVariant _variant;
    int _commissionFee;
    PaiGowDeal _deal = null!;

    /// <summary>A refill also brings twice the last ante.</summary>
    protected override decimal RefillAmount => GameSetting.DEFAULT_ADS_MONEY + 2 * _bets.Ante;

    SetHand Dealer => _deal.Dealer.Set;

    /// <summary>
    /// Decides both whether a fee is charged and whether the settings show the commission slider,
    /// so the two cannot disagree.
    /// </summary>
    public static bool TakesCommission(PaiGowPokerVariant variant) => variant is PaiGowPokerVariant.Standard or PaiGowPokerVariant.HiLo;

    /// <summary>Takes the stakes, deals, sets the dealer's hand and settles the side bets on the player's seven cards.</summary>
    /// <param name="commissionFee">Percent of a won ante.</param>
    public PaiGowDeal? RequestStartGame(PaiGowBets bets, PaiGowPokerVariant variant, PaiGowAiType houseWay, int commissionFee)
    {
        // Nothing has been changed yet when the stakes are refused, so the last hand's bets and
        // deal remain.
        if (!OpenHand(bets.Stakes)) return null;
        (_bets, _variant, _commissionFee) = (bets, variant, TakesCommission(variant) ? commissionFee : 0);
        Shoe = [.. CardUtils.GenerateRandomDeck(1), Joker.Id];
        var (user, dealer) = DrawInTurn(SetHand.CardCount);
        var seven = new SevenCards(user);
        // The extra cards are drawn after both hands, the player's first. Hand wagers of 5 and 5,
        // or none at all, leave the setting free; 5 and 0 force the house way.
        return _deal = new PaiGowDeal(
            SetHand.AsDealt(user),
            PaigowAi.CalculateMove(houseWay, SetHand.AsDealt(dealer)),
            NoPushCards: variant == PaiGowPokerVariant.NoPush ? (GetCardFromList(1), GetCardFromList(1)) : null,
            MustUseHouseWay: bets.LowHand != bets.HighHand,
            SettleSideBet(bets.EmperorChallenge, PaiGowPayTables.EmperorChallenge.PayTable, seven.GetEmperorChallengeWin()),
            SettleSideBet(bets.Insurrance, PaiGowPayTables.Insurrance.PayTable, seven.GetInsurranceWin()),
            SettleSideBet(bets.Lucky8s, PaiGowPayTables.Lucky8s.PayTable, seven.GetLucky8sWin()),
            SettleSideBet(bets.Jokolo, PaiGowPayTables.Jokolo.PayTable, seven.GetJokoloWin()));
    }

    /// <summary>Settles all that is left. A foul is not refused: it loses.</summary>
    public PaiGowResult? RequestEndGame(SetHand user)
    {
        // Refuses a setting when no hand is open, when the low hand has the wrong size, or when
        // the cards are not those dealt. Both sides are sorted, so only the cards count and not
        // their places. The hand stays open after a refusal.
        if (!IsInHand || user.Low.Count != SetHand.LowCount || !user.Cards.Order().SequenceEqual(_deal.User.Cards.Order())) return null;
        CloseHand();
        // Giving up loses the ante and both hand wagers without a comparison, but Fortune and Push
        // Ace High are still settled on the cards.
        var showdown = IsGivenUp ? new(Lose, Lose, Lose, IsDealerPush: false, UseTieBreak: false) : Compare(user);
        var fortune = new SevenCards(user.Cards).GetFortuneWin();
        // A won ante brings back the stake and the win less commission: 100 at 5 percent gives 100
        // + 95 = 195. The hand wagers win only on a true win, so a draw loses them, and they are
        // settled on their own comparison even when the dealer's hand pushes the ante.
        return new PaiGowResult(user, showdown,
            Ante: showdown.Outcome == Win
                ? Settle(_bets.Ante, PayRow.EvenMoney, _bets.Ante + Utility.RoundDecial(_bets.Ante * (100 - _commissionFee) / 100, 0))
                : Settle(_bets.Ante, PayRow.Of(showdown.Outcome)),
            LowHand: Settle(_bets.LowHand, showdown.LowHand == Win ? PayRow.EvenMoney : PayRow.Lost),
            HighHand: Settle(_bets.HighHand, showdown.HighHand == Win ? PayRow.EvenMoney : PayRow.Lost),
            SettleSideBet(_bets.Fortune.Amount, _bets.Fortune.PayTable, fortune),
            fortune.WinType,
            SettleSideBet(_bets.PushAceHigh, PaiGowPayTables.PushAceHigh.PayTable, GetPushAceHighWin(user)));
    }

    /// <summary>Where a house way would have done better with the last hand: its result, and the antes between the two.</summary>
    public (CardHandCompareResult Supposed, decimal Chips)? CheckChipLostWrongPlay(PaiGowResult played, PaiGowAiType houseWay)
    {
        var supposed = Compare(PaigowAi.CalculateMove(houseWay, played.User).Set).Outcome;
        // The difference is counted in antes: a win in place of a loss is 1 - (-1) = 2, so an ante
        // of 10 gives 20. Commission is left out. An equal or worse result gives null.
        int antes = Score(supposed) - Score(played.Showdown.Outcome);
        return antes > 0 ? (supposed, antes * _bets.Ante) : null;
    }

    static int Score(CardHandCompareResult result) => result switch { Win => 1, Lose => -1, _ => 0 };

    /// <summary>
    /// The win type chooses the row of the table, so the order of the rows must follow the order of
    /// the enum.
    /// </summary>
    static PaiGowSideBetResult SettleSideBet<T>(decimal stake, IReadOnlyList<PayRow> table, (T WinType, IReadOnlyList<int> Cards) win) where T : Enum =>
        new(Settle(new Wager(stake, table), win.WinType), win.Cards);

    PaiGowShowdown Compare(SetHand user)
    {
        // A foul hand loses both comparisons, whatever its cards.
        var low = user.IsQualified ? CardHandComparer.ComparePokerRank(user.LowRank, Dealer.LowRank) : Lose;
        var high = user.IsQualified ? CardHandComparer.ComparePokerRank(user.HighRank, Dealer.HighRank) : Lose;
        // Tested before the split and the foul: the ante is pushed even for a foul hand. The two
        // hand results are still passed on for their own wagers.
        if ((_variant, Dealer.HighRank.HandRank) is (PaiGowPokerVariant.FaceUp, CardRankNumber.Ace) or (PaiGowPokerVariant.ComissionFree, CardRankNumber.Nine))
            return new(low, high, CardHandCompareResult.Draw, IsDealerPush: true, UseTieBreak: false);
        // True when just one of the two hands wins. A draw is no win, so a win and a draw split,
        // while a draw and a loss lose.
        bool isSplit = low == Win != (high == Win);
        // The player's extra card must be strictly higher; equal ranks lose. The joker ranks as an
        // ace.
        if (isSplit && _deal.NoPushCards is { } extra)
            return new(low, high, Joker.RankAsAce(extra.User) > Joker.RankAsAce(extra.Dealer) ? Win : Lose, IsDealerPush: false, UseTieBreak: true);
        return new(low, high, isSplit ? CardHandCompareResult.Draw : low == Win ? Win : Lose, IsDealerPush: false, UseTieBreak: false);
    }

    (PaigowPushAceHighWinType, IReadOnlyList<int>) GetPushAceHighWin(SetHand user) =>
        Dealer.HighRank.HandRank != CardRankNumber.Ace ? (PaigowPushAceHighWinType.Loss, [])
        : new SevenCards(user.Cards).IsAceHighPaiGow ? (PaigowPushAceHighWinType.BothAceHigh, [.. Aces(user), .. Aces(Dealer)])
        : Dealer.Cards.Contains(Joker.Id) ? (PaigowPushAceHighWinType.DealerAceHighJoker, [Joker.Id])
        : (PaigowPushAceHighWinType.DealerAceHighNoJoker, [.. Aces(Dealer)]);

    /// <summary>
    /// Counts the joker as an ace, so it is among the cards lit for a win with both hands ace-high.
    /// </summary>
    static IEnumerable<int> Aces(SetHand hand) => hand.Cards.Where(card => Joker.RankAsAce(card) == CardRankNumber.Ace);
}
