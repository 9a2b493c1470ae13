/*
 * Holds the table of what the result banner writes into a game's record, and the method that does
 * the writing. ShowWin, ShowLose and ShowDraw call Record with the way the hand ended; it picks
 * one Note for the game and that ending and makes a report for each flag in it. The table and the
 * games' own code must agree: a flag added here for something a game already reports would count
 * it twice.
 */
using static Casino.Shell.GameType;
using static Casino.Stats.GameResultPanel.Note;

namespace Casino.Stats;

public sealed partial class GameResultPanel
{
    /// <summary>
    /// What the banner writes down for each game after a win, a loss and a draw. What is missing here the games write
    /// themselves.
    /// </summary>
    static readonly Dictionary<GameType, (Note Win, Note Lose, Note Draw)> _notes = new()
    {
        [VELMARO] = (Hand | Amount, Hand, Hand),
        [CARIBEAN_POKER] = (Hand | Amount, Hand, Hand),
        [BLACKJACK] = (Hand | Amount, Hand, Hand),
        [BAN_LUCK] = (Hand | Amount, Hand, Nothing),
        [BACCARAT] = (Hand | Amount, Hand, Nothing),
        [PAI_GOW_POKER] = (Hand | Amount, Hand, Hand),
        [THREE_CARD_POKER] = (Hand | Amount, Hand, Hand),
        [THREE_CARD_HOLDEM] = (Hand | Amount, Hand, Hand),
        [HIGH_LOW] = (Amount, Nothing, Nothing),
        [HORSE_RACE] = (Outcome | Amount, Nothing, Nothing),
        [LET_IT_RIDE] = (Hand | Amount, Hand, Nothing),
        [WAR] = (Hand, Hand, Nothing),
        [MIS_STUD] = (Hand | Amount, Hand, Hand),
        [BONUS_SIX] = (Hand | Amount, Hand, Nothing),
        [RED_DOG] = (Hand | Amount, Hand, Hand),
        [ULTIMATE_TEXAS_HOLDEM] = (Hand | Amount, Hand, Hand),
        [HIGH_CARD_FLUSH] = (Outcome | Amount, Outcome, Outcome),
        [LUCKY_LADY_BLACKJACK] = (Hand | Amount, Hand, Hand),
        [THREE_CARD_BLACKJACK] = (Hand | Amount, Hand, Hand),
        [CRAZY_FOUR] = (Hand | Amount, Hand, Hand),
        [POKER_WAR] = (Hand, Hand, Hand),
        [FOUR_CARD_POKER] = (Nothing, Hand, Hand),
        [THREE_CARD_RUMMY] = (Outcome, Outcome, Outcome),
    };

    /// <summary>
    /// Flags that combine: Hand is 1 | 2 = 3, and Hand | Amount is 7, which reports the win, the
    /// round and the amount.
    /// </summary>
    [Flags]
    internal enum Note
    {
        Nothing = 0,

        /// <summary>One more win, loss or draw.</summary>
        Outcome = 1,

        /// <summary>One more hand.</summary>
        Round = 2,
        Hand = Outcome | Round,

        /// <summary>The amount won, if none was larger.</summary>
        Amount = 4,
    }

    enum Ending { Win, Lose, Draw }

    static void Record(GameType gameType, Ending ending, decimal winMoney = 0)
    {
        // A game without an entry gets the default tuple, which is Nothing for all three endings.
        var (win, lose, draw) = _notes.GetValueOrDefault(gameType);
        var note = ending switch { Ending.Win => win, Ending.Lose => lose, _ => draw };
        // Needed as a test of its own, since HasFlag(Nothing) is true for every note.
        if (note == Nothing) return;
        var record = Utility.GetStatReporterFromGameType(gameType);
        // Also true for Hand, which contains Outcome. HIGH_LOW has Amount alone after a win, so it
        // skips this and the round.
        if (note.HasFlag(Outcome))
        {
            if (ending == Ending.Win) record.ReportWin(1);
            else if (ending == Ending.Lose) record.ReportLose(1);
            else record.ReportDraw();
        }
        if (note.HasFlag(Round)) record.ReportRound(1);
        // In the table only wins carry Amount, so the default winMoney of 0 from a loss or a draw
        // is not reported.
        if (note.HasFlag(Amount)) record.ReportBiggestWin(winMoney);
    }
}
