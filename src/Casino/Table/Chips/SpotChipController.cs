using static Platform.Time.Wait;

using Avalonia;

namespace Casino.Table.Chips;

/// <summary>Knows which chips belong to which bet spot: the stacks of the bet, and the wins laid out for it.</summary>
public sealed class SpotChipController(PieceLayer layer) : BaseChipController(layer)
{
    const double BetweenStacks = .15;

    readonly Dictionary<BetSpot, Bet> _bets = [];

    /// <summary>Where won side bets and jackpots are laid out.</summary>
    public WinPlaces WinPlaces { get; set; } = WinPlaces.Flagship;

    /// <summary>How many of a spot's stacks are in use.</summary>
    public int StacksOn(BetSpot spot) => On(spot).Stacks.Count;

    /// <summary>How many chips belong to a spot, those on their way to it included.</summary>
    public int CountOn(BetSpot spot) => On(spot).Stacks.Values.Sum(pile => pile.Chips.Count) + On(spot).Wins.Count;

    /// <summary>More chips for one of a spot's stacks, from the player or from another place.</summary>
    public void AddChipToBet(BetSpot spot, decimal money, int stack = 0, Place? from = null, double delay = 0)
    {
        var stacks = On(spot).Stacks;
        if (!stacks.TryGetValue(stack, out var pile)) stacks[stack] = pile = new Pile();
        pile.Amount += money;
        AddChipThenUpdateChipAtPos(pile.Chips, from ?? StartPos, spot.Stacks[stack], money, pile.Amount, delay);
    }

    /// <summary>The house stakes for the player: its token lies on the spot's next free stack.</summary>
    public void AddToken(BetSpot spot, string picture)
    {
        int stack = StacksOn(spot);
        var pile = On(spot).Stacks[stack] = new Pile { Token = picture, Chips = { Pool.GetToken(picture, spot.ChipWidth) } };
        AnimMoveChip(pile.Chips, DealerPos, spot.Stacks[stack]);
    }

    /// <summary>The house takes its tokens back; their stacks are still paid.</summary>
    /// <returns>Whether there were any.</returns>
    public bool ReturnTokens(BetSpot spot)
    {
        Pile[] tokens = [.. On(spot).Stacks.Values.Where(pile => pile.Token is not null)];
        foreach (var pile in tokens) MoveListChipToDealer(pile.Chips);
        return tokens.Length > 0;
    }

    /// <summary>A bet's chips go back to the player as they lie.</summary>
    public void ClearBet(BetSpot spot)
    {
        var chips = TakeChips([spot]);
        AnimMoveChip(chips, null, StartPos, () => ChipPool.Hide(chips));
    }

    /// <summary>The spot has moved: the stacks of its bet follow.</summary>
    /// <param name="seconds">How long they glide; with 0 they are there at once.</param>
    public void Follow(BetSpot spot, double seconds = 0)
    {
        foreach (var (stack, pile) in On(spot).Stacks)
        {
            Point? from = seconds > 0 && pile.Chips is [var lowest, ..] ? new Point(lowest.Pose.X, lowest.Pose.Y) : null;
            ChipPool.Hide(pile.Chips);
            pile.Chips.Clear();
            pile.Chips.AddRange(pile.Token is { } token ? [Pool.GetToken(token, spot.ChipWidth)] : Pool.GetListChipFromMoney(pile.Amount, spot.ChipWidth));
            Slide(pile.Chips, from, spot.Stacks[stack], seconds);
        }
    }

    /// <summary>Each stack of a bet gets its share of the win beside it: by its amount, or equal shares where one is a token.</summary>
    public IEnumerable<Wait> AddChipWin(BetSpot spot, decimal winMoney, double between)
    {
        (int Index, decimal Amount)[] stacks = [.. On(spot).Stacks.Select(stack => (stack.Key, stack.Value.Amount)).DefaultIfEmpty()];
        decimal total = stacks.Sum(stack => stack.Amount);
        bool isEven = stacks.Any(stack => stack.Amount == 0);
        return AddStacks(spot, stacks.Select(stack => (spot.Stacks[stack.Index], isEven ? winMoney / stacks.Length : Math.Round(winMoney * (stack.Amount / total), 2))), between);
    }

    /// <summary>A win of so many times the stake is as many stacks of the stake, as far as there are free places.</summary>
    /// <param name="places">The table's win places, if null.</param>
    public IEnumerable<Wait> AddChipWinSidebet(BetSpot spot, decimal winMoney, decimal betMoney, WinPlaces? places = null)
    {
        Place[] free = [.. (places ?? WinPlaces).Except(_bets.Values.SelectMany(bet => bet.Places))];
        if (betMoney <= 0 || winMoney < betMoney || free.Length == 0) return winMoney > 0 ? AddChipWin(spot, winMoney, BetweenStacks) : [];
        int count = (int)Math.Min(winMoney / betMoney, free.Length);
        On(spot).Places.AddRange(free[..count]);
        return AddStacks(spot, free[..count].Select(place => (place, winMoney / count)), BetweenStacks);
    }

    /// <summary>Chips that the table has laid itself leave with a spot's own.</summary>
    public void Join(BetSpot spot, IEnumerable<ChipItem> chips) => On(spot).Wins.AddRange(chips);

    /// <inheritdoc cref="BaseChipController.MoveListChipToUser"/>
    public double MoveToUser(IReadOnlyList<BetSpot> spots, bool isWinChip, double time = 1) => MoveListChipToUser(TakeChips(spots), isWinChip, time);

    public void MoveToDealer(IReadOnlyList<BetSpot> spots) => MoveListChipToDealer(TakeChips(spots));

    /// <summary>The chips of some spots, which know them no longer.</summary>
    public List<ChipItem> TakeChips(IReadOnlyList<BetSpot> spots)
    {
        List<ChipItem> chips = [];
        foreach (var spot in spots)
            if (_bets.Remove(spot, out var bet)) chips.AddRange([.. bet.Stacks.Values.SelectMany(pile => pile.Chips), .. bet.Wins]);
        return chips;
    }

    /// <summary>Stops when the bet is collected meanwhile: later stacks would lie there for good.</summary>
    IEnumerable<Wait> AddStacks(BetSpot spot, IEnumerable<(Place Place, decimal Money)> stacks, double between)
    {
        var bet = On(spot);
        foreach (var (place, money) in stacks.TakeWhile(_ => _bets.GetValueOrDefault(spot) == bet))
        {
            bet.Wins.AddRange(AddChipWin(money, place));
            yield return Seconds(Speed * between);
        }
    }

    Bet On(BetSpot spot) => _bets.TryGetValue(spot, out var bet) ? bet : _bets[spot] = new Bet();

    sealed class Pile
    {
        public decimal Amount { get; set; }

        /// <summary>The picture of what lies here in place of chips.</summary>
        public string? Token { get; init; }

        public List<ChipItem> Chips { get; } = [];
    }

    sealed class Bet
    {
        public SortedDictionary<int, Pile> Stacks { get; } = [];

        public List<ChipItem> Wins { get; } = [];

        /// <summary>The win places that its wins have taken.</summary>
        public List<Place> Places { get; } = [];
    }
}
