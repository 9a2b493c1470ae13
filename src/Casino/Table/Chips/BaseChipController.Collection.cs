namespace Casino.Table.Chips;

/// <summary>
/// Chips leave the table, the last ones first, and are free again where they arrive. A few go one by one; many are
/// swept up, so that it takes the same time however many there are.
/// </summary>
public partial class BaseChipController
{
    const int MostOneByOne = 23;

    /// <summary>Returns chips to the player and empties their list.</summary>
    /// <param name="time">Seconds that a sweep takes at normal speed.</param>
    /// <returns>Seconds that it takes longer, at normal speed, because there are so many chips.</returns>
    public double MoveListChipToUser(List<ChipItem> listChip, bool isWinChip, double time = 1)
    {
        var chips = TakeFrom(listChip);
        double extra = time == 1 ? chips.Count / 30 * .5 : 0;
        MoveChips(chips, StartPos, time + extra, isWinChip);
        return extra;
    }

    /// <summary>The dealer takes lost chips; their list is empty then.</summary>
    public void MoveListChipToDealer(List<ChipItem> listChip, double time = 1) => MoveChips(TakeFrom(listChip), DealerPos, time, false);

    /// <summary>Gathers chips on a place and empties their list.</summary>
    public void MoveChipsToTargetPos(List<ChipItem> listChip, Place pos, bool isChipWin = false)
    {
        var chips = TakeFrom(listChip);
        double seconds = Speed * Math.Min(.1 * chips.Count, 3.5), flight = Speed * TimeChipMove;
        SendOff(chips, pos, flight, chips.Count > 5 ? Between(chips, seconds - flight) : 0, PlayChipMoveSound, isChipWin);
    }

    public void MoveListChipTo(List<ChipItem> listChip, bool isUser, bool isWinMoney) =>
        MoveChipsToTargetPos(listChip, isUser ? StartPos : DealerPos, isUser && isWinMoney);

    /// <summary>Gives the player all chips on the table but some.</summary>
    public void MoveAllChipToUser(bool isWinChip, IReadOnlyCollection<ChipItem>? exceptChips = null) =>
        MoveAllChip(StartPos, isWinChip, exceptChips);

    /// <summary>The dealer takes all chips on the table but some.</summary>
    public void MoveAllChipToDealer(IReadOnlyCollection<ChipItem>? exceptChips = null) => MoveAllChip(DealerPos, false, exceptChips);

    static List<ChipItem> TakeFrom(List<ChipItem> listChip)
    {
        List<ChipItem> chips = [.. listChip.Where(chip => chip.IsVisible)];
        listChip.Clear();
        return chips;
    }

    static double Between(List<ChipItem> chips, double seconds) => seconds / (chips.Count - 1);

    /// <summary>Everything goes to the dealer at once, without a sound.</summary>
    protected void DropAllChip() => SendOff(Shown(), DealerPos, TimeChipMove * 2, 0, null);

    List<ChipItem> Shown() => [.. _listChip.Where(chip => chip.IsVisible)];

    void MoveAllChip(Place pos, bool isWinChip, IReadOnlyCollection<ChipItem>? exceptChips)
    {
        List<ChipItem> chips = [.. Shown().Except(exceptChips ?? [])];
        double between = chips.Count > MostOneByOne ? Between(chips, 1) : Speed * TimeChipMove / 5;
        SendOff(chips, pos, Speed * TimeChipMove * 2, between, PlayChipMoveSound, isWinChip);
    }

    void MoveChips(List<ChipItem> chips, Place pos, double time, bool isWinChip)
    {
        double flight = Speed * TimeChipMove;
        if (chips.Count > MostOneByOne) SendOff(chips, pos, flight, Between(chips, Speed * time - flight), PlayChipMoveSound, isWinChip);
        else SendOff(chips, pos, flight * 2, flight / 5, PlayChipMoveSound, isWinChip);
    }

    void SendOff(List<ChipItem> chips, Place pos, double flight, double between, Action? leaving, bool isWinChip = false)
    {
        for (int i = 0; i < chips.Count; i++)
        {
            var chip = chips[^(i + 1)];
            chip.Fly(null, Layer.PointOf(pos), flight, i * between, leaving, () =>
            {
                chip.IsVisible = false;
                if (isWinChip) PlayCashSound();
            });
        }
    }
}
