namespace Casino.Games.BlackjackFamily.ThreeCard;

/// <summary>The player's three cards: A is an ace, T a card worth ten, x any other.</summary>
public enum ThreeCardBlackjackAcePlusWinType
{
    AAA = 0,
    AAT = 1,
    AAx = 2,
    ATT = 3,
    ATx = 4,
    Axx = 5,
    No_Ace = 6,
}
