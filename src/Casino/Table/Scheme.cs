namespace Casino.Table;

/// <summary>How the cards of a table lie. Rule line, band and win places follow from it.</summary>
public enum Scheme
{
    /// <summary>The dealer's two cards above a board.</summary>
    Board,

    /// <summary>One upper row: the dealer's cards, or the common ones.</summary>
    Rows,

    /// <summary>The dealer's row above a gold arc, over which the band lies.</summary>
    Blackjack,
}
