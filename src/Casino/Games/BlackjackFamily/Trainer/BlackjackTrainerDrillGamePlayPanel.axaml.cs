/*
 * Fills the panel beside a drill. SetInfor runs when a drill starts: it spells out the rules and
 * sets the figures and the last mistake back. After an answer the scene calls UpdateStatistic, and
 * for a wrong one UpdateLastWrongHand too.
 */
using Avalonia.Controls;
using Casino.Games.BlackjackFamily.Trainer.Records;
using static Casino.Games.BlackjackFamily.Trainer.BlackjackTrainerServer;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>Stands beside a drill: its rules, how it goes, and the last mistake.</summary>
public sealed partial class BlackjackTrainerDrillGamePlayPanel : UserControl
{
    public BlackjackTrainerDrillGamePlayPanel() => InitializeComponent();

    public void SetInfor(Drill drill, int totalHand)
    {
        var rules = drill.Rules;
        IsVisible = true;
        Frame.Title = drill.Kinds.Count == 3 ? "All Hands" : string.Join(", ", drill.Kinds);
        TextRule.Text = string.Join('\n',
            rules.Deck switch { 1 => "Single Deck", 2 => "2 Decks", _ => "4+ Decks" } + " - " + (rules.PeekBlackjack ? "American Style" : "European Style"),
            rules.Hit17 ? "Dealer Hit Soft 17" : "Dealer Stand Soft 17",
            rules.AllowDouble ? "Double After Split Allowed" : "Double After Split Not Allowed",
            rules.SurrenderKind switch { 0 => "No Surrender", 1 => "Late Surrender Available", _ => "Surrender against 2 to 10" });
        // A new reporter has no answers in it, so the figures of an earlier drill go away.
        UpdateStatistic(totalHand, new BlackjackTrainerStatReporter());
        // GetActionString makes an empty text of None, so just the labels remain.
        ShowMistake("", BlackjackAction.None, BlackjackAction.None);
    }

    public void UpdateStatistic(int handLeft, BlackjackTrainerStatReporter drill)
    {
        TextHandLeft.Text = $"{handLeft}";
        TextCorrect.Text = $"{drill.GetTotalCorrect()}";
        TextWrong.Text = $"{drill.GetTotalWrong()}";
        // The divisor is at least 1, so the panel can be filled before any hand is answered, as
        // SetInfor does.
        TextAccuracy.Text = $"{drill.GetTotalCorrect() * 100 / Math.Max(1, drill.TotalHand)}%";
    }

    public void UpdateLastWrongHand(DrillAnswer answer) => ShowMistake(answer.Hand.Text, answer.Given, answer.Correct);

    void ShowMistake(string hand, BlackjackAction chosen, BlackjackAction correct) =>
        (TextLastWrong.Text, TextShould.Text) = ($"Hand: {hand}\nYou Choose: {GetActionString(chosen)}", $"You Should :{GetActionString(correct)}");
}
