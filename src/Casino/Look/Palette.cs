using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Look;

/// <summary>The theme's brushes by their names, for controls that are made in code.</summary>
public static class Palette
{
    public static IBrush Get(string name) => (IBrush)Application.Current!.FindResource(name)!;
}
