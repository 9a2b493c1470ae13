#pragma warning disable RS0030 // the one place that makes chance
namespace Platform.Chance;

/// <summary>Numbers by chance, repeatable from a seed.</summary>
public class RandomSource(int? seed = null)
{
    readonly Random _random = seed is { } s ? new Random(s) : new Random();

    /// <summary>A whole number from <paramref name="from"/> up to, but not including, <paramref name="below"/>.</summary>
    public virtual int Number(int from, int below) => _random.Next(from, below);

    /// <summary>A fraction from 0 up to, but not including, 1.</summary>
    public double Fraction() => _random.NextDouble();
}
