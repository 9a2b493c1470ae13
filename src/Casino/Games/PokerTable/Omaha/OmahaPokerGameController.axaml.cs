/*
 * Runs the Omaha table on top of what HoldemScene shares. RequestStartGame hands the chosen rules
 * to the server; after each betting deal ShowUserHand marks the user's high cards and fills the
 * low panel, and at the showdown AnimWinner lights one win at a time. CloseHand records the hand
 * and offers the next. The children of LowCards also serve as state: they tell whether the low
 * panel may come back once the raise panel has closed.
 */
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Panels;

namespace Casino.Games.PokerTable.Omaha;

/// <summary>The Omaha table. Its set-up also opens during a hand, and holds from the next one.</summary>
[TableScene(SceneName.OmahaPoker)]
public sealed partial class OmahaPokerGameController : HoldemScene
{
    const double BeforeAutoRestart = .5, LowCardWidth = 64;

    /// <summary>As it was when the running hand began.</summary>
    bool _isPotLimit;

    public OmahaPokerGameController()
    {
        InitializeComponent();
        LayTable();
        PotLimit.IsChecked = MyPlayerDataSaver.GetBool(PlayerPrefKey.OmahaPotLimitMode, true);
        HighLow.IsChecked = MyPlayerDataSaver.GetBool(PlayerPrefKey.OmahaHighLowMode, true);
        // Set before the handler below is attached, so loading the choice does not write it back.
        AutoRestart.IsChecked = SettingList.AutoRebet.IsOn;
        AutoRestart.IsCheckedChanged += (_, _) => SettingList.AutoRebet.IsOn = AutoRestart.IsChecked == true;
        TableSettings.Click += (_, _) => SetUp.Show(IsGamePlaying);
    }

    protected override OmahaPokerServer Server { get; } = new();

    protected override SetUpOptions Options => new(
        GameSetting.OMAHA_MAX_PLAYER, PlayerPrefKey.OmahaPokerStake, 14, PlayerPrefKey.OmahaPokerTimeDuration, 15, PlayerPrefKey.OmahaPokerMaxRaise)
    {
        IsStakeInt = true,
        CanDisableTime = true,
    };

    protected override double TimeDelayBetweenPotWin => 1.85;

    /// <summary>
    /// MarkHigh casts the user's cards and the board's to OmahaCard2D, so the table must make this
    /// type.
    /// </summary>
    protected override Card MakeCard() => new OmahaCard2D();

    protected override bool RequestStartGame()
    {
        // Copied because the set-up can be changed while the hand runs; ShowRaisePanel must go by
        // the rule the server was given.
        _isPotLimit = PotLimit.IsChecked == true;
        return TableSettings.IsVisible = Server.RequestStartGame(SetUp.PlayerCount, SetUp.Stake, _isPotLimit, HighLow.IsChecked == true, SetUp.MaxRaise);
    }

    protected override void SaveSetUp()
    {
        base.SaveSetUp();
        MyPlayerDataSaver.SetBool(PlayerPrefKey.OmahaPotLimitMode, PotLimit.IsChecked == true);
        MyPlayerDataSaver.SetBool(PlayerPrefKey.OmahaHighLowMode, HighLow.IsChecked == true);
    }

    /// <summary>The board comes from the head of the table, not from the dealer's seat.</summary>
    protected override IEnumerable<Wait> AnimDealCard()
    {
        // The best hand may change with the new cards. ShowUserHand sets the marks again after the
        // deal, but not in a run-out, where it is not called.
        MarkHigh([]);
        Cards.HolePos = Cards.TrapPos;
        return base.AnimDealCard();
    }

    protected override void ShowUserHand()
    {
        if (Server.User.HasFolded) return;
        var hand = Server.GetHand(Server.User);
        ShowPlayerHandRank(Server.User, hand);
        LogHighestHand(hand);
        MarkHigh(Making(hand));
        // A null low hand, also at a table without low hands, empties and hides the panel.
        ShowListCardLow(Server.GetLowHand(Server.User));
    }

    /// <summary>The panel opens at a multiple of ten where the limits allow one. It lies where the low hand is shown, so that is hidden.</summary>
    protected override void ShowRaisePanel(decimal least, decimal most)
    {
        decimal round = Math.Ceiling(least / 10) * 10;
        // With least 24 and most 100 the panel opens at 30; with most 28 it opens at 24, and a
        // least of 10 or under is kept as it is.
        ShowRaisePanel(least, most, least > 10 && round < most ? round : least, _isPotLimit ? 20 : Wallet.BankRoll > GameSetting.OneMillion ? 50 : 40);
        LowPanel.IsVisible = false;
    }

    /// <summary>
    /// Hiding the panel left its cards in place, so their count tells whether there is a low hand
    /// to show again.
    /// </summary>
    protected override void OnRaisePanelClosed() => LowPanel.IsVisible = LowCards.Children.Count > 0;

    protected override void FoldCardAtSeat(Stud5Player player)
    {
        base.FoldCardAtSeat(player);
        // ShowUserHand does nothing for a folded user, so the marks and the low hand have to be
        // removed here.
        if (player.IsUser) ForgetUserHand();
    }

    protected override void UpdatePlayerCard(Stud5Player player)
    {
        base.UpdatePlayerCard(player);
        // The base method passes over the user, who gets his final low hand in the panel instead.
        if (player.IsUser) ShowListCardLow(player.LowHand);
    }

    /// <summary>All four turn together, with one sound.</summary>
    protected override void TurnUp(IReadOnlyList<Card> cards)
    {
        foreach (var card in cards) card.AnimFlipCard(isSilent: card != cards[0]);
    }

    /// <summary>Each winner and side is put in the light by itself.</summary>
    protected override IEnumerable<Wait> AnimWinner(Stud5PotPlayer win, bool isFirst)
    {
        var winner = Server.Players[win.ID];
        MarkHigh([]);
        ShowWinPlayer(win.ID);
        // The user's low panel stays in view but is dimmed while another seat is paid.
        LowPanel.Opacity = winner.IsUser ? 1 : .5;
        yield return Pause(.5);
        // A low win lights all five of its cards, a high win just those that make the hand,
        // without kickers. A win flagged as low needs a seat whose LowHand is set.
        ShowHighestCardPlayer(win.ID, win.IsLow ? winner.LowHand!.GetListCardID() : Making(winner.Hand));
        yield return Pause(1.55);
        if (win.IsLow) SeatOf(win.ID).ShowLowHandText(winner.LowHand!.HandRankLow);
        else ShowPlayerHandRank(winner, winner.Hand);
        // This comes to 1.6 for a low hand and .9 for a high one, before the chips move.
        yield return Pause((win.IsLow ? 1.25 : .55) + .35);
    }

    /// <summary>Only low hands are recorded here; the biggest win is taken from the bankroll when the hand has ended.</summary>
    protected override void RecordWin(Stud5PotPlayer win)
    {
        // AnimEndGame calls this for seat 0 alone, so the low hand is the user's.
        if (!win.IsLow) return;
        var low = Server.User.LowHand!;
        Wallet.LogLowestHand(low.GetListCardID(), low.HandRankLow, GameType.OMAHA_POKER);
        StatController.OmahaPoker.ReportLowHand();
    }

    protected override IEnumerable<Wait> AnimClearTable()
    {
        // This method is no iterator, so the marks go at the call itself, before the sweep takes
        // its first step.
        ForgetUserHand();
        return base.AnimClearTable();
    }

    protected override void CloseHand(bool isStopped)
    {
        TableSettings.IsVisible = false;
        RecordAndEndHand(isStopped);
        OfferNextHand(BeforeAutoRestart);
    }

    void ForgetUserHand()
    {
        MarkHigh([]);
        ShowListCardLow(null);
    }

    /// <summary>
    /// Sets the badge on all of the user's cards and the board's, on or off, so an empty list
    /// clears them.
    /// </summary>
    void MarkHigh(List<int> cards)
    {
        foreach (var card in CardsOf(0).Cast<OmahaCard2D>()) card.ShowHigh(cards.Contains(card.ID));
    }

    void ShowListCardLow(CardHand? hand)
    {
        // Cleared for null too, or OnRaisePanelClosed would bring back an old low hand. The
        // opacity is reset because AnimWinner may have dimmed the panel.
        LowCards.Children.Clear();
        LowCards.Children.AddRange(hand?.ListCard.Select(card => Card.FaceUp(card.ID, LowCardWidth)) ?? []);
        (LowPanel.IsVisible, LowPanel.Opacity) = (hand is not null, 1);
    }
}
