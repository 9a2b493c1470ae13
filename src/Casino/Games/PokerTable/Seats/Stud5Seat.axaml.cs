using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Casino.Games.PokerTable.Computers;
using Casino.Games.PokerTable.Engine;

namespace Casino.Games.PokerTable.Seats;

/// <summary>One player at a table with seats: portrait, plate, badge, the name of his hand, and the row for his cards.</summary>
public partial class Stud5Seat : BaseUiController
{
    const double PlateBelowPortrait = 77, BadgeBelowPortrait = 117, ScaleWin = 1.3;

    readonly ScaleTransform _pulse = new();
    bool _isUser;

    public Stud5Seat()
    {
        InitializeComponent();
        Avatar.RenderTransform = GoldText.RenderTransform = _pulse;
        Emoticon.PropertyChanged += (_, change) =>
        {
            if (change.Property == IsVisibleProperty) Body.Classes.Set("awake", Emoticon.IsVisible && Body.Classes.Contains("folded"));
        };
    }

    /// <summary>The middle of the portrait.</summary>
    public Point At
    {
        get;
        set
        {
            FramePanel.SetAt(this, (field = value) - new Vector(Width / 2, Avatar.Height / 2));
            Emoticon.Margin = Inwards > 0 ? new Thickness(0, 2, 116, 0) : new Thickness(116, 2, 0, 0);
        }
    }

    /// <summary>The middle of the full row of its cards.</summary>
    public Point CardsAt { get => Hand.Centre; set => Hand.Centre = value; }

    /// <summary>Where its chips come from and go to.</summary>
    public Place Purse => new() { X = At.X, Y = At.Y + PlateBelowPortrait, ChipWidth = Stud5ChipController.ChipWidth };

    /// <summary>1 where the middle of the table lies to its right, else -1.</summary>
    protected int Inwards => At.X < FrameHost.FrameWidth / 2 ? 1 : -1;

    /// <summary>Shows the seat with a player who has done nothing yet.</summary>
    public virtual void SetData(Stud5Player info)
    {
        _isUser = info.IsUser;
        Portrait.Picture = $"seats/avatar-{info.ID}";
        (NameText.Text, NameText.IsVisible, GoldText.FontSize) = (info.Name, !_isUser, _isUser ? 22 : 19);
        UpdateStackLeft(info.MoneyLeft);
        DismissAllEffect();
        Body.Classes.RemoveAll(["folded", "winner", "beaten"]);
        _pulse.ScaleX = _pulse.ScaleY = 1;
        (AllInEffect.IsVisible, Opacity, IsVisible) = (false, 0, true);
        Timeline.Tween(.3, p => Opacity = p);
    }

    public void UpdateStackLeft(decimal stack) => GoldText.Text = Utility.ConvertMoneyNormal(stack);

    /// <param name="duration">Null leaves the ring full.</param>
    public void ShowTimeline(double? duration)
    {
        Ring.StartCountDown(duration);
        Body.Classes.Set("on-turn", true);
    }

    /// <summary>Ends the seat's turn.</summary>
    /// <param name="money">Its total of the round.</param>
    public virtual void ShowAction(Stud5Action action, decimal money)
    {
        DismissTimeline();
        ActionItem.Show(action, money);
    }

    /// <summary>Nobody has matched this much of its bet.</summary>
    public virtual void ShowReturned(decimal money) => ActionItem.Reduce(money);

    public virtual void MoveActionItemToPot(Place pot) => ActionItem.MoveToPot(new Vector(pot.X - At.X, pot.Y - At.Y - BadgeBelowPortrait));

    public void ShowAllin(bool isAllIn = true) => AllInEffect.IsVisible = isAllIn;

    public void ShowFoldEffect() => Body.Classes.Set("folded", true);

    public void ShowEmoticon(EmoticonType type) => Emoticon.Show(type);

    public void ShowHandRank(string name) => (HandRankText.Text, HandRank.IsVisible) = (name, true);

    /// <summary>The portrait swells and shrinks again; the user hears his chips come in.</summary>
    public void AnimEatMoneyWin()
    {
        Timeline.Tween(.5, Swell, then: () => Timeline.Tween(.25, p => Swell(1 - p)));
        for (int i = 0; _isUser && i < 10; i++) Timeline.After(.1 * i, SoundManager.PlayCashSound);

        void Swell(double p) => _pulse.ScaleX = _pulse.ScaleY = double.Lerp(1, ScaleWin, p);
    }

    /// <summary>Takes badge, captions, ring and bubble away. A folded seat stays grey.</summary>
    public void DismissAllEffect()
    {
        DismissTimeline();
        ActionItem.Dismiss();
        Emoticon.Dismiss();
        HandRank.IsVisible = LowHand.IsVisible = false;
    }

    public void Dismiss() => IsVisible = false;

    void DismissTimeline()
    {
        Ring.Dismiss();
        Body.Classes.Set("on-turn", false);
    }
}
