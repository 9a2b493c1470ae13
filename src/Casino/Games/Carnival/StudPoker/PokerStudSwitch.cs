namespace Casino.Games.Carnival.StudPoker;

/// <summary>Cards that were replaced, each by the one at the same place of the other list.</summary>
/// <param name="FeeCount">The fee, in antes.</param>
public sealed record PokerStudSwitch(IReadOnlyList<int> CardsOut, IReadOnlyList<int> CardsIn, CardHand UserHand, int FeeCount)
{
    /// <summary>After exactly three cards the Bet is made for the player.</summary>
    public bool ForcesBet => CardsOut.Count == 3;
}
