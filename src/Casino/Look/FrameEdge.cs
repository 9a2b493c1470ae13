namespace Casino.Look;

/// <summary>What a thing keeps to when the window is wider or taller than the frame.</summary>
[Flags]
public enum FrameEdge
{
    Middle = 0,
    Left = 1,
    Right = 2,
    Top = 4,
    Foot = 8,
}
