namespace Casino.Cards;

/// <summary>What a bet on the player's three cards came to. Without a stake there is no hand.</summary>
public sealed class ThreeCardBetResult
{
    /// <summary>The pay table's multiplier; 0 or less where the bet does not pay.</summary>
    public int Payout { get; set; }

    public decimal WinMoney { get; set; }
    public decimal LoseMoney { get; set; }
    public CardHand? Hand { get; set; }
    public ThreeCardBonusWinType WinType { get; set; }
}
