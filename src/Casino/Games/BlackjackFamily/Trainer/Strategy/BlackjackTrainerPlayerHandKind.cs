/*
 * Kinds of hand, whose names also build the statistics' counter keys.
 */
namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

public enum BlackjackTrainerPlayerHandKind { Hard = 0, Soft = 1, Pair = 2 }
