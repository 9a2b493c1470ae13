namespace StrategySolver;

/// <summary>
/// What each play wins on average against one up card, in bets, when the rest of the hand is played best. A dealer who
/// peeks takes the same one bet with a blackjack whatever the player had in mind, so those rounds count as nothing.
/// </summary>
sealed class Expectation(BlackjackTrainerRules rules, Dealer dealer)
{
    const int MostHands = 4;

    readonly Dictionary<(Hand, Shoe), double> _hits = [];

    public double Stand(Hand hand, Shoe shoe) => dealer.WinOf(hand.Total, shoe) - LostToBlackjack(shoe);

    public double Hit(Hand hand, Shoe shoe) =>
        _hits.TryGetValue((hand, shoe), out double known) ? known : _hits[(hand, shoe)] = shoe.Mean((card, rest) => HitOrStand(hand.With(card), rest));

    public double Double(Hand hand, Shoe shoe) => 2 * shoe.Mean((card, rest) => Stand(hand.With(card), rest));

    /// <summary>
    /// A late surrender does not escape a blackjack. Surrender against 2 through 10 where there is no hole card does:
    /// such tables take half the bet at once.
    /// </summary>
    public double Surrender(Shoe shoe) => rules switch
    {
        { SurrenderKind: 0 } => double.NegativeInfinity,
        { SurrenderKind: 2 } when dealer.Up == 1 => double.NegativeInfinity,
        { SurrenderKind: 2, PeekBlackjack: false } => -.5,
        _ => -.5 * (1 - dealer.BlackjackChance(shoe)) - LostToBlackjack(shoe),
    };

    /// <summary>Aces are split once and get one card each; other pairs are split again, up to four hands.</summary>
    public double Split(int pair, Shoe shoe)
    {
        return pair == 1 ? 2 * shoe.Mean((card, rest) => Stand(Hand.Of(1).With(card), rest)) : Hands(2, 2, shoe);

        // The worth of the hands that still wait for their second card. If the first draws to the pair, it is split again.
        // Otherwise the rest are worth their mean over all its cards, less the share in which that card was of the pair.
        double Hands(int waiting, int inAll, Shoe left)
        {
            if (waiting == 0) return 0;
            double again = inAll < MostHands ? left.Chance(pair) : 0;
            if (again == 0) return waiting * left.Mean((card, rest) => AfterSplit(Hand.Of(pair).With(card), rest));
            double first = left.Mean((card, rest) => card == pair ? Hands(waiting + 1, inAll + 1, rest) : AfterSplit(Hand.Of(pair).With(card), rest));
            return first + Hands(waiting - 1, inAll, left) - again * Hands(waiting - 1, inAll, left.Without(pair));
        }
    }

    double AfterSplit(Hand hand, Shoe shoe) => rules.AllowDouble ? Math.Max(HitOrStand(hand, shoe), Double(hand, shoe)) : HitOrStand(hand, shoe);

    double HitOrStand(Hand hand, Shoe shoe) => hand.Hard >= 17 ? Stand(hand, shoe) : Math.Max(Stand(hand, shoe), Hit(hand, shoe));

    double LostToBlackjack(Shoe shoe) => rules.PeekBlackjack ? 0 : dealer.BlackjackChance(shoe);
}
