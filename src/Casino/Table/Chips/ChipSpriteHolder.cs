namespace Casino.Table.Chips;

/// <summary>Which picture shows a chip.</summary>
public static class ChipSpriteHolder
{
    /// <summary>The name of a chip's picture; a value without a chip of its own looks like a 1.</summary>
    public static string GetChipSprite(decimal money) =>
        money == 50 || ChipPool.Usual.Contains((long)money) ? $"{(long)money}" : "1";
}
