/*
 * Declares the video poker counters by rank of hand, and itself reports and reads jacks or better.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReporterVideoPoker : BaseStatReporterHandRanks
{
    /// <summary>
    /// The lowest rank declared here is _totalJacksOrBetter; there is no counter for high card.
    /// </summary>
    public StatReporterVideoPoker() : base("StatReporterVideoPoker", GameType.VIDEO_POKER) =>
        DeclareLateCounters(
            "_totalStraightFlush", "_totalFourOfKind", "_totalFullHouse", "_totalFlush", "_totalStraight",
            "_totalThreeOfKind", "_totalTwoPair", "_totalJacksOrBetter");

    public void ReportJacksOrBetter() => Count("_totalJacksOrBetter");

    public int GetJacksOrBetterCount() => GetCount("_totalJacksOrBetter");
}
