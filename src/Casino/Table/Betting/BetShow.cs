namespace Casino.Table.Betting;

/// <summary>The words and pauses with which a side bet is settled before the player's eyes. Seconds are those of normal speed.</summary>
public sealed record BetShow
{
    /// <summary>What the band says of a win before its amount; nothing, if null.</summary>
    public string? WinText { get; init; }

    /// <summary>The words before the won amount, which then stands at once; if null, "You win" counts up to it.</summary>
    public string? AmountText { get; init; }

    /// <summary>"No Trips Win" for a spot named Trips, if null.</summary>
    public string? LostText { get; init; }

    /// <summary>"Trips Push" for a spot named Trips, if null.</summary>
    public string? PushText { get; init; }

    /// <summary>False where the won amount stands elsewhere: the band does not tell it.</summary>
    public bool TellsAmount { get; init; } = true;

    /// <summary>The amount on the band holds the returned stake.</summary>
    public bool CountsStake { get; init; }

    /// <summary>The amount is told first and its chips come afterwards.</summary>
    public bool IsAmountFirst { get; init; }

    /// <summary>From the lit row to the first of chips and amount.</summary>
    public double BeforeWin { get; init; } = 1.5;

    /// <summary>Between chips and amount.</summary>
    public double Between { get; init; }

    /// <summary>The win lies on the table.</summary>
    public double BeforeCollect { get; init; } = 2.25;

    /// <summary>At higher odds than these the won chips stream to the player three seconds longer; never, if null.</summary>
    public decimal? SlowAbove { get; init; }

    /// <summary>From the chips' leaving to the rise of the money.</summary>
    public double AfterCollect { get; init; } = 1.5;

    /// <summary>From the rise of the money to the end.</summary>
    public double AfterWin { get; init; }

    /// <summary>The words of a loss or a push stand.</summary>
    public double BeforeLoss { get; init; } = 1.5;

    /// <summary>From the leaving of lost or pushed chips to the end.</summary>
    public double AfterLoss { get; init; } = 2;
}
