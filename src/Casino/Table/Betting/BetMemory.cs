namespace Casino.Table.Betting;

/// <summary>What "Last bet" and Rebet remember of one bet on the road, and what they offer for it. <see cref="LastBets"/> does so.</summary>
public sealed class BetMemory
{
    BetMemory(int? slot = null, bool isStored = true) => (Slot, IsStored) = (slot, isStored);

    /// <summary>
    /// "Last bet" offers the amount last laid, Rebet repeats the last hand, and the wallet keeps the amount for the next
    /// visit, in the slot of the bet's place on the road. Each other kind tells how it differs from this one.
    /// </summary>
    public static BetMemory Usual { get; } = new();

    /// <summary>Every visit begins without it.</summary>
    public static BetMemory ThisVisitOnly { get; } = new(isStored: false);

    /// <summary>Every visit begins with the main bet that the wallet remembers, and leaves that as it is.</summary>
    public static BetMemory Borrowed { get; } = new(slot: 0, isStored: false);

    /// <summary>As <see cref="Borrowed"/>, and a rebet puts no more here than on the main bet.</summary>
    public static BetMemory BorrowedUpToMainBet { get; } = new(slot: 0, isStored: false);

    /// <summary>Once it has been made in this visit, a rebet places it again, also when the last hand was dealt without it.</summary>
    public static BetMemory OutlastsRefusal { get; } = new();

    /// <summary>"Last bet" offers the main bet that was just laid.</summary>
    public static BetMemory AlwaysMainBet { get; } = new();

    /// <summary>After a hand that was dealt without this bet, "Last bet" offers that hand's main bet.</summary>
    public static BetMemory MainBetAfterRefusal { get; } = new();

    /// <summary>As <see cref="MainBetAfterRefusal"/>, and it offers the last main bet before the first hand of a visit too.</summary>
    public static BetMemory MainBetAtFirstAndAfterRefusal { get; } = new();

    internal int? Slot { get; }

    internal bool IsStored { get; }

    /// <summary>The wallet keeps it in another slot than that of its place.</summary>
    public static BetMemory InSlot(int slot) => new(slot);
}
