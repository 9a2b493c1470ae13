namespace Platform.Realtime;

/// <summary>An answer. A node that does not exist is found to hold nothing; a failed read has found out nothing.</summary>
public readonly record struct Reading(bool IsFound, object? Value);
