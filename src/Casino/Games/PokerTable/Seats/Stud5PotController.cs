using Avalonia;
using Avalonia.Controls;
using Avalonia.LogicalTree;
using static Casino.Games.PokerTable.Stud5Constant;
using static Platform.Time.Wait;

namespace Casino.Games.PokerTable.Seats;

/// <summary>The pot in the middle of the table, side pots included. Each winner's share gathers below it and flies to the seat.</summary>
public sealed class Stud5PotController : BaseUiController
{
    const double PillBelow = 37, Gathering = 1;

    readonly TextBlock _potMoneyText = new(), _winText = new();
    readonly Border _potPill = new() { Classes = { "pill" }, IsVisible = false }, _winPill = new() { Classes = { "pill", "gold" }, IsVisible = false };
    decimal _currentMoney;

    public Stud5PotController()
    {
        (_potPill.Child, _winPill.Child, IsHitTestVisible) = (_potMoneyText, _winText, false);
        Content = new FramePanel { Children = { _potPill, _winPill } };
    }

    public Point Centre { get; set => FramePanel.SetCentre(_potPill, (field = value) + new Vector(0, PillBelow)); }

    /// <summary>Where a won pot gathers.</summary>
    public Point WonAt { get; set => FramePanel.SetCentre(_winPill, (field = value) + new Vector(0, PillBelow)); }

    /// <summary>A won pot tells its amount.</summary>
    public bool HasWinText { get; set; } = true;

    /// <summary>Where bets and folded cards go.</summary>
    public Place Middle => new() { X = Centre.X, Y = Centre.Y, CardWidth = 40 };

    Stud5ChipController InPot => field ??= MakeRow(Centre);

    Stud5ChipController Won => field ??= MakeRow(WonAt);

    /// <summary>The total is told at once; the chips may take their time.</summary>
    public void UpdateMoney(decimal money, bool doAnim)
    {
        if (money == _currentMoney) return;
        _currentMoney = money;
        InPot.UpdateChipInPot(money, doAnim ? Speed : 0);
        (_potMoneyText.Text, _potPill.IsVisible) = ($"Pot {Utility.ConvertStake(money)}", money > 0);
        if (money > 0) SoundManager.PlayChipMove();
    }

    /// <summary>It ends when the chips have arrived.</summary>
    public Sequence MoveMoneyFromPotToSeat(decimal money, Stud5Seat seat)
    {
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            UpdateMoney(_currentMoney - money, doAnim: false);
            Won.UpdateChipInPot(money, Gathering, from: Centre);
            (_winText.Text, _winPill.Opacity, _winPill.IsVisible) = ($"+{Utility.ConvertStake(money)}", 0, HasWinText);
            Timeline.Tween(Gathering, p => _winPill.Opacity = p);
            yield return Seconds(Gathering);
            SoundManager.PlayChipMove();
            _winPill.IsVisible = false;
            Won.MoveTo(seat.Purse, Speed * TimePotMoneyItemMove);
            yield return Seconds(Speed * TimePotMoneyItemMove);
        }
    }

    public void Dismiss()
    {
        Timeline.Stop();
        UpdateMoney(0, doAnim: false);
        Won.UpdateChipInPot(0, 0);
        _winPill.IsVisible = false;
    }

    Stud5ChipController MakeRow(Point centre) => new(this.FindLogicalAncestorOfType<Furniture>()!.Chips, centre);
}
