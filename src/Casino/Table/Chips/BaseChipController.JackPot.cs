/*
 * Throws the jackpot's bet into its panel, lays a won jackpot out in stacks and later sends them
 * to the player. The public AddChipJackPot overloads pick a share of the places and a pause by the
 * hand; the private one throws a stack per step, so nothing moves until its waits are enumerated.
 * Laid chips gather in _listChipJackPot, which MoveJackpotChip empties.
 */
using static Platform.Time.Wait;

namespace Casino.Table.Chips;

/// <summary>The chips of the jackpot.</summary>
public partial class BaseChipController
{
    readonly List<ChipItem> _listChipJackPot = [];

    /// <summary>The jackpot's bet flies into its panel.</summary>
    public void BetJackPot()
    {
        List<ChipItem> chips = [];
        // The callback reads the variable only on landing, when it holds the returned stack and no
        // longer the empty list.
        chips = AddChip(StartPos, JackPotPos, GameSetting.JackpotBetMoney, () => Hide(chips));
    }

    /// <summary>Lays a won jackpot out: the better the hand, the more stacks.</summary>
    public IEnumerable<Wait> AddChipJackPot(PokerJackpotType type, decimal money) => type switch
    {
        PokerJackpotType.Flush => AddChipJackPot(money, .06m, .2),
        PokerJackpotType.FullHouse => AddChipJackPot(money, .075m, .18),
        PokerJackpotType.FourOfKind => AddChipJackPot(money, .08m, .17),
        PokerJackpotType.StraightFlush => AddChipJackPot(money, .12m, .16),
        PokerJackpotType.RoyalFlush or PokerJackpotType.SuperRoyal => AddChipTopJackPot(money),
        _ => [],
    };

    public IEnumerable<Wait> AddChipJackPot(BlackjackJackPot type, decimal money) => type switch
    {
        BlackjackJackPot.TWO_UNSUITED_A => AddChipJackPot(money, .06m, .2),
        BlackjackJackPot.TWO_SUITED_A => AddChipJackPot(money, .075m, .18),
        BlackjackJackPot.THREE_A_DIFF_SUIT => AddChipJackPot(money, .08m, .17),
        BlackjackJackPot.FOUR_A_DIFF_SUIT => AddChipJackPot(money, .12m, .16),
        BlackjackJackPot.THREE_A_SAME_SUIT => AddChipJackPot(money, .2m, .15),
        BlackjackJackPot.FOUR_RED_BLACK_A => AddChipTopJackPot(money),
        _ => [],
    };

    /// <summary>Hands the jackpot's chips to the player.</summary>
    public IEnumerable<Wait> MoveJackpotChip(double time)
    {
        // Waits only for the extra sweep time, which is zero unless time is 1: 65 chips give 65 /
        // 30 = 2 halves, so one second at normal speed.
        yield return Seconds(Speed * MoveListChipToUser(_listChipJackPot, true, time));
    }

    /// <summary>A million fills every place.</summary>
    IEnumerable<Wait> AddChipTopJackPot(decimal money) =>
        AddChipJackPot(money, Math.Min(money / 1_000_000 * .8m + .2m, 1), GameSetting.WinJackpotChipInterval);

    IEnumerable<Wait> AddChipJackPot(decimal money, decimal share, double pause)
    {
        // Rounds down: .06 of 50 places gives 3, and 1000 then makes stacks of 333. At 0 the loop
        // is skipped, so nothing divides by it.
        int count = (int)(share * ListTransJackPot.Count);
        foreach (var place in ListTransJackPot.Take(count))
        {
            _listChipJackPot.AddRange(AddChip(JackPotPos, place, decimal.Truncate(money / count)));
            yield return Seconds(Speed * pause);
        }
    }
}
