namespace Casino.Games.PaiGow.HouseWays;

/// <summary>What a house way puts in front, and the words of the rule that says so.</summary>
public sealed record Ruling(LowHand Low, string Text)
{
    /// <summary>The rule's name, where it is not that of the hand.</summary>
    public string? Name { get; init; }

    /// <summary>The rule that this one refers to.</summary>
    public Ruling? Then { get; init; }

    /// <summary>This ruling, reached by another rule that refers to it.</summary>
    public Ruling Because(string text, string name = "Two Pair") => new(Low, text) { Then = this with { Name = Name ?? name } };
}
