using Avalonia;

namespace Casino.Games.Boards.Sicbo;

/// <summary>Lays chips loosely on the slots, the latest on top. They leave as the chips of any spot do.</summary>
public sealed class SicboChipController
{
    const int MAX_CHIP_PER_POS_LIST_MONEY = 30, MaxChipInEachSlot = 15, MostFromPlayer = 7, MostFromDealer = 17;

    readonly SpotChipController _chips;
    int _highest;

    public SicboChipController(SpotChipController chips)
    {
        _chips = chips;
        chips.Pool.Values = Values;
        chips.Pool.MaxChipPerPos = MAX_CHIP_PER_POS_LIST_MONEY;
    }

    public static IReadOnlyList<long> Values { get; } = [.. ChipPool.Usual.SkipLast(1).Append(50).Order()];

    /// <summary>A slot that gets too full is changed into larger chips once the new ones have landed.</summary>
    public void AddChipToTable(decimal money, SicboBetSlotUIItem slot)
    {
        bool isTooFull = false;
        foreach (var chip in Add(slot, money, MostFromPlayer))
        {
            _chips.AnimMoveChip([chip], _chips.StartPos, slot.GetRandomChipPosInSlot(), () =>
            {
                if (isTooFull) Restack(slot);
                isTooFull = false;
            });
        }
        isTooFull = _chips.CountOn(slot) > MaxChipInEachSlot;
    }

    /// <param name="between">Seconds from one chip to the next.</param>
    public void AddChipsssFromDealerToSlot(SicboBetSlotUIItem slot, decimal money, double between)
    {
        foreach (var (index, chip) in Add(slot, money, MostFromDealer).Index())
            _chips.AnimMoveChip([chip], _chips.DealerPos, slot.GetRandomChipPosInSlot(), delay: index * between);
    }

    void Restack(SicboBetSlotUIItem slot)
    {
        ChipPool.Hide(_chips.TakeChips([slot]));
        foreach (var chip in Add(slot, slot.Amount, MAX_CHIP_PER_POS_LIST_MONEY))
        {
            var place = slot.GetRandomChipPosInSlot();
            chip.LieAt(new Point(place.X, place.Y));
        }
    }

    /// <summary>The largest chips of an amount, which belong to the slot from now on.</summary>
    List<ChipItem> Add(SicboBetSlotUIItem slot, decimal money, int most)
    {
        var chips = _chips.Pool.GetListChipFromMoney(_chips.Pool.Split(money).Take(most).Sum(), slot.ChipWidth);
        foreach (var chip in chips) chip.ZIndex = ++_highest;
        _chips.Join(slot, chips);
        return chips;
    }
}
