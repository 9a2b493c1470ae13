/*
 * Keeps the chips of the ante's first stack in one list, which ClearAnte passes to ReturnStack and
 * ResetBet merely empties.
 */
using Casino.Table;

namespace Casino.Tests.Table.SmallTable;

/// <summary>The chips of one spot.</summary>
sealed class HighestCardChips(BetSpot ante) : BaseChipController
{
    readonly List<ChipItem> _listChipAnte = [];

    public void AddChipAnte(decimal money, decimal moneyAfter) => AddChipThenUpdateChipAtPos(_listChipAnte, ante.Stacks[0], money, moneyAfter);

    public void ClearAnte() => ReturnStack(_listChipAnte);

    public override void ResetBet() => _listChipAnte.Clear();
}
