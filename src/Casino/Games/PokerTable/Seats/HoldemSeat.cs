using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.LogicalTree;
using Avalonia.Media;
using Casino.Games.PokerTable.Engine;
using static Casino.Games.PokerTable.Stud5Constant;

namespace Casino.Games.PokerTable.Seats;

/// <summary>
/// A seat at Texas Hold'em or Omaha. Its bet lies on the felt, beside its button; a computer player's cards wait behind
/// the portrait and take its place at the showdown.
/// </summary>
public sealed class HoldemSeat : Stud5Seat
{
    const double WinnerSlide = 22, ScaleCardWin = 1.2;

    readonly TextBlock _betText = new();
    readonly Border _betPill = new() { Classes = { "pill" }, IsVisible = false };
    readonly TranslateTransform _slide = new();
    readonly List<ChipItem> _chips = [];
    decimal _bet;
    bool _isDealer, _isSpread;

    public HoldemSeat()
    {
        _betPill.Child = _betText;
        Lower.RenderTransform = _slide;
        ((Panel)Content!).Children.Add(_betPill);
        (_betPill.HorizontalAlignment, _betPill.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        Button[!IsVisibleProperty] = this[!IsVisibleProperty];
    }

    /// <summary>The lowest chip of its bet.</summary>
    public Point BetAt { get; set; }

    /// <summary>The dealer's button, or that of a blind. The table lays it on the felt, where chips pass over it.</summary>
    public SeatPicture Button { get; } = new() { Width = 38, Height = 42, IsHitTestVisible = false };

    public Point ButtonAt { get; set => FramePanel.SetCentre(Button, (field = value) + new Vector(0, 2)); }

    Place BetPlace => new() { X = BetAt.X, Y = BetAt.Y, ChipWidth = Stud5ChipController.ChipWidth };

    BaseChipController Chips => this.FindLogicalAncestorOfType<Furniture>()!.Chips;

    bool HasFourCards => Hand.Count == 4;

    public override void SetData(Stud5Player info)
    {
        base.SetData(info);
        Hand.Count = info.Cards.Count;
        if (info.IsUser) LayCards(new Point(960, 827), 150, HasFourCards ? 54 : 162);
        else LayCards(At + new Vector(Inwards * (HasFourCards ? 72 : 66), 3), 64, HasFourCards ? 17 : 26);
        (Button.Picture, _isDealer, _isSpread, _slide.Y, Avatar.Opacity) = (null, false, false, 0, 1);
        MoveTo(_betPill, BetAt + new Vector(0, 32));
    }

    /// <summary>The dealer keeps his button when he posts a blind.</summary>
    public void ShowDealer() => (Button.Picture, _isDealer) = ("dealer", true);

    public override void ShowAction(Stud5Action action, decimal money)
    {
        base.ShowAction(action, money);
        if (!_isDealer && action is Stud5Action.SMALL_BLIND or Stud5Action.BIG_BLIND) Button.Picture = action == Stud5Action.SMALL_BLIND ? "small-blind" : "big-blind";
        if (money <= _bet) return;
        Chips.AddChipThenUpdateChipAtPos(_chips, Purse, BetPlace, money - _bet, money);
        ShowBet(money);
    }

    public override void ShowReturned(decimal money)
    {
        base.ShowReturned(money);
        ShowBet(_bet - money);
        ChipPool.Hide(_chips);
        _chips.Clear();
        _chips.AddRange(Chips.AddChipAtPosNoAnimMove(BetPlace, _bet));
        Chips.Send(BetPlace, Purse, money);
    }

    public override void MoveActionItemToPot(Place pot)
    {
        base.MoveActionItemToPot(pot);
        Chips.MoveChipsToTargetPos(_chips, pot);
        ShowBet(0);
        if (!_isDealer) Button.Picture = null;
    }

    /// <summary>A computer player's cards come out and cover the portrait.</summary>
    public void MoveCardGroupToMiddleAvatar()
    {
        Timeline.Tween(Speed * TimeMoveCardGroupToMiddleAvatar, p => Avatar.Opacity = 1 - p);
        _isSpread = true;
        Spread(1);
    }

    /// <summary>One seat is being paid: it shines and its cards grow, and the others step back.</summary>
    public void DoHightLightWin(bool isWinner)
    {
        Body.Classes.Set("winner", isWinner);
        Body.Classes.Set("beaten", !isWinner);
        LowHand.IsVisible = false;
        if (!_isSpread) return;
        Spread(isWinner ? ScaleCardWin : 1);
        double from = _slide.Y;
        Timeline.Tween(Speed * TimeMoveCardGroupToMiddleAvatar, p => _slide.Y = double.Lerp(from, isWinner ? WinnerSlide : 0, p));
    }

    /// <summary>Below the name of the high hand, where the seat shows one.</summary>
    public void ShowLowHandText(int lowRank)
    {
        LowHand.Margin = new Thickness(0, HandRank.IsVisible ? 97 : 79, 0, 0);
        (LowHandText.Text, LowHand.IsVisible) = ($"Low Hand {lowRank}", true);
    }

    void Spread(double scale)
    {
        double width = 80 * scale;
        LayCards(At + new Vector(0, width * CardsSpriteHolder.Height / 2 - 60), width, (HasFourCards ? 44 : 62) * scale);
        Hand.Relay(TimeMoveCardGroupToMiddleAvatar);
    }

    void LayCards(Point centre, double width, double step) => (CardsAt, Hand.CardWidth, Hand.Step) = (centre, width, step);

    void ShowBet(decimal bet) => (_bet, _betText.Text, _betPill.IsVisible) = (bet, Utility.ConvertMoneyNormal(bet), bet > 0);

    /// <summary>Puts something that lies in the middle of the seat's control at a place of the frame.</summary>
    void MoveTo(Control control, Point place)
    {
        var way = place - FramePanel.GetAt(this)!.Value - new Point(Width / 2, Height / 2);
        control.RenderTransform = new TranslateTransform(way.X, way.Y);
    }
}
