/*
 * Lays out one record's counters as two lists of rows, rebuilt whenever a record is shown. The
 * left list holds the totals and the kinds of hand, the right one the plays. Both get their pairs
 * of rows from the same local function.
 */
using Avalonia;
using Avalonia.Controls;
using Casino.Games.BlackjackFamily.Trainer.Strategy;
using Casino.Stats.Pages;
using static Casino.Games.BlackjackFamily.BlackjackAction;

namespace Casino.Games.BlackjackFamily.Trainer.Records;

/// <summary>A record in two columns: by the kind of hand, and by the play that was chosen.</summary>
public sealed class BlackjackTrainerStatResult : Grid
{
    const double RowHeight = 50, CaptionWidth = 230;

    static readonly BlackjackAction[] _plays = [Hit, Stand, BlackjackAction.Double, Split, Surrender];

    readonly StatRowList _byHand = new(), _byPlay = new() { [ColumnProperty] = 1 };

    public BlackjackTrainerStatResult()
    {
        (ColumnDefinitions, ColumnSpacing, Margin) = (new ColumnDefinitions("*,*"), 80, new Thickness(0, 28, 0, 0));
        SetValue(TextBlock.FontSizeProperty, 19);
        Children.AddRange([_byHand, _byPlay]);
    }

    public void ShowResult(BlackjackTrainerStatReporter stats)
    {
        _byHand.Show(
        [
            new StatRow.Amount("Hand played: ", stats.TotalHand),
            new StatRow.Counted("Accuracy: ", stats.GetTotalCorrect(), stats.TotalHand),
            .. Enum.GetValues<BlackjackTrainerPlayerHandKind>().SelectMany(kind => Rows($"{kind} hand: ", kind)),
        ], RowHeight, CaptionWidth);
        _byPlay.Show(_plays.SelectMany(play => Rows($"Total {play}: ", play)), RowHeight, CaptionWidth);

        // The subject's name picks the counters. With 50 hands, 20 of them hard and 15 of those
        // right, the rows get 20 of 50, then 15 of 20. An answer of None counts for its hand but
        // for no play, so the plays may add up to less than all hands.
        StatRow[] Rows(string caption, Enum subject) =>
        [
            new StatRow.Counted(caption, stats.TotalOf(subject), stats.TotalHand),
            new StatRow.Counted($"{subject} Accuracy: ", stats.CorrectOf(subject), stats.TotalOf(subject)),
        ];
    }
}
