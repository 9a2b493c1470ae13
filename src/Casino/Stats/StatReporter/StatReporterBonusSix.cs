/*
 * Adds one counter, stored at each change. Its suffix is part of the stored key, so a new spelling
 * would lose the old count.
 */
namespace Casino.Stats.StatReporter;

public sealed class StatReporterBonusSix : BaseStatReporterPoker
{
    public StatReporterBonusSix() : base("StatReporterBonusSix", GameType.BONUS_SIX) =>
        DeclareCounters("_insurranceCount");

    public void ReportInsurrance() => Count("_insurranceCount");

    public int GetInsurrance() => GetCount("_insurranceCount");
}
