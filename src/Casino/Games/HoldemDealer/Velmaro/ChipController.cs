using Avalonia.Controls;
using static Platform.Time.Wait;

namespace Casino.Games.HoldemDealer.Velmaro;

/// <summary>The flagship's chips: Ante, Flop with two stacks, Turn, River, and the side bets Bonus and C5.</summary>
public sealed class ChipController : BaseChipControllerPoker
{
    readonly List<ChipItem> _listChipAnte = [], _listChipBonusBet = [], _listChipC5Bet = [];
    decimal _currentAnteMoney;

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

    /// <summary>Chips for the ante: every one is heard, and when the last has landed, all are one stack at once.</summary>
    public void AddChipAnte(decimal money)
    {
        const double between = .1;
        decimal moneyAfter = _currentAnteMoney += money;
        var spot = Ante.Stacks[0];
        int lying = _listChipAnte.Count;
        var added = PutOnTop(_listChipAnte, money);
        for (int i = 0; i < added.Count; i++)
            added[i].Fly(Layer.PointOf(StartPos), Layer.PointOf(spot) + ChipItem.Above(lying + i), Speed * TimeChipMove, Speed * between * i,
                SoundManager.PlayChipMove);
        added[^1].After(Speed * (between * (added.Count - 1) + TimeChipMove), () => UpdateStack(_listChipAnte, added, spot, moneyAfter));
    }

    public void AddChipBonusBet(decimal money, decimal moneyAfter) =>
        AddChipThenUpdateChipAtPos(_listChipBonusBet, Bonus.Stacks[0], money, moneyAfter);

    public void AddChipC5Bet(decimal money, decimal moneyAfter) => AddChipThenUpdateChipAtPos(_listChipC5Bet, C5.Stacks[0], money, moneyAfter);

    /// <param name="money">Two antes: one for each stack.</param>
    public void AddChipFlop(decimal money)
    {
        foreach (var pos in Flop.Stacks) AddChip(StartPos, pos, money / Flop.Stacks.Count);
    }

    public void AddChipTurn(decimal money) => AddChip(StartPos, Turn.Stacks[0], money);

    public void AddChipRiver(decimal money) => AddChip(StartPos, River.Stacks[0], money);

    /// <summary>Gives the player back what lies on a bet.</summary>
    public void CleatBet(VelmaroBettingPhase bettingPhase)
    {
        if (bettingPhase == VelmaroBettingPhase.Ante) _currentAnteMoney = 0;
        ReturnStack(bettingPhase switch
        {
            VelmaroBettingPhase.Ante => _listChipAnte,
            VelmaroBettingPhase.Bonus => _listChipBonusBet,
            _ => _listChipC5Bet,
        });
    }

    /// <param name="listWinMoney">What Ante, Flop, Turn and River win.</param>
    public void AddChipWin(IReadOnlyList<decimal> listWinMoney) => Play(AnimAddChipWin(listWinMoney));

    public IEnumerable<Wait> AddChipWinBonus(decimal winMoney, int payoutRate) => AddWinStacks(_listChipBonusBet, winMoney, payoutRate);

    public IEnumerable<Wait> AddChipWinC5(decimal winMoney, int payoutRate) => AddWinStacks(_listChipC5Bet, winMoney, payoutRate);

    public IEnumerable<Wait> MoveBonusChipTo(bool isUser) => MoveSideBet(_listChipBonusBet, isUser, true);

    public IEnumerable<Wait> MoveC5ChipTo(bool isUser) => MoveSideBet(_listChipC5Bet, isUser, true);

    /// <summary>After a fold the dealer takes everything at once.</summary>
    public void MoveAllChipToDealer() => DropAllChip();

    public override void ResetBet()
    {
        _currentAnteMoney = 0;
        _listChipAnte.Clear();
        _listChipBonusBet.Clear();
        _listChipC5Bet.Clear();
    }

    protected override void UpdateListSideBetChip() => ListOtherChipSideBet = [_listChipBonusBet, _listChipC5Bet];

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
