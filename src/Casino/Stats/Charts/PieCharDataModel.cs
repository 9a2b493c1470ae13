using Avalonia.Media;

namespace Casino.Stats.Charts;

/// <summary>One slice of a pie.</summary>
/// <param name="Name">What the slice stands for.</param>
/// <param name="Percent">Its share of the whole, from 0 to 1.</param>
/// <param name="Value">The count behind it.</param>
/// <param name="Colour">What it is drawn in.</param>
public sealed record PieCharDataModel(string Name, float Percent, long Value, IBrush Colour);
