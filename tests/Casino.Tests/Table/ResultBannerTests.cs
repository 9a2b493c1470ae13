/*
 * Tests what result banners and hand captions write into the statistics. GameResultPanel and
 * HandRankItem are called directly, with no hand played, and the counts are then read from the
 * game's reporter or from StatController. The run is created anew for each case.
 */
using Casino.Stats.StatReporter;
using HandPlayer;

namespace Casino.Tests.Table;

public sealed class ResultBannerTests : IDisposable
{
    readonly Run _run = new(new RunSettings { HasSound = false });

    public void Dispose() => _run.Dispose();

    /// <summary>Wins, losses, draws, hands and biggest win after one banner of each kind.</summary>
    [Theory]
    [InlineData(GameType.VELMARO, 1, 1, 1, 3, 360)]
    [InlineData(GameType.LET_IT_RIDE, 1, 1, 0, 2, 360)]
    [InlineData(GameType.HIGH_LOW, 0, 0, 0, 0, 360)]
    [InlineData(GameType.HORSE_RACE, 1, 0, 0, 0, 360)]
    [InlineData(GameType.WAR, 1, 1, 0, 2, 0)]
    [InlineData(GameType.HIGH_CARD_FLUSH, 1, 1, 1, 0, 360)]
    [InlineData(GameType.POKER_WAR, 1, 1, 1, 3, 0)]
    [InlineData(GameType.FOUR_CARD_POKER, 0, 1, 1, 2, 0)]
    [InlineData(GameType.THREE_CARD_RUMMY, 1, 1, 1, 0, 0)]
    [InlineData(GameType.SICBO, 0, 0, 0, 0, 0)]
    public void EachGameLeavesToTheBannerWhatItDoesNotWriteItself(GameType game, int wins, int losses, int draws, int hands, int biggest)
    {
        // One win of 360, one loss and one draw are shown, so a full record reads 1, 1, 1, 3, 360.
        // A zero marks a figure the banner must leave alone; writing it here too would count it
        // twice in games that record it themselves.
        Headless.Run(() =>
        {
            var banner = new GameResultPanel(new Band());
            banner.ShowWin(game, 360, 0);
            banner.ShowLose(game);
            banner.ShowDraw(game);
        });
        var record = Utility.GetStatReporterFromGameType(game);
        Assert.Equal((wins, losses, draws, hands, (decimal)biggest),
            (record.GetWin(), record.GetLose(), record.GetDraw(), record.GetRound(), record.GetBiggestWin()));
    }

    [Fact]
    public void ARoyalFlushCountsOnceAHandAndOnlyForThePlayer()
    {
        var royal = new CardHand { HandRank = 914 };
        Headless.Run(() =>
        {
            var caption = new HandRankItem();
            // Each hand shows the royal flush three times: once for the other side, then twice for
            // the player. Just one may count, so two hands give 2, and BeginHand is what allows
            // the second hand to count again.
            for (int hand = 0; hand < 2; hand++)
            {
                UserController.GetInstance().BeginHand();
                caption.ShowPokerHandRank(royal, GameType.VELMARO, isMyUserRank: false, isThreeCard: false);
                caption.ShowPokerHandRank(royal, GameType.VELMARO, isMyUserRank: true, isThreeCard: false);
                caption.Dissmiss();
                caption.ShowPokerHandRank(royal, GameType.VELMARO, isMyUserRank: true, isThreeCard: false);
            }
        });
        Assert.Equal(2, StatController.PokerLV.GetRoyalFlushCount());
    }
}
