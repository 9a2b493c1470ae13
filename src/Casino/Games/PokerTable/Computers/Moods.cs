using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Computers.EmoticonType;

namespace Casino.Games.PokerTable.Computers;

/// <summary>The faces that computer players make. They tell nothing about their cards.</summary>
public static class Moods
{
    /// <summary>A computer player's reaction to what the user has done.</summary>
    public static EmoticonType GetEmoTypePostActionComForPlayer(Stud5Action enemyAction) => enemyAction switch
    {
        Stud5Action.ALL_IN => COM_ON_USER_ALL_IN,
        Stud5Action.FOLD => COM_ON_USER_FOLD,
        Stud5Action.CHECK => Sometimes(30, DISGUST, JOY, INTEREST),
        Stud5Action.CALL => Sometimes(30, DISGUST, FEAR),
        Stud5Action.RAISE => Sometimes(50, FEAR, SURPRISE, DISGUST),
        _ => Sometimes(50, FEAR, SURPRISE, DISGUST, INTEREST),
    };

    /// <summary>The picture of its own action.</summary>
    public static EmoticonType GetEmoTypePostActionComForOtherCom(Stud5Action action) => Enum.Parse<EmoticonType>($"{action}");

    static EmoticonType Sometimes(int percent, params EmoticonType[] moods) =>
        Run.Current.Decoration.Number(0, 100) < percent ? moods[Run.Current.Decoration.Number(0, moods.Length)] : NONE;
}
