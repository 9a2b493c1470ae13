using Casino.Games.BlackjackFamily.MultiHand;
using Casino.Games.BlackjackFamily.Spanish21;

namespace Casino.Tests.Games;

/// <summary>What the tests of the games with up to four hands share.</summary>
public abstract class MultiHandServerTests : ServerTests
{
    protected abstract BaseMultiHandServer Server { get; }

    /// <summary>Hit, stand, double, split (p), surrender (r), insurance, continue. False when the server refuses.</summary>
    protected bool Do(char move) => move switch
    {
        'h' => Server.RequestHit() is not null,
        's' => Server.RequestStand(),
        'd' => Server.RequestDouble() is not null,
        'p' => Server.RequestSplit() is not null,
        'r' => ((Spanish21Server)Server).RequestSurrender() is not null,
        _ => Server.RequestInsurranceBet(move == 'i') is not null,
    };

    /// <summary>Plays a hand to its end, and tells what it has won. A move in capitals must be refused.</summary>
    protected decimal Play(string cards, string moves, Func<object?> deal, Func<object?> end)
    {
        decimal before = Wallet.BankRoll;
        NextCards(cards);
        Assert.NotNull(deal());
        foreach (char move in moves)
        {
            Assert.Null(deal());
            Assert.True(Do(char.ToLowerInvariant(move)) == char.IsLower(move), $"'{move}' of {moves}");
        }
        Assert.NotNull(end());
        Assert.Null(end());
        Assert.DoesNotContain("hsdpi", Do);
        return Wallet.BankRoll - before;
    }
}
