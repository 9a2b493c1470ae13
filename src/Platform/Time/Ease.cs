namespace Platform.Time;

/// <summary>Turns even progress (0 to 1) into the way a thing moves.</summary>
public delegate double Ease(double progress);
