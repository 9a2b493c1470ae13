namespace Casino.Games.OtherCards.Baccarat;

/// <summary>The wager on the Player hand and the tie bet, settled.</summary>
public sealed record BaccaratResult(BetResult Player, BetResult Tie)
{
    public bool IsTie => Player.IsPush;

    public bool IsTieWin => Tie.IsWin;

    /// <summary>What the banner tells: the gain of the wager, or all that comes back after a tie.</summary>
    public decimal WinMoney => IsTie ? Player.Back + Tie.Back : Player.Win;
}
