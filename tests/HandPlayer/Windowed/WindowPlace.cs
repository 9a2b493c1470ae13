namespace HandPlayer.Windowed;

/// <summary>Pixels from the top left of a window's contents.</summary>
public sealed record WindowPlace(int X, int Y);
