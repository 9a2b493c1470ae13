using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Seats;
using Casino.Stats.StatReporter;
using static Casino.Games.PokerTable.Stud5Constant;
using static Platform.Time.Wait;

namespace Casino.Games.PokerTable;

/// <summary>What Texas Hold'em and Omaha show alike: button and blinds, the board, and the winner in the light.</summary>
public abstract class HoldemScene : PokerTableScene
{
    const double MaskFade = .5;

    /// <summary>Darkens the felt under the cards while the winners are paid.</summary>
    readonly Border _blackMask = new() { Background = Brush.Parse("#73030B07"), Margin = new Thickness(0, 0, 0, 118), IsVisible = false, IsHitTestVisible = false };
    readonly HoldemSeats _places = new();
    Sequence? _lighting;

    protected abstract override HoldemServer Server { get; }

    protected CardRow Board { get; } = new() { Centre = new Point(960, 472), Count = 5, CardWidth = 112, Step = 125, HasOutlines = true };

    protected override decimal PotInRound => Server.GetCurrentPotMoney();

    protected override bool HasRestart => true;

    bool HoldsRoyalFlush => !Server.User.HasFolded && Server.Board.Count > 0 && Server.GetHand(Server.User).HandRank >= CardHandRank.ROYAL_FLUSH_RANK;

    /// <summary>Adds what both tables have to the markup's furniture.</summary>
    protected void LayTable()
    {
        Furniture.Print.AddRange([new TableOval { Width = 1180 }, Board, .. _places.Children.Cast<HoldemSeat>().Select(seat => seat.Button), _blackMask]);
        Furniture.Texts.Insert(0, _places);
    }

    protected HoldemSeat SeatOf(int id) => (HoldemSeat)Seats[id];

    protected override IReadOnlyList<Stud5Seat> SeatsFor(int playerCount) => _places.For(playerCount);

    protected override IEnumerable<Wait> AnimStartGame()
    {
        var dealer = SeatOf(Server.DealerSeat);
        yield return Pause(.5);
        dealer.ShowDealer();
        Cards.HolePos = new Place { X = dealer.At.X, Y = dealer.At.Y, CardWidth = 50 };
        yield return Play(AnimDealFirstCards(Server.User.Cards.Count));
        Seats[Server.SmallBlind.ID].ShowAction(Stud5Action.SMALL_BLIND, Server.Stake);
        yield return Pause(2 * TimeFadeActionItem);
        Seats[Server.BigBlind.ID].ShowAction(Stud5Action.BIG_BLIND, 2 * Server.Stake);
        yield return Pause(.45);
        Pot.UpdateMoney(PotInRound, doAnim: true);
    }

    protected override IEnumerable<Wait> AnimDealCard() => [Board.Deal(Server.Board.Skip(Board.Cards.Count), TimeCardMove / 2, isFaceUp: true)];

    protected override double CalculateTimeComThink(Stud5Action action) => HoldemAI.CalculateTimeComThink(Server.Betting.LastAction, action, Server.Round, Speed);

    /// <summary>The user's cards only turn grey; a computer player's go to the pot.</summary>
    protected override void FoldCardAtSeat(Stud5Player player)
    {
        var cards = Seats[player.ID].Hand.Cards;
        foreach (var card in cards) card.DoBlackoutEffect(true);
        if (!player.IsUser) Cards.MoveListCardToPot(cards, Pot.Middle);
    }

    protected override void UpdatePlayerCard(Stud5Player player)
    {
        if (player.IsUser) return;
        SeatOf(player.ID).MoveCardGroupToMiddleAvatar();
        TurnUp(Seats[player.ID].Hand.Cards);
    }

    /// <summary>A computer player's cards show their faces as they come out.</summary>
    protected virtual void TurnUp(IReadOnlyList<Card> cards)
    {
        foreach (var card in cards) card.ShowNoAnim();
    }

    /// <summary>Opens the amount panel with its quarters of the pot.</summary>
    /// <param name="steps">Minus and plus cover the highest amount in about so many steps.</param>
    protected void ShowRaisePanel(decimal least, decimal most, decimal first, int steps) => RaisePanel.ShowWithPot(
        least, most, first, Utility.GetStepValue(most, steps), PotInRound, Server.Betting.CurrentRaise + Server.Betting.LastRaise, Server.UserMoneyLeft);

    /// <summary>All grows dark but one seat and the board.</summary>
    protected void ShowWinPlayer(int id)
    {
        if (!_blackMask.IsVisible) Timeline.Tween(MaskFade, p => _blackMask.Opacity = p);
        (_blackMask.Opacity, _blackMask.IsVisible) = (_blackMask.IsVisible ? 1 : 0, true);
        foreach (var player in Server.Players) SeatOf(player.ID).DoHightLightWin(player.ID == id);
        Cards.Light([], isWin: false);
        foreach (var card in CardsOf(id)) card.DoNormalEffect(true);
    }

    /// <summary>Lights some of a seat's cards and of the board.</summary>
    protected void ShowHighestCardPlayer(int id, IEnumerable<int> counting) =>
        _lighting = Cards.AnimLight(CardsOf(id), BaseCardController.Find(counting, CardsOf(id)), isWin: id == 0);

    /// <summary>A seat's own cards and the board.</summary>
    protected IReadOnlyList<Card> CardsOf(int id) => [.. Seats[id].Hand.Cards, .. Board.Cards];

    /// <summary>The cards that make a hand what it is, without its kickers.</summary>
    protected static List<int> Making(CardHand hand) => CardHandRanker.GetHighestCards(hand.GetListCardID(), hand);

    protected override IEnumerable<Wait> AnimClearTable()
    {
        _lighting?.Stop();
        Board.Timeline.Stop(); // a hand can be left while the flop is being dealt
        Timeline.Tween(MaskFade, p => _blackMask.Opacity = Math.Min(_blackMask.Opacity, 1 - p), then: () => _blackMask.IsVisible = false);
        return base.AnimClearTable();
    }

    /// <summary>A hand that the user has left counts for no biggest win or loss, and brings no question for a rating.</summary>
    protected void RecordAndEndHand(bool isStopped)
    {
        if (HoldsRoyalFlush) ((BaseStatReporterPoker)Record).ReportRoyalFlush();
        if (!isStopped) CalculateWinLoseMoney();
        EndHand(hasPrompts: !isStopped);
    }
}
