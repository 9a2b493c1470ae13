using Casino.Games.BlackjackFamily.Trainer.Strategy;

namespace Casino.Games.BlackjackFamily.Trainer;

/// <summary>What the player wants to practise.</summary>
/// <param name="TimePerRound">Seconds for each answer; 0 for no limit.</param>
public sealed record Drill(BlackjackTrainerRules Rules, IReadOnlyList<BlackjackTrainerPlayerHandKind> Kinds, double TimePerRound);
