namespace Casino.Cards;

public enum CardSuit
{
    Spades = 0,
    Clubs = 1,
    Diamonds = 2,
    Hearts = 3,

    /// <summary>The null card's suit, which matches no other.</summary>
    NULL = 4,
}
