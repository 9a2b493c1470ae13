namespace Casino.Games.PokerTable.Engine;

/// <summary>What a player can do at a table with seats, and what he has done last.</summary>
public enum Stud5Action
{
    CHECK, CALL, RAISE, ALL_IN, FOLD, BET, SMALL_BLIND, BIG_BLIND, NONE,
}
