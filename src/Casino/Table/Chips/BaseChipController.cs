namespace Casino.Table.Chips;

/// <summary>
/// Shows a table's bets and wins as stacks of chips; how much they are worth is known elsewhere. Chips come from a
/// pool: one is free exactly when it is hidden, so a list never keeps a chip that has left the table. A table with
/// nothing but plain spots takes it as it is.
/// </summary>
public partial class BaseChipController : BaseUiController
{
    const int MaxChipPerPos = 6;

    /// <summary>Seconds of one chip's move at normal speed.</summary>
    protected const double TimeChipMove = .3;

    static readonly long[] _listBetAmountCompletePack =
    [
        1, 5, 10, 25, 100, 1_000, 50_000, 1_000_000, 50_000_000, 1_000_000_000, 50_000_000_000, 1_000_000_000_000, 1_000_000_000_000_000,
    ];

    readonly List<ChipItem> _listChip = [];
    double _lastTimePlayChipMove, _lastTimePlayCashSound;
    int _lowest;

    /// <summary>Where the chips are drawn; the scene gives it.</summary>
    public PieceLayer Layer { get; set; } = null!;

    /// <summary>The player's chips: bets start here, wins and returned bets end here.</summary>
    public Place StartPos { get; } = new() { X = 960, Y = 1027, Edge = FrameEdge.Foot };

    /// <summary>The dealer's chips, out of sight: wins start here, lost bets end here.</summary>
    public Place DealerPos { get; } = new() { X = 960, Y = -60, Edge = FrameEdge.Top };

    /// <summary>The jackpot's panel: its bets end here, its chips start here.</summary>
    public Place JackPotPos { get; } = new() { X = 182, Y = 130, Edge = FrameEdge.Left | FrameEdge.Top };

    /// <summary>Where won side bets and jackpots are laid out.</summary>
    public IReadOnlyList<Place> ListTransJackPot { get; } = ChipWinPlaces.All();

    /// <summary>The values of all chips, the smallest first.</summary>
    public static IReadOnlyList<long> GetListBetAmount() => _listBetAmountCompletePack;

    /// <summary>An amount as chips, the largest first. What a stack cannot hold is not drawn.</summary>
    public static IEnumerable<long> Split(decimal money)
    {
        decimal rest = Utility.RoundDecial(money, 0);
        for (int i = 0; i < MaxChipPerPos && rest >= 1; i++)
        {
            long value = _listBetAmountCompletePack.Last(chip => chip <= rest);
            rest -= value;
            yield return value;
        }
    }

    /// <summary>The hand is over: nothing lies on any spot.</summary>
    public void ResetBet()
    {
        foreach (var chips in _bets.Values) chips.Clear();
    }

    /// <summary>Takes all chips off the table at once.</summary>
    public void Reset()
    {
        Hide(_listChip);
        ResetBet();
    }

    /// <summary>Takes the stack of an amount from the pool; it lies behind all others, as soon as it is sent somewhere.</summary>
    protected List<ChipItem> GetListChipFromMoney(decimal money)
    {
        long[] values = [.. Split(money)];
        _lowest -= values.Length;
        var chips = new List<ChipItem>();
        foreach (long value in values)
        {
            var chip = GetChip();
            chip.UpdateChip(value, values.Length - 1 - chips.Count, chips.Count == 0);
            chip.ZIndex = _lowest + chips.Count;
            chips.Add(chip);
        }
        return chips;
    }

    protected static void Hide(IEnumerable<ChipItem> chips)
    {
        foreach (var chip in chips) chip.IsVisible = false;
    }

    /// <summary>Many chips leave at once: some of them are silent.</summary>
    protected void PlayChipMoveSound()
    {
        if (!IsDue(ref _lastTimePlayChipMove, .2, .4)) return;
        SoundManager.PlayChipMove();
    }

    protected void PlayCashSound()
    {
        if (!IsDue(ref _lastTimePlayCashSound, .07, .3)) return;
        SoundManager.PlayCashSound();
    }

    static bool IsDue(ref double last, double gap, double chance)
    {
        double now = Run.Current.Clock.RealTime;
        if (now - last <= gap - chance * Run.Current.Decoration.Fraction()) return false;
        last = now;
        return true;
    }

    ChipItem GetChip()
    {
        var chip = _listChip.Find(c => !c.IsVisible);
        if (chip is null)
        {
            chip = new ChipItem();
            _listChip.Add(chip);
            Layer.Children.Add(chip);
        }
        chip.Park();
        return chip;
    }
}
