namespace Casino.Stats.Pages;

/// <summary>One line of a statistics page.</summary>
public abstract record StatRow(string Caption)
{
    /// <summary>So many of so many, with the percentage.</summary>
    public sealed record Counted(string Caption, long Count, long Total) : StatRow(Caption)
    {
        /// <summary>The total as it is shown: a hand that is still open, or was left, can be in its row and not among the hands.</summary>
        public long Whole => Math.Max(Count, Total);

        public float Percent => Count * 100 / (float)Whole;
    }

    public sealed record Amount(string Caption, decimal Value, bool IsMoney = false, bool IsGold = false) : StatRow(Caption);

    public sealed record Heading(string Caption) : StatRow(Caption);
}
