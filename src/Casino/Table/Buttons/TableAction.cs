using Avalonia;

namespace Casino.Table.Buttons;

/// <summary>A button that a table offers: its words, what it does, the amount it moves. The gold one goes on.</summary>
public sealed record TableAction(string Caption, Action Do, decimal? Amount = null, bool IsGold = false)
{
    /// <summary>Stands where an amount would, and is none: "x2.6".</summary>
    public string? Remark { get; init; }

    /// <summary>False shows it dim.</summary>
    public bool IsEnabled { get; init; } = true;

    /// <summary>
    /// It is pressed for a player who leaves at this decision: Fold, or else an answer that costs nothing and leads to the
    /// end of the hand. There the server loses the main bets by <see cref="BaseGameServer.IsGivenUp"/>.
    /// </summary>
    public bool IsWayOut { get; init; } = Caption == "Fold";

    /// <summary>It stands for a mode that is on.</summary>
    public bool IsSelected { get; init; }

    /// <summary>Small pictures that stand before its words.</summary>
    public IReadOnlyList<string> Signs { get; init; } = [];

    /// <summary>Its own place and size in the frame, where it does not stand in the row.</summary>
    public Rect? Cell { get; init; }
}
