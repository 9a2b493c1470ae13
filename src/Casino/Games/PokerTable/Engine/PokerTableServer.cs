using Casino.Games.PokerTable.Computers;
using static Casino.Games.PokerTable.Engine.Stud5Action;

namespace Casino.Games.PokerTable.Engine;

/// <summary>
/// The rules that the tables with seats share: seating, turns, the money of each action, pots and payout. A hand goes
/// <see cref="HandleNextTurn"/> and <see cref="RequestAction"/> until no turn is left, <see cref="CalculatePotEndRound"/>,
/// <see cref="RequestNextRound"/>, and so on to <see cref="HandleEndGame"/>. Whoever drives it acts for every seat, and may
/// ask <see cref="RequestComAutoAction"/> what a computer player would do.
/// </summary>
public abstract class PokerTableServer : BaseGameServer
{
    /// <summary>The betting rounds count from 0.</summary>
    public const int LAST_ROUND_INDEX = 3;

    const int UsualRefillStake = 20;

    readonly List<Stud5Player> _listPlayer = [];
    Pots _pots = new();
    Phase _phase;
    int _refillStake = UsualRefillStake;

    enum Phase { BetweenHands, Betting, BetsMade, BetsCollected, Decided }

    public IReadOnlyList<Stud5Player> Players => _listPlayer;

    public Stud5Player User => _listPlayer[0];

    /// <summary>The ante, or the small blind; also the least bet.</summary>
    public decimal Stake { get; private set; }

    public int Round { get; private set; }

    public BettingRound Betting { get; private set; } = new([], 0, 0, 0);

    /// <summary>The turn that waits for an action.</summary>
    public Turn? Turn { get; private set; }

    /// <summary>Fewer than two players have chips, so the last cards come without betting.</summary>
    public bool IsRunOut { get; private set; }

    /// <summary>The chips of the finished rounds.</summary>
    public decimal PotMoney => _pots.Total;

    /// <summary>The highest total to which the rules let a bet or raise go.</summary>
    public virtual decimal RaiseCap => decimal.MaxValue;

    /// <summary>What the user can still put in: the wallet may have changed since the hand began.</summary>
    public decimal UserMoneyLeft => Math.Min(User.MoneyLeft, Wallet.BankRoll);

    protected override decimal RefillAmount => 100 * _refillStake + GameSetting.DEFAULT_ADS_MONEY;

    /// <summary>The stakes that the user must hold for a hand to start.</summary>
    protected abstract int ForcedStakes { get; }

    protected abstract int CardsPerPlayer { get; }

    /// <summary>A computer player with fewer stakes than Below is refilled with at least From and fewer than To stakes.</summary>
    protected abstract (int Below, int From, int To) ComputerRefill { get; }

    /// <summary>The pots and the bets of this round.</summary>
    public decimal GetCurrentPotMoney() => PotMoney + _listPlayer.Sum(player => player.RoundTotal);

    public List<Stud5Player> GetListPlayingPlayer() => _listPlayer.FindAll(player => !player.HasFolded);

    /// <summary>A player's best hand of the cards that have been dealt so far.</summary>
    public abstract CardHand GetHand(Stud5Player player);

    /// <summary>Grants the usual chips of an ad, and a hundred times a stake on top.</summary>
    public void RequestGetMoneyAfterWatchAds(int targetStake)
    {
        _refillStake = targetStake;
        RequestGetMoneyAfterWatchAds();
        _refillStake = UsualRefillStake;
    }

    /// <summary>The turn that is open, or the next one; null when the round's bets are made.</summary>
    public Turn? HandleNextTurn()
    {
        if (_phase != Phase.Betting || Turn is not null) return Turn;
        User.MoneyLeft = UserMoneyLeft;
        Turn = Betting.NextTurn();
        if (Turn is null) _phase = Phase.BetsMade;
        return Turn;
    }

    public ActionResponse? RequestCheck(int seatPos) => Act(seatPos, CHECK);

    public ActionResponse? RequestFold(int seatPos) => Act(seatPos, FOLD);

    /// <summary>Reaches exactly the level, half chips included.</summary>
    public ActionResponse? RequestCall(int seatPos) => Act(seatPos, CALL, Betting.CurrentRaise);

    /// <param name="money">Is brought within the table's limits.</param>
    public ActionResponse? RequestBet(int seatPos, decimal money) => Act(seatPos, BET, WithinLimits(money));

    /// <param name="money">The seat's new total of the round; it is brought within the table's limits.</param>
    public ActionResponse? RequestRaise(int seatPos, decimal money) => Act(seatPos, RAISE, WithinLimits(money));

    public ActionResponse? RequestAllIn(int seatPos) => Act(seatPos, ALL_IN, decimal.MaxValue);

    /// <summary>The request for an action that was chosen from a turn's list. One that is not in the list is answered with null.</summary>
    public ActionResponse? RequestAction(int seatPos, Stud5Action action, decimal money = 0) => action switch
    {
        CHECK => RequestCheck(seatPos),
        FOLD => RequestFold(seatPos),
        CALL => RequestCall(seatPos),
        BET => RequestBet(seatPos, money),
        RAISE => RequestRaise(seatPos, money),
        ALL_IN => RequestAllIn(seatPos),
        _ => null,
    };

    /// <summary>What the computer player on turn wants to do. It plays against the first other seat that has not folded.</summary>
    public (Stud5Action Action, decimal Money) RequestComAutoAction()
    {
        var com = _listPlayer[Turn!.Seat];
        var action = CalculateAction(_listPlayer.First(other => other != com && !other.HasFolded), com, Turn.Actions);
        if (action == FOLD && Turn.Actions.Contains(CHECK)) action = CHECK;
        return (action, action is BET or RAISE ? Utility.RoundDecial(CalculateActionMoney(com, action), 0) : 0);
    }

    /// <summary>Moves the round's bets into the pots, and tells who gets back what nobody matched.</summary>
    public Stud5PotPlayer? CalculatePotEndRound()
    {
        if (_phase != Phase.BetsMade) return null;
        _phase = Phase.BetsCollected;
        _pots.Collect(_listPlayer);
        if (_listPlayer.Find(player => player.RoundTotal > 0) is not { } bettor) return null;
        decimal unmatched = bettor.RoundTotal;
        bettor.RoundTotal = 0;
        return Give(bettor, unmatched);
    }

    /// <summary>Goes on to the next cards. False when the hand is decided: the hands still in are ranked then.</summary>
    public bool RequestNextRound()
    {
        if (_phase != Phase.BetsCollected) return false;
        var playing = GetListPlayingPlayer();
        if (Round == LAST_ROUND_INDEX || playing.Count == 1)
        {
            _phase = Phase.Decided;
            if (playing.Count > 1) playing.ForEach(HandleShowDown);
            return false;
        }
        Round++;
        IsRunOut = playing.Count(player => player.CanAct) < 2;
        if (!IsRunOut) OpenRound();
        return true;
    }

    /// <summary>Pays exactly what is in the pots: one entry for each winner and side. The last player in takes all.</summary>
    public IReadOnlyList<Stud5PotPlayer>? HandleEndGame()
    {
        if (_phase != Phase.Decided) return null;
        EndHand();
        var playing = GetListPlayingPlayer();
        return playing is [var last] ? [Give(last, PotMoney)] : [.. _pots.Divide(playing).Select(won => Give(won.Winner, won.Money, won.IsLow))];
    }

    /// <summary>Ends a hand that the user has folded. Nobody is paid.</summary>
    public bool RequestStopGame()
    {
        if (!IsInHand || !User.HasFolded) return false;
        EndHand();
        return true;
    }

    /// <summary>Begins a hand, unless one is running or the user cannot pay what he may be forced to.</summary>
    protected bool OpenHand(long stake)
    {
        if (stake < 1 || !Wallet.CanStake(ForcedStakes * (decimal)stake) || !OpenHand([])) return false;
        (Stake, Round, IsRunOut, _pots) = (stake, 0, false, new Pots());
        GenerateCard(1);
        return true;
    }

    /// <summary>Seats the user with all the wallet's chips and a computer player for each character, deals, and opens the betting.</summary>
    protected void ResetPlayerStartGame(IReadOnlyList<Stud5AiCharacter> characters)
    {
        decimal[] stacks = [.. _listPlayer.Select(player => player.MoneyLeft)];
        _listPlayer.Clear();
        _listPlayer.Add(new Stud5Player(0) { MoneyLeft = Wallet.BankRoll, Cards = Draw(CardsPerPlayer) });
        var (below, from, to) = ComputerRefill;
        foreach (var character in characters)
        {
            decimal stack = stacks.ElementAtOrDefault(_listPlayer.Count);
            if (stack < below * Stake) stack = Stake * Run.Current.Chance.Number(from, to);
            _listPlayer.Add(new Stud5Player(_listPlayer.Count) { MoneyLeft = stack, Cards = Draw(CardsPerPlayer), ComCharacterInfo = character });
        }
        OpenRound();
    }

    /// <summary>The antes go straight into the main pot.</summary>
    protected void TakeAntes()
    {
        foreach (var player in _listPlayer) PutIn(player, Stake);
        _pots.Collect(_listPlayer);
    }

    protected static void PutIn(Stud5Player player, decimal money)
    {
        player.MoneyLeft -= money;
        player.RoundTotal += money;
        if (player.IsUser && money > 0) Wallet.Stake(money);
    }

    protected abstract BettingRound MakeBettingRound();

    /// <summary>Writes down what a player shows.</summary>
    protected virtual void HandleShowDown(Stud5Player player) => player.Hand = GetHand(player);

    protected abstract Stud5Action CalculateAction(Stud5Player opponent, Stud5Player com, IReadOnlyList<Stud5Action> possibleActions);

    /// <summary>The total to which a computer player bets or raises.</summary>
    protected abstract decimal CalculateActionMoney(Stud5Player com, Stud5Action action);

    static Stud5PotPlayer Give(Stud5Player player, decimal money, bool isLow = false)
    {
        player.MoneyLeft += money;
        if (player.IsUser) Wallet.BankRoll += money;
        return new Stud5PotPlayer(player.ID, money, player.MoneyLeft, isLow);
    }

    /// <summary>Ends the open turn. What takes all of a seat's chips, or would take more, is an all-in.</summary>
    /// <param name="total">The total of the round that the seat wants to reach; null for a check or fold.</param>
    ActionResponse? Act(int seatPos, Stud5Action action, decimal? total = null)
    {
        if (Turn?.Seat != seatPos || !Turn.Actions.Contains(action)) return null;
        Turn = null;
        User.MoneyLeft = UserMoneyLeft;
        var player = _listPlayer[seatPos];
        decimal paid = Math.Min(total - player.RoundTotal ?? 0, player.MoneyLeft);
        PutIn(player, paid);
        if (total is not null && player.MoneyLeft == 0) action = ALL_IN;
        Betting.Record(player, action);
        return new ActionResponse(seatPos, action, total is null ? 0 : player.RoundTotal, paid);
    }

    decimal WithinLimits(decimal money) => Math.Max(Betting.MinRaise, Math.Min(money, RaiseCap));

    void OpenRound()
    {
        foreach (var player in GetListPlayingPlayer()) player.LastAction = NONE;
        Betting = MakeBettingRound();
        _phase = Phase.Betting;
    }

    void EndHand()
    {
        (_phase, Turn) = (Phase.BetweenHands, null);
        CloseHand();
    }
}
