using Casino.Tests.Cards;

namespace Casino.Tests.Games;

/// <summary>A test of a table's rules: a fresh program without a window, whose chance is the same in every run.</summary>
public abstract class ServerTests : IDisposable
{
    readonly Run _run = new(new RunSettings { Seed = 1 });

    protected static UserController Wallet => UserController.GetInstance();

    public void Dispose()
    {
        _run.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The next cards drawn: "Ks Td 2c".</summary>
    protected static void NextCards(string cards) => Run.Current.Chance.NextCards(Deal.Cards(cards));

    /// <summary>The next cards go to player and dealer in turn; what the dealer has more comes after them.</summary>
    protected static void NextCardsInTurn(string user, string dealer)
    {
        List<int> mine = Deal.Cards(user), theirs = Deal.Cards(dealer);
        Run.Current.Chance.NextCards([.. mine.Zip(theirs).SelectMany(round => new[] { round.First, round.Second }), .. theirs.Skip(mine.Count)]);
    }
}
