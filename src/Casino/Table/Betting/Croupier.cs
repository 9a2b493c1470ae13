using static Platform.Time.Wait;

namespace Casino.Table.Betting;

/// <summary>
/// Shows what happens to bets: chips, the amounts at the spots and the player's money move together, so no table keeps
/// any of them by hand. It moves no money; the server has done that.
/// </summary>
public sealed class Croupier(Furniture furniture) : BaseUiController
{
    const double BetweenWins = .2, LongerForBigWin = 3;

    SpotChipController Chips => furniture.Chips;

    TableMoney Money => furniture.Money;

    BaseMiscController Misc => furniture.Misc;

    /// <summary>Before the deal: so much more on each of a spot's stacks. Nothing has left the bankroll yet.</summary>
    public void Offer(BetSpot spot, decimal perStack)
    {
        spot.Amount += perStack * spot.Stacks.Count;
        for (int stack = 0; stack < spot.Stacks.Count; stack++) Chips.AddChipToBet(spot, perStack, stack);
    }

    /// <summary>Before the deal: what was offered goes back.</summary>
    public void TakeBack(BetSpot spot)
    {
        spot.Amount = 0;
        Chips.ClearBet(spot);
    }

    /// <summary>A stake that the server has taken comes to a spot, shared among its next free stacks.</summary>
    /// <param name="between">Seconds at normal speed from one stack's leaving to the next one's.</param>
    public void Stake(BetSpot spot, decimal amount, int stacks = 1, double between = 0)
    {
        spot.Amount += amount;
        Money.ShowStake(amount);
        for (int i = 0; i < stacks; i++)
            Chips.AddChipToBet(spot, amount / stacks, Math.Min(Chips.StacksOn(spot), spot.Stacks.Count - 1), delay: i * between);
    }

    /// <summary>A price that the server has taken goes straight to the dealer.</summary>
    public void PayFee(decimal amount)
    {
        Money.ShowStake(amount);
        Chips.Send(Chips.StartPos, Chips.DealerPos, amount);
    }

    /// <summary>The dealer takes what lies on some spots.</summary>
    public void Forfeit(params IReadOnlyList<BetSpot> spots)
    {
        Chips.MoveToDealer(spots);
        foreach (var spot in spots.Where(spot => spot.Amount != 0)) spot.Amount = 0;
    }

    /// <summary>The dealer lays the wins of main bets beside their stacks, one after another.</summary>
    public Sequence LayWins(params IReadOnlyList<(BetSpot Spot, BetResult Result)> bets) =>
        Play(bets.Where(bet => bet.Result.IsWin).SelectMany(bet => Chips.AddChipWin(bet.Spot, bet.Result.Win, BetweenWins)));

    /// <summary>The dealer lays a win of many times its stake out on the table's win places.</summary>
    public Sequence LayOutWin(BetSpot spot, BetResult result) => Play(Chips.AddChipWinSidebet(spot, result.Win, result.Stake));

    /// <summary>The dealer lays so many stacks of an amount out on the table's win places; they leave with the spot's chips.</summary>
    /// <param name="places">Some of them, where a bet has its own.</param>
    public Sequence LayOutStacks(BetSpot spot, decimal perStack, int stacks, WinPlaces? places = null) =>
        Play(Chips.AddChipWinSidebet(spot, perStack * stacks, perStack, places));

    /// <summary>The dealer lays an amount beside a spot's chips.</summary>
    public Sequence LayBeside(BetSpot spot, decimal amount) => Play(Chips.AddChipWin(spot, amount, BetweenWins));

    /// <summary>Settled bets leave the table, each to whom it belongs, and the money rises by what comes back.</summary>
    public Sequence Collect(params IReadOnlyList<(BetSpot Spot, BetResult Result)> bets)
    {
        Money.ShowReturn(bets.Sum(bet => bet.Result.Back));
        return Play(MoveOff(bets));
    }

    /// <summary>The same for what lies on several spots and was settled as one bet.</summary>
    public Sequence Collect(BetResult result, params IReadOnlyList<BetSpot> spots) =>
        Collect([.. spots.Where(spot => spot.Amount > 0).Select(spot => (spot, result with { Stake = spot.Amount, Back = result.Back * spot.Amount / result.Stake }))]);

    /// <summary>A side bet on a five-card hand: the band names the hand and its row is lit, then it is shown like any other.</summary>
    public Sequence ShowPokerBet(BetSpot spot, BetResult result, BetShow show)
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            Misc.ShowPokerHand(result.Hand!, result.IsWin, isFiveCard: true);
            furniture.Payouts.HightLight(result);
            yield return Seconds(Speed);
            yield return ShowBet(spot, result, show);
        }
    }

    /// <summary>A side bet from its lit row to the money: won, pushed or lost. One that was not made shows nothing.</summary>
    public Sequence ShowBet(BetSpot spot, BetResult result, BetShow? show = null) => Play(Show(spot, result, show ?? new BetShow()));

    IEnumerable<Wait> Show(BetSpot spot, BetResult result, BetShow show)
    {
        if (result.Stake == 0 && result.Back == 0) yield break;
        furniture.Payouts.HightLight(result);
        yield return Play(result.IsWin ? ShowWin(spot, result, show) : ShowNoWin(spot, result, show));
        furniture.Payouts.ItemOf(result.Row)?.Reset();
    }

    IEnumerable<Wait> ShowWin(BetSpot spot, BetResult result, BetShow show)
    {
        decimal amount = show.CountsStake ? result.Back : result.Win;
        if (show.WinText is { } text) Misc.ShowTextWin(text);
        yield return Seconds(Speed * show.BeforeWin);
        if (show.IsAmountFirst) ShowAmount();
        else yield return LayOutWin(spot, result);
        yield return Seconds(Speed * show.Between);
        if (show.IsAmountFirst) yield return LayOutWin(spot, result);
        else ShowAmount();
        yield return Seconds(Speed * show.BeforeCollect);
        yield return Play(MoveOff([(spot, result)], result.Row.Payout > show.SlowAbove ? LongerForBigWin : 0));
        Misc.Hide();
        yield return Seconds(Speed * show.AfterCollect);
        Money.ShowReturn(result.Back);
        if (show.AfterWin > 0) yield return Seconds(Speed * show.AfterWin);

        void ShowAmount()
        {
            if (!show.TellsAmount) return;
            if (show.AmountText is { } words) Misc.ShowWinObject(amount, words);
            else Misc.ShowWinPanel(amount);
        }
    }

    IEnumerable<Wait> ShowNoWin(BetSpot spot, BetResult result, BetShow show)
    {
        string name = spot.Caption.Replace('\n', ' ');
        Misc.ShowNoWinObject(result.IsPush ? show.PushText ?? $"{name} Push" : show.LostText ?? $"No {name} Win");
        yield return Seconds(Speed * show.BeforeLoss);
        Collect((spot, result));
        yield return Seconds(Speed * show.AfterLoss / 2);
        Misc.Hide();
        yield return Seconds(Speed * show.AfterLoss / 2);
    }

    /// <summary>Sends the chips off. It does not wait for their arrival, only for the extra time that a large heap takes.</summary>
    /// <param name="longer">Seconds that are added to both the sweep and the wait.</param>
    IEnumerable<Wait> MoveOff(IReadOnlyList<(BetSpot Spot, BetResult Result)> bets, double longer = 0)
    {
        var lost = bets.Where(bet => bet.Result.IsLost).ToArray();
        foreach (var (spot, result) in lost) Chips.Send(spot.Stacks[0], Chips.StartPos, result.Back);
        Forfeit([.. lost.Select(bet => bet.Spot)]);
        foreach (var (spot, _) in bets) spot.Amount = 0;
        yield return Seconds(Speed * (longer + Chips.MoveToUser([.. bets.Select(bet => bet.Spot)], bets.Any(bet => bet.Result.IsWin), 1 + longer)));
    }
}
