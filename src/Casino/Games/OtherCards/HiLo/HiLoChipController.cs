using Avalonia;
using Avalonia.LogicalTree;
using static Platform.Time.Wait;

namespace Casino.Games.OtherCards.HiLo;

/// <summary>The winnings of a hand as piles of chips: the dealer counts out each gain, and it joins the player's pile.</summary>
public sealed class HiLoChipController : BaseUiController
{
    const int ChipsPerStack = 6, MostAtOnce = 5, ValuesInSmallestSet = 5;
    const double TimeShowPile = 1, TimeMovePile = .5, BetweenSounds = .1;

    List<ChipItem> _listChipUserWin = [];
    double _lastSound = double.NegativeInfinity;

    /// <summary>The chips of this table. A pile does without the larger ones as long as it fits.</summary>
    public static IReadOnlyList<long> Values { get; } = [1, 5, 10, 25, 100, 1_000, 1_000_000, 1_000_000_000, 1_000_000_000_000];

    /// <summary>Where the stacks of the player's pile stand.</summary>
    public Points UserPlaces { get; set; } = [];

    /// <summary>Where those of the dealer's pile stand.</summary>
    public Points DealerPlaces { get; set; } = [];

    Furniture Furniture => this.FindLogicalAncestorOfType<Furniture>()!;

    /// <summary>An amount as the chips of so many stacks, the largest first.</summary>
    public static IEnumerable<long> GetListHiLoChipFromMoney(decimal money, int stacks)
    {
        int limit = stacks * ChipsPerStack, values = ValuesInSmallestSet;
        while (values < Values.Count && Values[values - 1] * limit < money) values++;
        return ChipPool.Split(money, [.. Values.Take(values)], limit);
    }

    /// <param name="winMoney">The gain of one call.</param>
    /// <param name="newWinMoneyOfUser">All that the hand has won so far.</param>
    public IEnumerable<Wait> AnimAddChipWin(decimal winMoney, decimal newWinMoneyOfUser)
    {
        var paid = GetChipInListTrans(DealerPlaces, winMoney);
        yield return Play(Reveal(paid));
        foreach (var (chip, at) in paid) chip.Fly(null, at + (UserPlaces[0] - DealerPlaces[0]), Speed * TimeMovePile);
        yield return Seconds(Speed * TimeMovePile);
        ChipPool.Hide([.. paid.Select(entry => entry.Chip), .. _listChipUserWin]);
        var won = GetChipInListTrans(UserPlaces, newWinMoneyOfUser);
        _listChipUserWin = [.. won.Select(entry => entry.Chip)];
        yield return Play(Reveal(won));
    }

    /// <summary>The player's pile will leave with the chips of the bet, to whomever they go.</summary>
    public void JoinTo(BetSpot bet)
    {
        Furniture.Chips.Join(bet, _listChipUserWin);
        _listChipUserWin = [];
    }

    /// <summary>A pile that is not in sight yet, its largest chip first. The smallest ones make the first stack.</summary>
    List<(ChipItem Chip, Point At)> GetChipInListTrans(Points places, decimal money) =>
    [
        .. from stack in GetListHiLoChipFromMoney(money, places.Count).Reverse().Chunk(ChipsPerStack).Zip(places).Reverse()
           from chip in Furniture.Chips.Pool.GetStack([.. Enumerable.Reverse(stack.First)], ChipItem.UsualWidth).Index()
           select (chip.Item, stack.Second + chip.Item.Above(chip.Index, stack.First.Length)),
    ];

    IEnumerable<Wait> Reveal(List<(ChipItem Chip, Point At)> pile)
    {
        foreach (var (chip, at) in pile)
        {
            chip.LieAt(at);
            if (Timeline.Now - _lastSound >= BetweenSounds)
            {
                _lastSound = Timeline.Now;
                SoundManager.PlayChipMove();
            }
            if (pile.Count > MostAtOnce) yield return Seconds(Speed * TimeShowPile / pile.Count);
        }
    }
}
