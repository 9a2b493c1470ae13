using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.SlotMachine;

/// <summary>A picture of the machine, as large as the control.</summary>
public sealed class SlotMachineSprite : Control
{
    public SlotMachineSprite() => IsHitTestVisible = false;

    public string Picture { get; set; } = "";

    /// <summary>A square picture with its middle on a point of a canvas.</summary>
    public static SlotMachineSprite At(Point centre, string picture, double size) => new()
    {
        Picture = picture,
        Width = size,
        Height = size,
        [Canvas.LeftProperty] = centre.X - size / 2,
        [Canvas.TopProperty] = centre.Y - size / 2,
    };

    public override void Render(DrawingContext context) => Pictures.Current.Draw(context, Picture, new Rect(Bounds.Size));
}
