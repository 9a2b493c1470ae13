namespace Casino.Cards;

/// <summary>What a bet on the player's five cards and one more came to. Without a stake there is no hand.</summary>
public sealed class SixCardBonusResult
{
    /// <summary>The pay table's multiplier; 0 or less where the bet does not pay.</summary>
    public int Payout { get; set; }

    public int SixCardId { get; set; }

    /// <summary>The best five of the six cards; all six for a super royal flush.</summary>
    public CardHand? Hand { get; set; }

    public decimal WinMoney { get; set; }
    public decimal LoseMoney { get; set; }
    public SixCardBonusWinType WinType { get; set; }
}
