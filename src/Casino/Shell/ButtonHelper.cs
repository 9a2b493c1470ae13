using Avalonia.Interactivity;

namespace Casino.Shell;

/// <summary>Every button of the window sounds when it is tapped.</summary>
public static class ButtonHelper
{
    public static void OnClickPlaySound(object? sender, RoutedEventArgs e) => SoundManager.PlayButtonTapSound();
}
