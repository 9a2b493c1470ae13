using Avalonia;

namespace Casino.Table.Chips;

/// <summary>
/// Moves stacks of chips between places; what they are worth is known elsewhere. Chips that leave the table go the last
/// ones first: a few one by one, many in a sweep that takes the same time however many they are.
/// </summary>
public class BaseChipController(PieceLayer layer) : BaseUiController
{
    /// <summary>Seconds of one chip's move at normal speed.</summary>
    const double TimeChipMove = .3;

    /// <summary>Seconds before the first chip of a stack leaves, whatever the speed, and between two of its chips.</summary>
    const double BeforeFlight = .05, BetweenChips = .07;

    const int MostOneByOne = 23;

    /// <summary>A win lies beside and behind its bet.</summary>
    static readonly Vector _besideBet = new(-20, -40);

    readonly ThinnedSound _moveSound = new(SoundManager.PlayChipMove, .2, .4), _cashSound = new(SoundManager.PlayCashSound, .07, .3);

    public ChipPool Pool { get; } = new(layer);

    /// <summary>The player's chips: bets start here, wins and returned bets end here.</summary>
    public Place StartPos { get; } = new() { X = 960, Y = 1027, Edge = FrameEdge.Foot };

    /// <summary>The dealer's chips, out of sight: wins start here, lost bets end here.</summary>
    public Place DealerPos { get; } = new() { X = 960, Y = -60, Edge = FrameEdge.Top };

    /// <summary>Throws a stack from one place to another and returns it at once.</summary>
    public List<ChipItem> AddChip(Place startPos, Place pos, decimal money, Action? callback = null, double delay = 0)
    {
        var chips = Pool.GetListChipFromMoney(money, pos.ChipWidth);
        AnimMoveChip(chips, startPos, pos, callback, delay * Speed);
        return chips;
    }

    /// <summary>Throws a stack that is gone where it lands.</summary>
    public void Send(Place startPos, Place pos, decimal money)
    {
        List<ChipItem> chips = [];
        chips = AddChip(startPos, pos, money, () => ChipPool.Hide(chips));
    }

    /// <summary>Lays a stack down where it belongs.</summary>
    public List<ChipItem> AddChipAtPosNoAnimMove(Place pos, decimal money)
    {
        var chips = Pool.GetListChipFromMoney(money, pos.ChipWidth);
        Slide(chips, null, pos, 0);
        return chips;
    }

    /// <summary>Pushes a stack over the felt in one piece.</summary>
    /// <param name="from">Null: it is there at once.</param>
    protected void Slide(IReadOnlyList<ChipItem> chips, Point? from, Place pos, double seconds)
    {
        foreach (var (level, chip) in chips.Index())
        {
            chip.LieAt((from ?? layer.PointOf(pos)) + chip.Above(level, chips.Count));
            if (from is not null) chip.Fly(null, layer.PointOf(pos) + chip.Above(level, chips.Count), seconds);
        }
    }

    /// <summary>The dealer pays a bet: the win lands beside it.</summary>
    public List<ChipItem> AddChipWin(decimal winMoney, Place pos) =>
        AddChip(DealerPos, pos.Moved(_besideBet * pos.ChipWidth / ChipItem.UsualWidth), winMoney);

    /// <summary>
    /// More chips for a stack: they land on those that lie there, then all become one stack for the new amount. The
    /// list always holds the stack's chips, also those on their way.
    /// </summary>
    public void AddChipThenUpdateChipAtPos(List<ChipItem> listChip, Place startPos, Place pos, decimal money, decimal moneyAfter, double delay = 0)
    {
        int lying = listChip.Count;
        var added = Pool.GetListChipFromMoney(money, pos.ChipWidth);
        if (added.Count == 0) return;
        if (lying > 0)
            for (int i = 0; i < added.Count; i++) added[i].ZIndex = listChip[^1].ZIndex + 1 + i;
        listChip.AddRange(added);
        AnimMoveChip(added, startPos, pos, lying == 0 ? null : Restack, delay * Speed, level: lying);

        void Restack()
        {
            int count = listChip.IndexOf(added[^1]) + 1;
            ChipPool.Hide(listChip.Take(count));
            listChip.RemoveRange(0, count);
            listChip.InsertRange(0, AddChipAtPosNoAnimMove(pos, moneyAfter));
        }
    }

    /// <summary>Sends a stack to a place, the lowest chip first.</summary>
    /// <param name="startPos">Null: from where its chips lie.</param>
    /// <param name="level">How many chips lie there already.</param>
    public void AnimMoveChip(IReadOnlyList<ChipItem> chips, Place? startPos, Place pos, Action? callback = null, double delay = 0, int level = 0)
    {
        Point? from = startPos is null ? null : layer.PointOf(startPos);
        foreach (var (i, chip) in chips.Index())
        {
            var above = level == 0 ? chip.Above(i, chips.Count) : chip.Above(level - 1, level) + chip.Above(i + 1, chips.Count + 1);
            chip.Fly(from, layer.PointOf(pos) + above, Speed * TimeChipMove, delay + BeforeFlight + i * Speed * BetweenChips, _moveSound.Play);
        }
        if (callback is null) return;
        double seconds = delay + BeforeFlight + Speed * (chips.Count * BetweenChips + TimeChipMove);
        if (chips.Count > 0) chips[^1].After(seconds, callback);
        else Timeline.After(seconds, callback);
    }

    /// <summary>Returns chips to the player and empties their list.</summary>
    /// <param name="time">Seconds that a sweep takes at normal speed.</param>
    /// <returns>Seconds that it takes longer, at normal speed, because there are so many chips.</returns>
    public double MoveListChipToUser(List<ChipItem> listChip, bool isWinChip, double time = 1)
    {
        double extra = time == 1 ? listChip.Count / 30 * .5 : 0;
        MoveOff(listChip, StartPos, time + extra, isWinChip);
        return extra;
    }

    /// <summary>The dealer takes lost chips; their list is empty then.</summary>
    public void MoveListChipToDealer(List<ChipItem> listChip, double time = 1) => MoveOff(listChip, DealerPos, time, isWinChip: false);

    /// <summary>Gathers chips on a place, where they are gone, and empties their list.</summary>
    public void MoveChipsToTargetPos(List<ChipItem> listChip, Place pos, bool isChipWin = false)
    {
        double seconds = Speed * Math.Min(.1 * listChip.Count, 3.5), flight = Speed * TimeChipMove;
        SendOff(listChip, pos, flight, listChip.Count > 5 ? (seconds - flight) / (listChip.Count - 1) : 0, isChipWin);
    }

    void MoveOff(List<ChipItem> chips, Place pos, double time, bool isWinChip)
    {
        double flight = Speed * TimeChipMove;
        if (chips.Count > MostOneByOne) SendOff(chips, pos, flight, (Speed * time - flight) / (chips.Count - 1), isWinChip);
        else SendOff(chips, pos, flight * 2, flight / 5, isWinChip);
    }

    void SendOff(List<ChipItem> chips, Place pos, double flight, double between, bool isWinChip)
    {
        foreach (var (order, chip) in Enumerable.Reverse(chips).Index())
        {
            chip.Fly(null, layer.PointOf(pos), flight, order * between, _moveSound.Play, () =>
            {
                chip.IsVisible = false;
                if (isWinChip) _cashSound.Play();
            });
        }
        chips.Clear();
    }
}
