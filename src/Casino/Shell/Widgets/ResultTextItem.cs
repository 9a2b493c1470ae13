using Avalonia;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Shell.Widgets;

/// <summary>A caption of the table that pops up or types itself in, and shrinks away from both ends.</summary>
public sealed class ResultTextItem : BaseUiController
{
    const double RightmostX = 1610, LineSpacing = 36 / 28.0;

    readonly SerifText _text = new() { TextWrapping = TextWrapping.Wrap };
    readonly ScaleTransform _size = new();

    public ResultTextItem()
    {
        IsVisible = IsHitTestVisible = false;
        FontSize = 28;
        RenderTransform = _size;
        Content = _text;
    }

    /// <summary>As the dealer's notice: where it begins, right of the dealer's cards. It breaks before it reaches the shoe.</summary>
    public Point? BeginsAt
    {
        get;
        set
        {
            field = value;
            if (value is not { } point) return;
            Width = RightmostX - point.X;
            _text.HorizontalAlignment = HorizontalAlignment.Left;
            RenderTransformOrigin = new RelativePoint(0, .5, RelativeUnit.Relative);
            FramePanel.SetCentre(this, point + new Point(Width / 2, 0));
        }
    }

    public void ShowCustom(string customRank)
    {
        Lay(customRank, BeginsAt is null ? TextAlignment.Center : TextAlignment.Left);
        Timeline.Tween(.75 * Speed, p => _size.ScaleX = _size.ScaleY = p, Eases.BackOut);
    }

    /// <summary>Types a text, faster with a larger <paramref name="speedFactor"/>.</summary>
    public void ShowCustomTextAnim1(string customText, double speedFactor)
    {
        Lay(customText, TextAlignment.Left);
        Play(Typewriter.Type(_text, speedFactor / Speed, Timeline));
    }

    public void ShowNotQualified(double speedFactor) => ShowCustomTextAnim1("Dealer not qualified", speedFactor);

    public void AnimDismiss1(double speedFactor)
    {
        if (!IsVisible) return;
        Lay(_text.Text ?? "", TextAlignment.Center);
        Play(Typewriter.Shrink(_text, speedFactor / Speed, then: Dissmiss));
    }

    public void Dissmiss() => IsVisible = false;

    /// <summary>Takes the room of the whole text, so that nothing moves while letters come or go.</summary>
    void Lay(string text, TextAlignment alignment)
    {
        Timeline.Stop();
        _size.ScaleX = _size.ScaleY = 1;
        IsVisible = true;
        (_text.Text, _text.Width, _text.Height, _text.TextAlignment) = (text, double.NaN, double.NaN, alignment);
        _text.LineHeight = FontSize * LineSpacing;
        _text.Measure(Size.Infinity);
        // A little more than half of it makes two lines of about one length.
        if (_text.DesiredSize.Width > Width) _text.Measure(new Size(Math.Min(Width, _text.DesiredSize.Width * .6), double.PositiveInfinity));
        (_text.Width, _text.Height) = (Math.Ceiling(_text.DesiredSize.Width), _text.DesiredSize.Height);
    }
}
