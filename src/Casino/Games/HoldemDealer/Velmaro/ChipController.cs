using Avalonia.Controls;
using static Platform.Time.Wait;

namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The flagship's chips: Ante, Flop with two stacks, Turn, River, and the side bets Bonus and C5.</summary>
public sealed class ChipController : BaseChipControllerPoker
{
    [ResolveByName]
    public BetSpot Ante { get; set; } = null!;

    [ResolveByName]
    public BetSpot Flop { get; set; } = null!;

    [ResolveByName]
    public BetSpot Turn { get; set; } = null!;

    [ResolveByName]
    public BetSpot River { get; set; } = null!;

    [ResolveByName]
    public BetSpot Bonus { get; set; } = null!;

    [ResolveByName]
    public BetSpot C5 { get; set; } = null!;

    public override void AddChipToBet(BetSpot spot, decimal money)
    {
        if (spot == Ante) AddChipAnte(money);
        else base.AddChipToBet(spot, money);
    }

    /// <param name="money">Two antes: one for each stack.</param>
    public void AddChipFlop(decimal money)
    {
        foreach (var pos in Flop.Stacks) AddChip(StartPos, pos, money / Flop.Stacks.Count);
    }

    public void AddChipTurn(decimal money) => AddChip(StartPos, Turn.Stacks[0], money);

    public void AddChipRiver(decimal money) => AddChip(StartPos, River.Stacks[0], money);

    /// <param name="listWinMoney">What Ante, Flop, Turn and River win.</param>
    public void AddChipWin(IReadOnlyList<decimal> listWinMoney) => Play(AnimAddChipWin(listWinMoney));

    public IEnumerable<Wait> AddChipWinBonus(decimal winMoney, int payoutRate) => AddWinStacks(ChipsOn(Bonus), winMoney, payoutRate);

    public IEnumerable<Wait> AddChipWinC5(decimal winMoney, int payoutRate) => AddWinStacks(ChipsOn(C5), winMoney, payoutRate);

    public IEnumerable<Wait> MoveBonusChipTo(bool isUser) => MoveSideBet(ChipsOn(Bonus), isUser, true);

    public IEnumerable<Wait> MoveC5ChipTo(bool isUser) => MoveSideBet(ChipsOn(C5), isUser, true);

    /// <summary>After a fold the dealer takes everything at once.</summary>
    public void MoveAllChipToDealer() => DropAllChip();

    protected override void UpdateListSideBetChip() => ListOtherChipSideBet = [ChipsOn(Bonus), ChipsOn(C5)];

    /// <summary>Every chip for the ante is heard, and when the last has landed, all are one stack at once.</summary>
    void AddChipAnte(decimal money)
    {
        const double between = .1;
        decimal moneyAfter = Ante.Amount;
        var (chips, pos) = (ChipsOn(Ante), Ante.Stacks[0]);
        int lying = chips.Count;
        var added = PutOnTop(chips, money);
        for (int i = 0; i < added.Count; i++)
            added[i].Fly(Layer.PointOf(StartPos), Layer.PointOf(pos) + ChipItem.Above(lying + i), Speed * TimeChipMove, Speed * between * i,
                SoundManager.PlayChipMove);
        added[^1].After(Speed * (between * (added.Count - 1) + TimeChipMove), () => UpdateStack(chips, added, pos, moneyAfter));
    }

    IEnumerable<Wait> AnimAddChipWin(IReadOnlyList<decimal> listWinMoney)
    {
        AddChipWin(listWinMoney[0], Ante.Stacks[0]);
        yield return Seconds(Speed * .2);
        foreach (var pos in Flop.Stacks)
        {
            AddChipWin(listWinMoney[1] / Flop.Stacks.Count, pos);
            yield return Seconds(Speed * .2);
        }
        AddChipWin(listWinMoney[2], Turn.Stacks[0]);
        yield return Seconds(Speed * .2);
        AddChipWin(listWinMoney[3], River.Stacks[0]);
    }

    /// <summary>A win of so many times the stake is as many stacks of the stake, as far as there are places.</summary>
    IEnumerable<Wait> AddWinStacks(List<ChipItem> listChip, decimal winMoney, int payoutRate) =>
        payoutRate == 0 ? [] : AddStacks(listChip, winMoney / payoutRate, ListTransJackPot.Take(payoutRate));
}
