namespace Casino.Games.PokerTable.TexasHoldem;

/// <summary>How well the computer players are to play.</summary>
public enum TexasHoldemAiLevel
{
    AUTO, EXTREME_STUPID, PRETTY_STUPID, NORMAL, CLEVER, HACKER,
}
