/*
 * Plays the small higher-card table through its buttons, from placing chips to the settled
 * bankroll. Play starts a seeded run, queues the cards, opens HighestCardScene and then hands the
 * player to the test's steps. The tests read the shared wallet and the scene on screen, and count
 * from a starting bankroll of 2345.
 */
using Casino.Tests.Cards;
using Casino.Tests.Table.SmallTable;
using HandPlayer;

namespace Casino.Tests.Table;

/// <summary>A table needs its rules and its spots; all else stands ready.</summary>
public class SmallTableTests
{
    static UserController Wallet => UserController.GetInstance();

    static BaseGameScene Table => BaseGameScene.Instance!;

    static void Play(string cards, Action<Player> steps) => Headless.Run(() =>
    {
        using var player = new Player(new RunSettings { Seed = 1, HasSound = false, HasPrompts = false });
        player.Run.Chance.NextCards(Deal.Cards(cards));
        player.Open("SmallTable", () => new HighestCardScene());
        steps(player);
        // A fault in the money accounts fails the test even when the steps themselves saw nothing
        // wrong.
        Assert.Null(BaseGameScene.Instance?.Money.Fault);
    });

    [Fact]
    public void AFewLinesMakeATable() => Play("Kh 2s  2s Kh", player =>
    {
        player.Tap("chip-25");
        player.Tap("Deal");
        player.Tap("Rebet");
        // The king beats the 2, so 25 is won on 2345. In the second hand the 2 comes first and
        // loses 25, which brings back 2345.
        Assert.Equal(2370, Wallet.BankRoll);
        player.Wait(5);
        Assert.Equal((2345, false), (Wallet.BankRoll, Table.IsGamePlaying));
    });

    [Fact]
    public void AVariantKeepsTheMainBetOrWaitsForTheEndOfTheHand() => Play("Kh 2s", player =>
    {
        player.Tap("chip-25");
        Table.Settings.OnClickOKChangeGameVariant(1);
        // The blind matches the ante, so 25 becomes 50 on the table.
        Assert.Equal((1, 50), (Table.Settings.GameVariant, Table.Money.OnTable()));
        player.Tap("Clear");
        player.Tap("chip-100");
        player.Tap("Deal");
        Table.Settings.OnClickOKChangeGameVariant(0);
        Assert.True(player.WaitUntil(() => player.Screen.Shows("Your change will take effect on next hand")));
        Assert.Equal(1, Table.Settings.GameVariant);
        player.Wait(5);
        // Ante and blind of 100 win 100 apiece and the fee takes a tenth of the ante. The switch
        // to variant 0, asked for during the hand, has now happened.
        Assert.Equal((0, 2345 + 200 - 10), (Table.Settings.GameVariant, Wallet.BankRoll));

        // There are two variants here, so a stored 5 is out of range and reads as 0.
        MyPlayerDataSaver.SetInt(Table.Settings.Variants!.Key(), 5); // a game with more variants shares the key
        Assert.Equal(0, Table.Settings.Variants.PlayedAt("SmallTable"));
    });

    [Fact]
    public void NamesGoWithTheCardsAndTheNextDealWaitsForThem() => Play("", player =>
    {
        var (cards, name) = (Table.Furniture.Cards, new HandRankItem());
        Table.Furniture.Texts.Add(name);
        player.Tap("chip-25");
        name.ShowCustom("Flush");
        for (int id = 0; id < 14; id++) cards.GetCard(id);
        // The sweep hides the name at once but takes time itself. The next hand may begin
        // meanwhile, yet its cards must not reach the table before the sweep has ended.
        var sweep = cards.AnimMoveAllCardToPot();
        Assert.False(name.IsVisible);
        player.Tap("Deal");
        Assert.True(Table.IsGamePlaying && sweep.IsRunning);
        Assert.True(player.WaitUntil(() => cards.CardsOnTable.Count > 0));
        Assert.False(sweep.IsRunning);
    });

    [Fact]
    public void AMainBetThatTheNewVariantMakesTooDearGoesBackAndSpendsNoRefill() => Play("", player =>
    {
        player.Tap("chip-1000");
        player.Tap("chip-1000");
        Table.Settings.OnClickOKChangeGameVariant(1);
        // An ante of 2000 would need a blind of 2000 too, more than 2345 can cover. An unchanged
        // 2345 also shows that no refill came in.
        Assert.Equal((0, 2345), (Table.Money.OnTable(), Wallet.BankRoll));
    });

    [Fact]
    public void NoHandIsDealtWithoutItsReserve() => Play("", player =>
    {
        Table.Settings.OnClickOKChangeGameVariant(1);
        // Without refills the shortage can't be filled: 2000 on the table, a fee of 100 and a
        // reserve of 1000 make 3100, against 2345.
        Wallet.TimeRefillMoney = 0;
        player.Tap("chip-1000");
        player.Tap("Deal");
        Assert.NotNull(DialogManager.GetInstance().Top);
        Assert.Equal((0, 2000), (Table.SessionRoundCount, Table.Money.OnTable()));
    });
}
