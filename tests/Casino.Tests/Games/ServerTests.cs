using Casino.Tests.Cards;

namespace Casino.Tests.Games;

/// <summary>A test of a table's rules: a fresh program without a window, whose chance is the same in every run.</summary>
public abstract class ServerTests : IDisposable
{
    readonly Run _run = new(new RunSettings { Seed = 1 });

    protected static UserController Wallet => UserController.GetInstance();

    public virtual void Dispose()
    {
        _run.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The next cards drawn: "Ks Td 2c".</summary>
    protected static void NextCards(string cards) => Run.Current.Chance.NextCards(Deal.Cards(cards));
}
