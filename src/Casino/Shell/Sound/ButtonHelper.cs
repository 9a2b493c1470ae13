using Avalonia;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Casino.Shell.Sound;

/// <summary>Every button of the window sounds when it is tapped; those of a slider leave that to its value.</summary>
public static class ButtonHelper
{
    public static void OnClickPlaySound(object? sender, RoutedEventArgs e)
    {
        if (e.Source is Visual button && !button.GetVisualAncestors().Any(holder => holder is RangeBase or CustomSlider)) SoundManager.PlayButtonTapSound();
    }
}
