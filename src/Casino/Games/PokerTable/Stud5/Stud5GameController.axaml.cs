/*
 * Shows a hand of Five Card Stud and lets the user pick the variant. The server holds the rules
 * and the cards; the overrides here turn its state into movements on the table. A hand opens with
 * the antes, the first two cards and the user's choice of an open card, and AnimDealCard then adds
 * one card to each playing seat. Seats are looked up by player ID, so the order of SeatsFor has to
 * match the server's players.
 */
using Avalonia;
using Avalonia.Media;
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Panels;
using Casino.Games.PokerTable.Seats;
using static Casino.Games.PokerTable.Stud5Constant;
using static Platform.Time.Wait;

namespace Casino.Games.PokerTable.Stud5;

/// <summary>The Five Card Stud table. The user sees all his cards; those that the others do not see are grey.</summary>
[TableScene(SceneName.Stud5)]
public sealed partial class Stud5GameController : PokerTableScene
{
    public Stud5GameController()
    {
        InitializeComponent();
        foreach (var seat in SeatsFor(GameSetting.STUD5_MAX_PLAYER))
            (seat.Hand.Count, seat.Hand.CardWidth, seat.Hand.Step) = seat == You ? (GameSetting.STUD5_MAX_CARD, 150, 96) : (GameSetting.STUD5_MAX_CARD, 104, 66);
        // Subscribed before the index is set below, so that a change made by the restored value
        // also writes the caption.
        VariantList.SelectionChanged += (_, _) => Oval.Caption = IsMexican ? "Mexican Stud" : "Hong Kong Poker";
        // Only a stored 1 selects the second entry; a missing or odd value, such as 7, falls back
        // to 0.
        VariantList.SelectedIndex = MyPlayerDataSaver.GetInt(PlayerPrefKey.Stud5Variants, 0) == 1 ? 1 : 0;
    }

    protected override Stud5Server Server { get; } = new();

    protected override SetUpOptions Options => new(
        GameSetting.STUD5_MAX_PLAYER, PlayerPrefKey.Stud5Stake, GameSetting.STUD5_DEFAULT_STAKE, PlayerPrefKey.Stud5TimeDuration, GameSetting.STUD5_DEFAULT_TURN_DURATION);

    protected override string StartNote => $"{(IsMexican ? "Mexican Stud" : "HongKong Poker")}_{SetUp.PlayerCount}_{SetUp.TurnDuration}";

    /// <summary>
    /// The entries of the list must stand in the order of the enum, as the index is cast straight
    /// to it. The same number is saved, so a new order would also change what stored settings mean.
    /// </summary>
    Stud5Variants ChosenVariant => (Stud5Variants)VariantList.SelectedIndex;

    bool IsMexican => ChosenVariant == Stud5Variants.ONE_DOWN_FOUR_UP;

    protected override bool RequestStartGame() => Server.RequestStartGame(SetUp.PlayerCount, SetUp.Stake, ChosenVariant);

    protected override void SaveSetUp()
    {
        base.SaveSetUp();
        MyPlayerDataSaver.SetInt(PlayerPrefKey.Stud5Variants, (int)ChosenVariant);
    }

    /// <summary>
    /// The place in the list is the player's ID. The user comes first, which AnimRevealCard relies
    /// on when it skips one seat.
    /// </summary>
    protected override IReadOnlyList<Stud5Seat> SeatsFor(int playerCount) => playerCount switch
    {
        2 => [You, TopRight],
        3 => [You, TopLeft, TopRight],
        4 => [You, Left, TopRight, Right],
        _ => [You, Left, TopLeft, TopRight, Right],
    };

    protected override IEnumerable<Wait> AnimStartGame()
    {
        foreach (var seat in Seats) seat.ShowAction(Stud5Action.BET, Server.Stake);
        // The badges get their fade-in and one more second to be read before they fly off.
        yield return Seconds(TimeFadeActionItem + 1);
        foreach (var seat in Seats) seat.MoveActionItemToPot(Pot.Middle);
        yield return Seconds(TimePotMoneyItemMove);
        // Told only after the badges' flight time, so that the total does not run ahead of them.
        Pot.UpdateMoney(Server.PotMoney, doAnim: true);
        yield return Seconds(1);
        yield return Play(AnimDealFirstCards(Server.CardsDealt));
        yield return ChooseCard.Show(Server.User.Cards, SelectCardDuration);
        // Not waited for: the reveal runs beside the pause below. With four opponents the last
        // card begins to turn after 4 * .2 = .8 seconds, within that second.
        Play(AnimRevealCard(ChooseCard.Chosen));
        yield return Seconds(1);
    }

    protected override IEnumerable<Wait> AnimDealCard()
    {
        foreach (var player in Server.GetListPlayingPlayer())
        {
            // CardsDealt already counts this round's card, so in round 1 it is 3 and the card is
            // at index 2.
            var card = Seats[player.ID].Hand.Add(player.Cards[Server.CardsDealt - 1], isFaceUp: player.IsUser || !Server.IsCardHidden);
            // The user first sees the card plain; it turns grey .8 seconds later to show that the
            // others cannot see it.
            if (player.IsUser && Server.IsCardHidden) Timeline.After(.8, () => card.DoBlackoutEffect(true));
            yield return Seconds(TimeWaitBetweenEachCardDeal);
        }
    }

    protected override double CalculateTimeComThink(Stud5Action action) => Stud5AI.CalculateTimeComThink(Server.Betting.LastAction, action, Server.Round);

    protected override void ShowRaisePanel(decimal least, decimal most) =>
        RaisePanel.ShowOnGrid(least, most, Server.Betting.CurrentRaise + Server.Betting.LastRaise, 2 * Server.Stake);

    /// <summary>Folded cards stay in their row, face down and faint.</summary>
    protected override void FoldCardAtSeat(Stud5Player player)
    {
        var hand = Seats[player.ID].Hand;
        foreach (var (index, card) in hand.Cards.Index())
            Timeline.After(index * TimeCardShowUp / 3, () =>
            {
                // An opponent's hidden card already lies face down and needs no turning.
                if (!card.IsCardBack()) card.FoldCard();
                // The strip left of a covered card is the step plus 2: 98 for the user, 68 for the
                // others. The last card has nothing on top and stays whole.
                card.Pose.FadeTo(.5, TimeCardShowUp, then: () =>
                {
                    // What the next card covers would shine through it.
                    if (card != hand[^1]) card.Clip = new RectangleGeometry(new Rect(0, 0, hand.Step + 2, card.Height));
                });
            });
    }

    protected override IEnumerable<Wait> AnimClearTable()
    {
        // Folded cards were cut to strips and would move off like that. This method has no yield
        // of its own, so the clips go at the call, before the first step of the base animation.
        foreach (var card in Cards.CardsOnTable) card.Clip = null;
        return base.AnimClearTable();
    }

    protected override void UpdatePlayerCard(Stud5Player player) => Seats[player.ID].Hand.TurnUp(0);

    protected override void ShowHandAtShowdown(Stud5Player player)
    {
        base.ShowHandAtShowdown(player);
        Cards.AnimShowHighestCardStandardPoker(player.Hand, player.IsUser, Seats[player.ID].Hand.Cards);
    }

    protected override void CloseHand(bool isStopped)
    {
        // A stopped hand and a finished one end alike here: the set-up comes back both times.
        EndHand(hasPrompts: false);
        ShowSetUp();
    }

    /// <summary>Everybody's open card comes to lie second.</summary>
    IEnumerable<Wait> AnimRevealCard(int opened)
    {
        var hand = You.Hand;
        // If the user opened his first card, it moves to place 1 and the other slides to place 0.
        // Either way the hidden card is then at 0, where the next line greys it.
        if (opened == 0) hand.Take(hand[0], 1);
        hand[0].DoBlackoutEffect(true);
        foreach (var seat in Seats.Skip(1))
        {
            yield return Seconds(.2);
            seat.Hand[1].AnimFlipCard();
        }
    }
}
