namespace Casino.Games.Flush;

/// <summary>A bet that was settled by the length of a flush.</summary>
public sealed record FlushBetResult : BetResult
{
    public FlushBetResult(BetResult bet, IEnumerable<CardValue> flush) : base(bet) => CardIds = CardUtils.GetListCardIdFromCard(flush);

    /// <summary>The cards of that flush, also when the bet was not made.</summary>
    public IReadOnlyList<int> CardIds { get; }
}
