namespace Casino.Games.BlackjackFamily.Hands;

/// <summary>One of the player's hands on the felt: the ring with its bet, its cards, the label below them.</summary>
public sealed class PlayerHand
{
    public HandRing Ring { get; } = new();

    public CardRow Row { get; } = new();

    public Spanish21BetInfoPanel Label { get; } = new();

    public IReadOnlyList<int> CardIds => [.. Row.Cards.Select(card => card.ID)];

    /// <summary>It is bust or was given up; its cards are dark.</summary>
    public bool IsOut { get; private set; }

    /// <summary>The stake and its doubles.</summary>
    internal int Stacks { get; set; } = 1;

    /// <summary>Names the hand, and counts a natural or a bust: call it once for each card that the hand gets.</summary>
    public void ShowRank(BlackjackHandRank rank, GameType gameType)
    {
        Label.Show(rank);
        BlackjackCaptions.Report(rank, gameType);
        if (rank.IsBust) Darken();
    }

    public void GiveUp(string word)
    {
        Label.ShowRawString(word);
        Darken();
    }

    internal void Darken()
    {
        IsOut = true;
        foreach (var card in Row.Cards) card.DoBlackoutEffect(true);
    }

    internal void Reset() => (IsOut, Stacks) = (false, 1);
}
