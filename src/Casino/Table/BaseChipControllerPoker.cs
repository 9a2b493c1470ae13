using static Platform.Time.Wait;

namespace Casino.Table;

/// <summary>
/// Chips of a poker table against the dealer. Its side bets are settled apart from the hand, so their stacks stay
/// when the main bets are collected.
/// </summary>
public abstract class BaseChipControllerPoker : BaseChipController
{
    readonly List<ChipItem> _listChipSixCard = [], _listChipThreeCard = [];

    /// <summary>The spot of the Six Card Bonus, where the table has one.</summary>
    public BetSpot? SixCard { get; set; }

    /// <summary>The spot of the Three Card Bonus, where the table has one.</summary>
    public BetSpot? ThreeCard { get; set; }

    /// <summary>The stacks of the table's own side bets.</summary>
    protected IReadOnlyList<List<ChipItem>> ListOtherChipSideBet { get; set; } = [];

    public override void Reset()
    {
        base.Reset();
        _listChipSixCard.Clear();
        _listChipThreeCard.Clear();
    }

    public void AddChipSixCard(decimal money, decimal moneyAfter) =>
        AddChipThenUpdateChipAtPos(_listChipSixCard, SixCard!.Stacks[0], money, moneyAfter);

    public void AddChipThreeCard(decimal money, decimal moneyAfter) =>
        AddChipThenUpdateChipAtPos(_listChipThreeCard, ThreeCard!.Stacks[0], money, moneyAfter);

    public IEnumerable<Wait> AddChipWinSixCard(decimal moneyWin, decimal betMoney) => AddChipWinSidebet(moneyWin, betMoney, _listChipSixCard);

    public IEnumerable<Wait> AddChipWinThreeCard(decimal moneyWin, decimal betMoney) => AddChipWinSidebet(moneyWin, betMoney, _listChipThreeCard);

    public void ClearSixCardBet() => MoveListChipToUser(_listChipSixCard, false);

    public void ClearThreeCardBet() => MoveListChipToUser(_listChipThreeCard, false);

    public IEnumerable<Wait> MoveChipSixCardBonusTo(bool isUser, bool isWinMoney) => MoveSideBet(_listChipSixCard, isUser, isWinMoney);

    public IEnumerable<Wait> MoveListThreeCardBet(bool toUser, bool isWin) => MoveSideBet(_listChipThreeCard, toUser, isWin);

    public void MoveAllChipExceptSixCardChipTo(bool isUser, bool isWin)
    {
        if (isUser) MoveAllChipToUser(isWin, _listChipSixCard);
        else MoveAllChipToDealer(_listChipSixCard);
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
        return [.. _listChipSixCard, .. _listChipThreeCard, .. ListOtherChipSideBet.SelectMany(chips => chips)];
    }
}
