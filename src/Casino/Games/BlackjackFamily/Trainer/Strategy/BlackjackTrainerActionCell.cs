/*
 * Draws one play as a coloured, lettered box. Its look comes from the Legend, the shared list that
 * ties each play to its label, meaning and colours. UpdateData changes the play and Mark the ring,
 * independently of each other.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using static Casino.Games.BlackjackFamily.Trainer.Strategy.BlackjackTrainerAction;

namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>A play in the chart or its legend. The letters carry the meaning; the colour only helps.</summary>
public sealed class BlackjackTrainerActionCell : Border
{
    const double FadeTime = .2;

    readonly TextBlock _text = new() { FontSize = 15, FontWeight = FontWeight.SemiBold, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
    readonly SolidColorBrush _fill = new();
    /// <summary>
    /// None means that nothing has been shown yet. It has no Legend entry, so a cell that already
    /// shows a play cannot be set back to it: the lookup would throw.
    /// </summary>
    BlackjackTrainerAction _currentAction = None;

    public BlackjackTrainerActionCell() =>
        (Width, Height, Margin, CornerRadius, Background, BorderBrush, Child) = (46, 33, new Thickness(1), new CornerRadius(4), _fill, Palette.Get("GoldSelected"), _text);

    public static IReadOnlyList<(BlackjackTrainerAction Play, string Label, string Meaning, string Colour, string Ink)> Legend { get; } =
    [
        (Hit, "H", "Hit", "#28503E", "IvoryText"),
        (Stand, "S", "Stand", "#653840", "IvoryText"),
        (DoubleHit, "Dh", "Double, or else hit", "#BD9C5C", "OnGold"),
        (DoubleStand, "Ds", "Double, or else stand", "#826B3E", "Ivory"),
        (Split, "P", "Split", "#4C76A6", "Ivory"),
        (SurrenderHit, "Rh", "Surrender, or else hit", "#8A6A97", "Ivory"),
        (SurrenderStand, "Rs", "Surrender, or else stand", "#5F4A70", "Ivory"),
        (SurrenderSplit, "Rp", "Surrender, or else split", "#3F4E7E", "Ivory"),
    ];

    /// <summary>
    /// The raised ZIndex draws the glow over the neighbouring cells.
    /// </summary>
    public void Mark(bool isMarked) =>
        (BorderThickness, BoxShadow, ZIndex) = isMarked ? (new Thickness(2.6), BoxShadows.Parse("0 0 14 1 #B0F2CE80"), 1) : (default, default, 0);

    /// <summary>The first play is there at once; a changed one fades to its colour.</summary>
    public void UpdateData(BlackjackTrainerAction play, Timeline timeline)
    {
        if (play == _currentAction) return;
        var look = Legend.First(entry => entry.Play == play);
        // The fade starts from the colour now in the brush, while the letters and their ink change
        // at once.
        Color from = _fill.Color, to = Color.Parse(look.Colour);
        if (_currentAction == None) _fill.Color = to;
        else timeline.Tween(FadeTime, p => _fill.Color = Color.FromRgb(Mix(from.R, to.R, p), Mix(from.G, to.G, p), Mix(from.B, to.B, p)));
        (_currentAction, _text.Text, _text.Foreground) = (play, look.Label, Palette.Get(look.Ink));
    }

    /// <summary>
    /// The bytes are subtracted as ints, so a channel may also fall. From 40 to 101 at half way
    /// gives 70.5, which rounds to the even 70.
    /// </summary>
    static byte Mix(byte from, byte to, double part) => (byte)Math.Round(from + (to - from) * part);
}
