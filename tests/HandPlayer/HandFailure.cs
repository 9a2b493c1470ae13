namespace HandPlayer;

/// <summary>The program did not do what was expected of it.</summary>
public sealed class HandFailure(string message, Exception? inner = null) : Exception(message, inner);
