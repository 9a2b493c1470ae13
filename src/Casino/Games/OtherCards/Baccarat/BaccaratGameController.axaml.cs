/*
 * Runs a Baccarat hand from the wager to the settled chips. The server draws both hands in full
 * when Deal is clicked, and the table then only reveals them from a queue, one card at a time. A
 * counter decides how many cards come before the player must tap Draw. Once the queue is empty the
 * server settles the bets, the result is shown, and the table opens again for the next wager.
 */
using Avalonia;
using static Platform.Time.Wait;

namespace Casino.Games.OtherCards.Baccarat;

/// <summary>
/// The Baccarat table. In the edition of this game alone its pauses do not follow the speed, and less of a hand is
/// recorded.
/// </summary>
[TableScene(SceneName.Baccarat)]
public sealed partial class BaccaratGameController : BaseGameScene
{
    const GameType Game = GameType.BACCARAT;
    const int TapEveryCard = 0, TapThirdCards = 1, TapNever = 2;

    readonly bool _isInCollection = Utility.IsAllInOneApp();

    /// <summary>The cards still to be shown, each with the points that its hand has then.</summary>
    readonly Queue<(bool IsPlayerCard, int ID, int Point)> _comingCards = [];

    /// <summary>So many more cards come before the table waits for a tap.</summary>
    int _drawCommandCount;

    public BaccaratGameController()
    {
        InitializeComponent();
        Server = new BaccaratServer(keepsLastCards: _isInCollection);
        int stored = MyPlayerDataSaver.GetInt(PlayerPrefKey.BaccaratDrawOption, TapThirdCards);
        // A stored value other than the two named ones falls back to a tap for every card.
        DrawOption.SelectedIndex = stored is TapThirdCards or TapNever ? stored : TapEveryCard;
        // Subscribed only after the stored choice is set, so restoring it neither plays the tap
        // sound nor saves it again.
        DrawOption.SelectionChanged += (_, _) => OnClickChangeDrawOption(DrawOption.SelectedIndex);
    }

    protected override BaccaratServer Server { get; }

    protected override void OpenTable()
    {
        // The controls come in only when the selector goes from closed to open; a bankroll change
        // while it is already open does not replay them.
        bool wasOpen = WagerSelector.IsOpen;
        if (WagerSelector.Open() && !wasOpen) Play(AnimShowControls());
    }

    protected override void OnChangeBankroll()
    {
        if (!IsGamePlaying) OpenTable();
    }

    protected override void OnRefill() => WagerSelector.Reset();

    static void OnClickChangeDrawOption(int drawOption)
    {
        SoundManager.PlayButtonTapSound();
        MyPlayerDataSaver.SetInt(PlayerPrefKey.BaccaratDrawOption, drawOption);
    }

    IEnumerable<Wait> AnimShowControls()
    {
        var deal = new TableAction("Deal", OnClickDeal, IsGold: true) { Cell = new Rect(1148, 809, 150, 62) };
        yield return Seconds(.2);
        // Deal is shown disabled until the tie bet and the draw option have appeared.
        Buttons.ShowBetting([deal with { IsEnabled = false }]);
        yield return Seconds(.1);
        TieBet.IsVisible = true;
        yield return Seconds(.1);
        DrawOptionBox.IsVisible = true;
        yield return Seconds(.1);
        Buttons.ShowBetting([deal]);
    }

    void OnClickDeal()
    {
        decimal wager = WagerSelector.GetCurrentWagerAmount();
        bool isTieBet = TieBet.IsChecked == true;
        // The server returns null for a wager that is not positive or that it cannot open a hand
        // with; the click then starts nothing.
        if (Server.RequestStartGame(wager, isTieBet) is { } deal) Play(AnimStartGame(deal, wager, isTieBet));
    }

    void OnClickDraw()
    {
        // The count is 0 while the table waits, so one tap releases one card.
        _drawCommandCount++;
        Answer(AnimDealCards());
    }

    IEnumerable<Wait> AnimStartGame(BaccaratDeal deal, decimal wager, bool isTieBet)
    {
        BeginHand();
        WagerSelector.Close();
        DrawOption.IsDropDownOpen = DrawOptionBox.IsVisible = TieBet.IsVisible = false;
        Croupier.Stake(Player, wager);
        if (isTieBet) Croupier.Stake(Tie, wager);
        // Queues the cards in turn, Player before Banker, and skips a third card that a hand
        // lacks. The points cover only the cards shown so far: 7, then 8, then 4 give 7, 5 and 9.
        for (int count = 1; count <= 3; count++)
            foreach (var (isPlayerCard, cards) in new[] { (true, deal.UserCards), (false, deal.BankerCards) })
                if (count <= cards.Count) _comingCards.Enqueue((isPlayerCard, cards[count - 1], BaccaratServer.GetPointOfHand(cards.Take(count))));
        // Four cards complete both opening hands, so only third cards need a tap; six is the most
        // that two hands can hold. Otherwise just the first card comes unasked.
        _drawCommandCount = DrawOption.SelectedIndex switch { TapThirdCards => 4, TapNever => 6, _ => 1 };
        yield return Hold(.5);
        Play(AnimDealCards());
    }

    /// <summary>Deals up to the next card that wants a tap, or to the end of the hand.</summary>
    IEnumerable<Wait> AnimDealCards()
    {
        for (; _comingCards.Count > 0; _drawCommandCount--)
        {
            // Checked only while cards remain, so the last card leads straight to the settlement
            // without another tap.
            if (_drawCommandCount <= 0)
            {
                Buttons.ShowBetting([new("Draw", OnClickDraw, IsGold: true) { IsWayOut = true }]); // it decides nothing, so no bet is given up
                yield break;
            }
            var (isPlayerCard, id, point) = _comingCards.Dequeue();
            (isPlayerCard ? PlayerHand : BankerHand).Add(id, isFaceUp: true);
            yield return Hold(Cards.TimeCardMove + .25);
            (isPlayerCard ? UserHandRank : DealerHandRank).ShowBaccaratHankRank(point);
            yield return Hold(.45);
        }
        yield return Hold(1);
        Play(AnimEndGame(Server.RequestEndgame()!));
    }

    IEnumerable<Wait> AnimEndGame(BaccaratResult result)
    {
        // A tie makes the Player's bet a push, not a loss, so it takes the second branch even when
        // no tie bet was made.
        yield return Play(result.Player.IsLost ? AnimLose() : AnimWinOrTie(result));
        Croupier.Collect((Player, result.Player), (Tie, result.Tie));
        yield return Hold(.25);
        var sweep = Cards.AnimMoveAllCardToPot();
        yield return _isInCollection ? sweep : Seconds(1);
        ResultPanel.HideAllImmediately();
        yield return Hold(.2);
        if (_isInCollection) CalculateWinLoseMoney();
        EndHand(hasPrompts: _isInCollection);
        OpenTable();
    }

    IEnumerable<Wait> AnimLose()
    {
        ResultPanel.Show(Game, CardHandCompareResult.Lose);
        yield return Hold(.5);
    }

    IEnumerable<Wait> AnimWinOrTie(BaccaratResult result)
    {
        SoundManager.PlayWinSoundEffect();
        // When the Player hand wins, a tie bet is lost, and its chips go before the win is
        // announced.
        if (result.Tie.IsLost)
        {
            Croupier.Forfeit(Tie);
            yield return Hold(.5);
        }
        if (result.IsTieWin && _isInCollection) StatController.Baccarat.ReportBiggestWin(result.WinMoney);
        if (result.IsTie) ResultPanel.ShowBaccaratTie(Game, result.WinMoney, result.IsTieWin);
        else ResultPanel.ShowWin(Game, result.WinMoney, 2.5);
        yield return Hold(.5);
        if (result.Player.IsWin || result.IsTieWin) yield return Croupier.LayBeside(Player, result.Player.Stake);
        if (result.IsTieWin)
        {
            yield return Croupier.LayOutStacks(Tie, result.Tie.Stake, Furniture.WinPlaces.Count);
            yield return Pause(.5);
        }
        yield return Hold(.95);
    }

    Wait Hold(double seconds) => _isInCollection ? Pause(seconds) : Seconds(seconds);
}
