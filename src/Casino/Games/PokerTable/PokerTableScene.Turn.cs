using Avalonia;
using Casino.Games.PokerTable.Engine;
using Casino.Games.PokerTable.Seats;
using static Casino.Games.PokerTable.Engine.Stud5Action;
using static Platform.Time.Wait;

namespace Casino.Games.PokerTable;

// The user's turn: the buttons, the amount of a bet, the time limit.
public abstract partial class PokerTableScene
{
    const double ButtonStep = 146;
    static readonly Size _button = new(132, 62);

    /// <summary>Runs while the user is on turn; his action ends it early.</summary>
    Sequence? _turnTimer;

    /// <summary>The action that has ended the last turn.</summary>
    ActionResponse? _response;

    protected override bool IsWaitingForPlayer => Server.Turn is { Seat: 0 };

    public override bool GoBack()
    {
        if (IsGamePlaying && SetUp.IsOpen) OnClickOkSetting();
        else if (RaisePanel.IsVisible) ShowButtons();
        else return false;
        return true;
    }

    /// <summary>Opens the amount panel for totals from the least to the most.</summary>
    protected abstract void ShowRaisePanel(decimal least, decimal most);

    protected virtual void OnRaisePanelClosed()
    {
    }

    /// <summary>Checks when the time is up, or folds where that is not offered.</summary>
    IEnumerable<Wait> AskUser(Turn turn)
    {
        SoundManager.PlayMyTurnSound();
        ShowButtons();
        Seats[0].ShowTimeline(null);
        yield return _turnTimer = Play(_turnDuration is { } limit
            ? TimeLimit.Count(Timeline, limit, left => Seats[0].Ring.Show(left, limit), isHeld: () => SetUp.IsOpen)
            : [Seconds(Panels.GameSettingPanel.NoTimeLimit)]);
        if (IsWaitingForPlayer) Act(turn.Actions.Contains(CHECK) ? CHECK : FOLD);
    }

    void Act(Stud5Action action, decimal money = 0)
    {
        if (Server.RequestAction(0, action, money) is not { } response) return;
        _response = response;
        CloseRaisePanel();
        Buttons.HideAll();
        _turnTimer!.Stop();
    }

    void ShowButtons()
    {
        if (!IsWaitingForPlayer) return;
        CloseRaisePanel();
        Ask([.. Server.Turn!.Actions.Select(ButtonOf)]);
    }

    /// <summary>Confirm takes the place of the button that has opened the panel.</summary>
    void OnClickRaise(Stud5Action raise)
    {
        decimal least = Math.Ceiling(Math.Min(Server.Betting.MinRaise, Server.User.RoundTotal + Server.UserMoneyLeft));
        ShowRaisePanel(least, Math.Max(least, Math.Min(Server.UserMoneyLeft, Server.RaiseCap)));
        var confirm = ButtonOf(raise) with { Caption = "Confirm", Do = () => Act(raise, RaisePanel.Amount), IsGold = true };
        Ask([.. Server.Turn!.Actions.Select(action => action == raise ? confirm : ButtonOf(action) with { IsGold = false })]);
    }

    void CloseRaisePanel()
    {
        RaisePanel.Dismiss();
        OnRaisePanelClosed();
    }

    /// <summary>Each kind of action has its fixed place.</summary>
    TableAction ButtonOf(Stud5Action action) =>
        new(Stud5AcitonItem.CaptionOf(action), action is BET or RAISE ? () => OnClickRaise(action) : () => Act(action), IsGold: action is CHECK or CALL)
        {
            Cell = CellOf(action switch { FOLD => 0, CHECK or CALL => 1, BET or RAISE => 2, _ => 3 }),
        };

    Rect CellOf(int place) => new(Furniture.ButtonsAt + new Vector(place * ButtonStep, -_button.Height / 2), _button);
}
