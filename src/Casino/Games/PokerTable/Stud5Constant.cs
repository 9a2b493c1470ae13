namespace Casino.Games.PokerTable;

/// <summary>The seconds that things take at the tables with seats, at normal speed.</summary>
public static class Stud5Constant
{
    public const double TimeCardMove = .29, TimeCardShowUp = .29, TimeWaitBetweenEachCardDeal = .1, TimeMoveCardGroupToMiddleAvatar = .25;

    /// <summary>The badge of an action comes or goes.</summary>
    public const double TimeFadeActionItem = .25;

    /// <summary>Chips fly between a seat and the pot.</summary>
    public const double TimePotMoneyItemMove = .36;

    public const double TimeShowChipPot = 1, MaxDelayBetweenChipShowPot = .2;

    /// <summary>The last action of a round stays readable.</summary>
    public const double TimeDelayConcludeRound = 1;

    public const double TimeAnimReturnStack = 1, TimeWaitShowdownEachPlayer = .5, TimeWaitEndGameAfterShowdown = 1.5;

    public const double EmoticonLifeTime = 2, SelectCardDuration = 6.5;
}
