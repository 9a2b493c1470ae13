namespace Casino.Games.PokerTable.Computers;

/// <summary>How a computer player decides. Most look at cards that a player could not see.</summary>
public enum Stud5AiCharacterType
{
    ExtremeHacker, Hacker, Smart, Normal, NormalSeeOnlyFaceUp, Stupid, RecklessOnlyCurrentRound, Reckless,
}
