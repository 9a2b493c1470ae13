using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;

namespace Casino.Look;

/// <summary>
/// The pictures of the program by name ("cards/12", "rail"). Each is scaled once to the pixels it covers, so that
/// drawing it costs nothing and it stays sharp.
/// </summary>
public sealed class Pictures
{
    readonly Dictionary<string, Bitmap> _originals = [];
    readonly Dictionary<(string Name, int Width, int Height), Bitmap> _sized = [];
    double _density = 1;

    /// <summary>Pixels that one unit of the frame covers.</summary>
    public double Density => _density;

    /// <summary>Trades memory for time, where tables are laid by the hundred: no picture is read twice.</summary>
    public bool KeepsAll { get; set; }

    public static Pictures Current => ((App)Application.Current!).Pictures;

    public static Uri UriOf(string name) => new($"avares://Casino/Assets/Pictures/{name}.png");

    public static bool Exists(string name) => AssetLoader.Exists(UriOf(name));

    /// <summary>The picture as it was painted.</summary>
    public Bitmap Get(string name)
    {
        if (_originals.TryGetValue(name, out var known)) return known;
        using var stream = AssetLoader.Open(UriOf(name));
        return _originals[name] = new Bitmap(stream);
    }

    /// <summary>Draws a picture into a place given in units of the frame, one pixel of it on one of the screen.</summary>
    public void Draw(DrawingContext context, string name, Rect place)
    {
        var picture = Sized(name, place.Size);
        context.DrawImage(picture, new Rect(picture.Size), new Rect(place.Position, picture.PixelSize.ToSize(_density)));
    }

    /// <summary>The picture with exactly the pixels that a size in units of the frame covers.</summary>
    public Bitmap Sized(string name, Size units)
    {
        int width = Math.Max(1, (int)Math.Round(units.Width * _density)), height = Math.Max(1, (int)Math.Round(units.Height * _density));
        if (_sized.TryGetValue((name, width, height), out var known)) return known;
        return _sized[(name, width, height)] = Scale(Get(name), new PixelSize(width, height));
    }

    /// <summary>Tells how many pixels one unit of the frame covers; true when that has changed.</summary>
    public bool SetDensity(double pixelsPerUnit)
    {
        if (Math.Abs(pixelsPerUnit - _density) < 1e-6) return false;
        _density = pixelsPerUnit;
        _sized.Clear(); // the drawings on screen still hold theirs until they are drawn anew
        return true;
    }

    /// <summary>Lets go of what was only needed to lay a table; what is on screen holds its own.</summary>
    public void UnloadUnused()
    {
        if (KeepsAll) return;
        _originals.Clear();
        GC.Collect();
    }

    static Bitmap Scale(Bitmap picture, PixelSize size)
    {
        // Halving first keeps thin lines: the filter looks at a few neighbours only.
        while (picture.PixelSize.Width > 2 * size.Width && picture.PixelSize.Height > 2 * size.Height)
            picture = picture.CreateScaledBitmap(new PixelSize(picture.PixelSize.Width / 2, picture.PixelSize.Height / 2));
        return picture.PixelSize == size ? picture : picture.CreateScaledBitmap(size);
    }
}
