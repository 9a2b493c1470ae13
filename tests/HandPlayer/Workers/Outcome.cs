namespace HandPlayer.Workers;

/// <summary>How a hand file or a wander went, and what there is to say about it.</summary>
public sealed record Outcome(bool IsWell, string Text);
