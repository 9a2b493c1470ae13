namespace Casino.Games.Boards.Sicbo;

/// <summary>Three dice, the bets that they have won, and all winning slots, staked or not.</summary>
public sealed record SicboThrow(IReadOnlyList<int> Dice, IReadOnlyDictionary<SicboBetSlotType, BetResult> Wins, IReadOnlyList<SicboBetSlotType> WinningSlots)
{
    /// <summary>Wins and their stakes.</summary>
    public decimal Back => Wins.Values.Sum(bet => bet.Back);
}
