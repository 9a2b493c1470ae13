/*
 * Draws a horizontal bar followed by its amount, both driven by one tween, so that the figure
 * counts up as the bar grows.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Stats.Charts;

/// <summary>One bar of a chart, with its amount behind it.</summary>
public sealed class BarChartUiBarItem : SceneControl
{
    const double Longest = 154, TimeAnimSlide = .5;

    readonly Border _bar = new() { Height = 14, CornerRadius = new CornerRadius(4) };
    readonly TextBlock _value = new() { FontWeight = FontWeight.Medium, VerticalAlignment = VerticalAlignment.Center };

    public BarChartUiBarItem() : base(TimeBase.Real) =>
        Content = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 10, Children = { _bar, _value } };

    /// <summary>Grows to its length beside the chart's largest value, which may be 0.</summary>
    public void UpdateData(decimal value, decimal largest, IBrush colour, double delay = 0)
    {
        // Testing the value first avoids dividing by a largest value of 0. A quarter of the
        // largest gives 38.5, and tiny wins still get 3.
        double length = value > 0 ? Math.Max(3, Longest * (double)(value / largest)) : 0;
        void Show(double p)
        {
            _bar.Width = p * length;
            _value.Text = Utility.ConvertMoneyNormal(value * (decimal)p);
        }

        _bar.Background = colour;
        _bar.IsVisible = value > 0;
        // An earlier tween must end first, or it would go on writing its old figures. Show(0) then
        // holds the bar empty during the delay.
        Timeline.Stop();
        Show(0);
        Timeline.Tween(TimeAnimSlide, Show, delay: delay);
    }
}
