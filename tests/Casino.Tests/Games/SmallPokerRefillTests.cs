/*
 * Checks that watching an ad brings a fixed sum plus a number of main bets that depends on the
 * game. Check runs the same two refills on each server, one before and one after a deal for 10.
 * For three main bets these are 3109 + 132 and 3109 + 30.
 */
using Casino.Games.SmallPoker.BonusSix;
using Casino.Games.SmallPoker.Boston5;
using Casino.Games.SmallPoker.CrissCross;
using Casino.Games.SmallPoker.ThreeCardRummy;

namespace Casino.Tests.Games;

public sealed class SmallPokerRefillTests : ServerTests
{
    [Fact]
    public void AnAdAlsoBringsSomeMainBets()
    {
        Check(new CrissCrossPokerServer(), server => server.RequestStartGame(10, new(0, [])), mainBets: 3);
        Check(new BonusSixServer(), server => server.RequestStartGame(10, false), mainBets: 2);
        Check(new Boston5Server(), server => server.RequestStartGame(10, false), mainBets: 2);
        Check(new ThreeCardRummyServer(), server => server.RequestStartGame(10, 0, 0, new(0, [])), mainBets: 1);
    }

    static void Check<T>(T server, Action<T> dealForTen, int mainBets) where T : BaseGameServer
    {
        Assert.Equal(3109 + mainBets * 44, Refill());
        dealForTen(server);
        Assert.Equal(3109 + mainBets * 10, Refill());

        decimal Refill()
        {
            // Measuring the difference keeps the ante and the earlier servers' refills out of the
            // result, as the wallet is shared.
            decimal before = Wallet.BankRoll;
            server.RequestGetMoneyAfterWatchAds();
            return Wallet.BankRoll - before;
        }
    }
}
