namespace Casino.Cards;

/// <summary>A card named by rank number (or <see cref="CardRankNumber.Joker"/>) and suit.</summary>
public record struct CardName(int Rank, CardSuit Suit);
