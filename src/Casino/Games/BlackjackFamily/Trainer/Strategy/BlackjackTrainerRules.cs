namespace Casino.Games.BlackjackFamily.Trainer.Strategy;

/// <summary>The five house rules that name a strategy table. The solver that writes the tables shares this file.</summary>
/// <param name="Deck">1, 2, or 4 for four and more.</param>
/// <param name="AllowDouble">A split hand may be doubled.</param>
/// <param name="SurrenderKind">0 never, 1 late against any card, 2 against 2 through 10.</param>
/// <param name="PeekBlackjack">Without it the dealer has no hole card, and a blackjack takes doubles and splits too.</param>
public sealed record BlackjackTrainerRules(int Deck, bool Hit17, bool AllowDouble, int SurrenderKind, bool PeekBlackjack)
{
    public static BlackjackTrainerRules Common { get; } = new(4, true, true, 0, true);

    public static IReadOnlyList<int> Decks { get; } = [1, 2, 4];

    public static IEnumerable<BlackjackTrainerRules> All =>
        from deck in Decks
        from hit17 in Both
        from allowDouble in Both
        from surrenderKind in Enumerable.Range(0, 3)
        from peek in Both
        select new BlackjackTrainerRules(deck, hit17, allowDouble, surrenderKind, peek);

    /// <summary>Names the table's file and the record of its drills.</summary>
    public string Name =>
        $"Deck{Deck}" + (Hit17 ? "_Hit17" : "_Stand17") + (AllowDouble ? "_Double" : "_NoDouble")
        + SurrenderKind switch { 0 => "_NoSurrender", 1 => "_SurrenderUp", 2 => "_Surrender2", _ => "" }
        + (PeekBlackjack ? "_Peek" : "_NoPeek");

    static bool[] Both => [true, false];

    /// <summary>The nearest rules that have a table.</summary>
    public BlackjackTrainerRules Charted() => this with { Deck = Deck is 1 or 2 ? Deck : 4, SurrenderKind = Math.Clamp(SurrenderKind, 0, 2) };
}
