/*
 * Holds the tests that every table with seats must pass, and the script player that the derived
 * classes use for their own. Seat starts a hand with known stacks and cards, Play acts for the
 * seats in the written order, and AssertEndsWith plays the rest and compares the chips. Each round
 * has the same order of calls: HandleNextTurn and RequestAction until no turn is left, then
 * CalculatePotEndRound, then RequestNextRound. When that returns false, HandleEndGame pays.
 */
using System.Globalization;
using Casino.Games.PokerTable.Engine;

namespace Casino.Tests.Games;

/// <summary>Plays a table with seats without a scene. A script gives the actions of all seats: "0 raise 60, 1 call".</summary>
public abstract class PokerTableTests : ServerTests
{
    protected const int Stake = 10;

    protected abstract PokerTableServer Server { get; }

    protected virtual int MostSeats => 7;

    [Fact]
    public void AThousandHandsEndAndKeepTheChips()
    {
        // The fixed seed repeats the same stacks and choices of the user in each run.
        var chance = new RandomSource(7);
        for (int hand = 0; hand < 1000; hand++)
        {
            // Even hands start with a small wallet, odd ones with up to about 3000, in steps of
            // half a chip. The lower end is two stakes.
            Wallet.BankRoll = 2 * Stake + chance.Number(0, hand % 2 == 0 ? 200 : 6000) / 2m;
            Assert.True(Start(chance.Number(2, MostSeats + 1), hand));
            // Short stacks force all-ins and side pots. They replace what the server dealt out, so
            // the chips can be counted only after this.
            foreach (var com in Server.Players.Skip(1).Where(_ => chance.Fraction() < .3)) com.MoneyLeft = chance.Number(1, 300) / 2m;
            decimal chips = ChipsAtTable();
            do
            {
                for (int turns = 0; Server.HandleNextTurn() is { } turn; turns++)
                {
                    Assert.True(turns < 1000, "The round does not end.");
                    // The user's amounts may be negative or more than the stack, and the action
                    // must still be accepted. The checks on the chips then show that nothing was
                    // made or lost.
                    var (action, money) = turn.Seat > 0 ? Server.RequestComAutoAction() : (turn.Actions[chance.Number(0, turn.Actions.Count)], chance.Number(-50, 400));
                    Assert.NotNull(Server.RequestAction(turn.Seat, action, money));
                }
                Server.CalculatePotEndRound();
                Assert.Equal(chips, ChipsAtTable());
            }
            while (Server.RequestNextRound());

            var wins = Server.HandleEndGame()!;
            Assert.Equal((Server.PotMoney, chips), (wins.Sum(win => win.Stack), Server.Players.Sum(player => player.MoneyLeft)));
            Assert.DoesNotContain(wins, win => Server.Players[win.ID].HasFolded || win.Stack <= 0);
            Assert.DoesNotContain(Server.Players, player => player.MoneyLeft < 0);
            Assert.Equal(Server.User.MoneyLeft, Wallet.BankRoll);
        }

        decimal ChipsAtTable() => Server.GetCurrentPotMoney() + Server.Players.Sum(player => player.MoneyLeft);
    }

    [Fact]
    public void NothingHappensOutOfTurnOrWithoutChips()
    {
        Wallet.BankRoll = Stake - .5m;
        Assert.False(Start(3));
        Seat("500 500 500");
        decimal before = Wallet.BankRoll;
        var turn = Server.HandleNextTurn()!;
        Assert.False(Start(3));
        Assert.Null(Server.RequestAction(turn.Seat + 1, Stud5Action.FOLD));
        // A blind is posted by the server and is no action that a turn offers.
        Assert.Null(Server.RequestAction(turn.Seat, Stud5Action.BIG_BLIND));
        Assert.Null(Server.CalculatePotEndRound());
        Assert.False(Server.RequestNextRound());
        Assert.False(Server.RequestStopGame());
        Assert.Null(Server.HandleEndGame());
        // Asking for the turn again returns the same one; it moves on only by an action.
        Assert.Equal((before, turn), (Wallet.BankRoll, Server.HandleNextTurn()));
    }

    /// <param name="options">Chooses among the table's options; 0 gives the plainest.</param>
    protected abstract bool Start(int playerCount, int options = 0);

    /// <summary>Starts a hand with the stacks that the seats have before any forced bet. The first dealer is seat 0.</summary>
    protected void Seat(string stacks, string cards = "", int options = 0)
    {
        decimal[] chips = Amounts(stacks);
        Wallet.BankRoll = chips[0];
        NextCards(cards.Replace("|", ""));
        // Fixes the random choice of the dealer, so that seat 0 has the button.
        if (Server is HoldemServer) Run.Current.Chance.NextNumbers([0]);
        Assert.True(Start(chips.Length, options));
        // Forced bets are already paid here, so they are taken off the written stack: a small
        // blind written as 500 keeps 490. The user needs no correction, since his bet came out of
        // the wallet set above.
        foreach (var com in Server.Players.Skip(1)) com.MoneyLeft = chips[com.ID] - (Server is HoldemServer ? com.RoundTotal : Stake);
    }

    /// <summary>Plays the script, and tells who is on turn then with which actions: "2: FOLD CALL", or "over".</summary>
    protected string Play(string script)
    {
        foreach (string[] step in script.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(step => step.Trim().Split(' ')))
        {
            // The seat is compared before the action, so a script that names the wrong seat fails
            // here.
            Assert.Equal(step[0], $"{NextTurn()?.Seat}");
            Assert.NotNull(Server.RequestAction(Server.Turn!.Seat, Enum.Parse<Stud5Action>(step[1], ignoreCase: true), step is [_, _, var money] ? Amounts(money)[0] : 0));
        }
        return NextTurn() is { } turn ? $"{turn.Seat}: {string.Join(' ', turn.Actions)}" : "over";
    }

    /// <summary>Plays the script, checks the hand to its end, and compares what the seats have then.</summary>
    protected void AssertEndsWith(string script, string stacks)
    {
        // After the script the seats can only check. One that still has a bet to answer makes the
        // helper fail, so a script must answer every bet.
        Play(script);
        while (NextTurn() is { } turn) Assert.NotNull(Server.RequestAction(turn.Seat, Stud5Action.CHECK));
        Assert.NotNull(Server.HandleEndGame());
        Assert.Null(Server.HandleEndGame());
        Assert.Equal(Amounts(stacks), Server.Players.Select(player => player.MoneyLeft));
        Assert.Equal(Server.User.MoneyLeft, Wallet.BankRoll);
    }

    static decimal[] Amounts(string text) => [.. text.Split(' ').Select(amount => decimal.Parse(amount, CultureInfo.InvariantCulture))];

    /// <summary>
    /// Closes rounds in which nobody can act, as after an all-in, until a seat must decide or no
    /// round is left. Play ends with this call and AssertEndsWith begins with it again, so
    /// repeating it must change nothing.
    /// </summary>
    Turn? NextTurn()
    {
        while (Server.HandleNextTurn() is null)
        {
            Server.CalculatePotEndRound();
            if (!Server.RequestNextRound()) return null;
        }
        return Server.Turn;
    }
}
