using Casino.Games.BlackjackFamily.Trainer.Strategy;
using static Casino.Games.BlackjackFamily.BlackjackAction;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>Asks the hands of a drill in any order and grades the answers. A hand comes back until it is answered rightly.</summary>
public sealed class BlackjackTrainerServer(BlackjackTrainerCorrectActionHolder actionHolder)
{
    List<DrillHand> _listHand = [];

    /// <summary>Absent before the first.</summary>
    public Drill? Drill { get; private set; }

    /// <summary>The hand that waits for its answer.</summary>
    public DrillHand? CurrentHand { get; private set; }

    public int HandLeft => _listHand.Count;

    public static string GetActionString(BlackjackAction action) => action == None ? "" : $"{action}";

    /// <summary>Takes the place of a drill that is still running.</summary>
    public void RequestStartDrill(Drill drill) => (Drill, CurrentHand, _listHand) = (drill, null, DrillHands.GenerateListHand(drill));

    /// <summary>Null while a hand is open, and when none is left.</summary>
    public DrillHand? RequestStartHand() =>
        CurrentHand is not null || HandLeft == 0 ? null : CurrentHand = _listHand[Run.Current.Chance.Number(0, HandLeft)];

    /// <summary>A hand takes one answer: null for a second.</summary>
    public DrillAnswer? RequestAction(BlackjackAction action)
    {
        if (CurrentHand is not { } hand) return null;
        CurrentHand = null;
        var correct = GetCorrectAction(hand);
        if (action == correct) _listHand.Remove(hand);
        return new DrillAnswer(hand, action, correct, HandLeft);
    }

    public IReadOnlyList<BlackjackAction> GetListAction(DrillHand hand)
    {
        List<BlackjackAction> actions = [Stand, Hit, BlackjackAction.Double];
        if (hand.Kind == BlackjackTrainerPlayerHandKind.Pair) actions.Add(Split);
        if (Drill!.Rules.SurrenderKind != 0) actions.Add(Surrender);
        return actions;
    }

    public BlackjackAction GetCorrectAction(DrillHand hand)
    {
        return actionHolder.GetTable(Drill!.Rules).GetAction(ChartKey.Of(hand)) switch
        {
            BlackjackTrainerAction.Split => Split,
            BlackjackTrainerAction.Hit => Hit,
            BlackjackTrainerAction.DoubleHit or BlackjackTrainerAction.DoubleStand => BlackjackAction.Double,
            BlackjackTrainerAction.SurrenderHit => SurrenderOr(Hit),
            BlackjackTrainerAction.SurrenderSplit => SurrenderOr(Split),
            BlackjackTrainerAction.SurrenderStand => SurrenderOr(Stand),
            _ => Stand,
        };

        BlackjackAction SurrenderOr(BlackjackAction other) => GetListAction(hand).Contains(Surrender) ? Surrender : other;
    }
}
