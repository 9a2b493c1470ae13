namespace Casino.Games.PaiGow.SideBets;

/// <summary>The rows of the bet's pay table, in their order.</summary>
public enum PaigowJokoloWinType
{
    SixCardPlusJoker = 0,
    SevenCards = 1,
    AnyWithJoker = 2,
    None = 3,
}
