using static Platform.Time.Wait;

namespace Casino.Table.Chips;

/// <summary>
/// Chips of a poker table against the dealer. Its side bets are settled apart from the hand, so their stacks stay
/// when the main bets are collected.
/// </summary>
public abstract class BaseChipControllerPoker : BaseChipController
{
    /// <summary>The spot of the Six Card Bonus, where the table has one.</summary>
    public BetSpot? SixCard { get; set; }

    /// <summary>The spot of the Three Card Bonus, where the table has one.</summary>
    public BetSpot? ThreeCard { get; set; }

    /// <summary>The stacks of the table's own side bets.</summary>
    protected IReadOnlyList<List<ChipItem>> ListOtherChipSideBet { get; set; } = [];

    public IEnumerable<Wait> AddChipWinSixCard(decimal moneyWin, decimal betMoney) => AddChipWinSidebet(moneyWin, betMoney, ChipsOn(SixCard!));

    public IEnumerable<Wait> AddChipWinThreeCard(decimal moneyWin, decimal betMoney) => AddChipWinSidebet(moneyWin, betMoney, ChipsOn(ThreeCard!));

    public void ClearSixCardBet() => MoveListChipToUser(ChipsOn(SixCard!), false);

    public void ClearThreeCardBet() => MoveListChipToUser(ChipsOn(ThreeCard!), false);

    public IEnumerable<Wait> MoveChipSixCardBonusTo(bool isUser, bool isWinMoney) => MoveSideBet(ChipsOn(SixCard!), isUser, isWinMoney);

    public IEnumerable<Wait> MoveListThreeCardBet(bool toUser, bool isWin) => MoveSideBet(ChipsOn(ThreeCard!), toUser, isWin);

    public void MoveAllChipExceptSixCardChipTo(bool isUser, bool isWin)
    {
        if (isUser) MoveAllChipToUser(isWin, ChipsOn(SixCard!));
        else MoveAllChipToDealer(ChipsOn(SixCard!));
    }

    public void MoveAllChipToDealerExceptSideBetChip() => MoveAllChipToDealer(SideBetChips());

    public void MoveAllChipToUserExceptSideBetChip(bool isWinChip) => MoveAllChipToUser(isWinChip, SideBetChips());

    /// <summary>Sets <see cref="ListOtherChipSideBet"/> where a table has side bets of its own.</summary>
    protected virtual void UpdateListSideBetChip()
    {
    }

    /// <summary>Settles a side bet; to the player it can take longer than a second.</summary>
    protected IEnumerable<Wait> MoveSideBet(List<ChipItem> listChip, bool isUser, bool isWin)
    {
        if (isUser) yield return Seconds(Speed * MoveListChipToUser(listChip, isWin));
        else MoveListChipToDealer(listChip);
    }

    List<ChipItem> SideBetChips()
    {
        UpdateListSideBetChip();
        return [.. new[] { SixCard, ThreeCard }.OfType<BetSpot>().SelectMany(ChipsOn), .. ListOtherChipSideBet.SelectMany(chips => chips)];
    }
}
