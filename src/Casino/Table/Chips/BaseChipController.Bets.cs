using Avalonia;
using static Platform.Time.Wait;

namespace Casino.Table.Chips;

/// <summary>Chips come to the table.</summary>
public partial class BaseChipController
{
    /// <summary>Seconds before the first chip of a stack leaves, whatever the speed.</summary>
    const double BeforeFlight = .05;

    /// <summary>Seconds between two chips of a stack, and between two stacks of a win.</summary>
    const double BetweenChips = .07, BetweenStacks = .15;

    /// <summary>A win lies beside and behind its bet.</summary>
    static readonly Vector _besideBet = new(-20, -40);

    readonly Dictionary<BetSpot, List<ChipItem>> _bets = [];

    /// <summary>More chips for a bet, whose spot tells the new amount already.</summary>
    public virtual void AddChipToBet(BetSpot spot, decimal money) => AddChipThenUpdateChipAtPos(ChipsOn(spot), spot.Stacks[0], money, spot.Amount);

    /// <summary>A bet's chips go back to the player as they lie.</summary>
    public void ClearBet(BetSpot spot)
    {
        List<ChipItem> chips = [.. ChipsOn(spot)];
        ChipsOn(spot).Clear();
        MoveStack(chips, null, Layer.PointOf(StartPos), () => Hide(chips));
    }

    /// <summary>Throws a stack from one place to another and returns it at once.</summary>
    public List<ChipItem> AddChip(Place startPos, Place pos, decimal money, Action? callback = null, double delay = 0)
    {
        var chips = GetListChipFromMoney(money);
        MoveStack(chips, Layer.PointOf(startPos), Layer.PointOf(pos), callback, delay * Speed);
        return chips;
    }

    /// <summary>Lays a stack down where it belongs.</summary>
    public List<ChipItem> AddChipAtPosNoAnimMove(Place pos, decimal money)
    {
        var chips = GetListChipFromMoney(money);
        for (int i = 0; i < chips.Count; i++) chips[i].LieAt(Layer.PointOf(pos) + ChipItem.Above(i));
        return chips;
    }

    /// <summary>The dealer pays a bet.</summary>
    public List<ChipItem> AddChipWin(decimal winMoney, Place pos)
    {
        var chips = GetListChipFromMoney(winMoney);
        MoveStack(chips, Layer.PointOf(DealerPos), Layer.PointOf(pos) + _besideBet);
        return chips;
    }

    /// <summary>A win of so many times the stake is as many stacks of the stake. They join the bet's own chips.</summary>
    public IEnumerable<Wait> AddChipWinSidebet(decimal winMoney, decimal betMoney, List<ChipItem> listChip, Place? basePos = null)
    {
        if (betMoney == 0) return [];
        IReadOnlyList<Place> places = basePos is null ? ListTransJackPot : [basePos, .. ListTransJackPot];
        decimal times = decimal.Truncate(winMoney / betMoney);
        return times <= places.Count
            ? AddStacks(listChip, betMoney, places.Take((int)times))
            : AddStacks(listChip, Utility.RoundDecial(winMoney / places.Count, 0), places);
    }

    /// <summary>A bet's chips, with the wins that have joined them.</summary>
    protected List<ChipItem> ChipsOn(BetSpot spot) => _bets.TryGetValue(spot, out var chips) ? chips : _bets[spot] = [];

    /// <summary>
    /// More chips for a bet: they land on those that lie there, then all become one stack for the new amount. The
    /// list always holds the bet's chips, also those on their way.
    /// </summary>
    protected void AddChipThenUpdateChipAtPos(List<ChipItem> listChip, Place pos, decimal money, decimal moneyAfter)
    {
        int lying = listChip.Count;
        var added = PutOnTop(listChip, money);
        MoveStack(added, Layer.PointOf(StartPos), Layer.PointOf(pos), lying == 0 ? null : () => UpdateStack(listChip, added, pos, moneyAfter), 0, lying);
    }

    protected IEnumerable<Wait> AddStacks(List<ChipItem> listChip, decimal moneyPerPos, IEnumerable<Place> places)
    {
        foreach (var place in places)
        {
            listChip.AddRange(AddChipWin(moneyPerPos, place));
            yield return Seconds(Speed * BetweenStacks);
        }
    }

    /// <summary>Takes chips that will lie on those of a bet.</summary>
    protected List<ChipItem> PutOnTop(List<ChipItem> listChip, decimal money)
    {
        var added = GetListChipFromMoney(money);
        if (listChip.Count > 0)
            for (int i = 0; i < added.Count; i++) added[i].ZIndex = listChip[^1].ZIndex + 1 + i;
        listChip.AddRange(added);
        return added;
    }

    /// <summary>The chips of a bet, up to those that have just landed, become one stack.</summary>
    protected void UpdateStack(List<ChipItem> listChip, List<ChipItem> landed, Place pos, decimal money)
    {
        int count = listChip.IndexOf(landed[^1]) + 1;
        Hide(listChip.Take(count));
        listChip.RemoveRange(0, count);
        listChip.InsertRange(0, AddChipAtPosNoAnimMove(pos, money));
    }

    /// <summary>Sends a stack off, the lowest chip first.</summary>
    /// <param name="from">Null: from where its chips lie.</param>
    /// <param name="level">How many chips lie there already.</param>
    protected void MoveStack(IReadOnlyList<ChipItem> chips, Point? from, Point to, Action? callback = null, double delay = 0, int level = 0)
    {
        for (int i = 0; i < chips.Count; i++)
            chips[i].Fly(from, to + ChipItem.Above(level + i), Speed * TimeChipMove, delay + BeforeFlight + i * Speed * BetweenChips, PlayChipMoveSound);
        if (callback is null) return;
        double seconds = delay + BeforeFlight + Speed * (chips.Count * BetweenChips + TimeChipMove);
        if (chips.Count > 0) chips[^1].After(seconds, callback);
        else Timeline.After(seconds, callback);
    }
}
