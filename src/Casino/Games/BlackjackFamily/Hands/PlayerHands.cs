using Avalonia;

namespace Casino.Games.BlackjackFamily.Hands;

/// <summary>The player's one to four hands, from the left in the order of play. They make room for one another as they are split.</summary>
public sealed class PlayerHands : BaseUiController
{
    const double TimeGlide = .35, LabelBelow = 32;
    const string FreeToken = "freebet";

    readonly Furniture _furniture;
    readonly PlayerHand[] _all = [.. HandLayout.All.Select(_ => new PlayerHand())];
    readonly List<PlayerHand> _inPlay = [];
    readonly int _atFirst;

    /// <param name="atFirst">How many hands are dealt. Their rings are always the same ones, and take the antes.</param>
    public PlayerHands(Furniture furniture, int atFirst)
    {
        (_furniture, _atFirst, IsHitTestVisible) = (furniture, atFirst, false);
        furniture.Print.Add(this);
        foreach (var (index, hand) in _all.Index())
        {
            hand.Row.Name = $"Hand{index}";
            furniture.Print.AddRange([hand.Ring, hand.Row]);
            furniture.Texts.Add(hand.Label);
        }
        Reset(seconds: 0);
    }

    public IReadOnlyList<PlayerHand> InPlay => _inPlay;

    public HandLayout Layout => HandLayout.All[_inPlay.Count - 1];

    public PlayerHand this[int index] => _inPlay[index];

    /// <summary>Marks the hand that the player decides on; null when they are done.</summary>
    public void Activate(PlayerHand? active)
    {
        if (active is null) _furniture.Trail.Dissmiss();
        else _furniture.Trail.MoveToPos(active.Ring);
        foreach (var hand in _inPlay)
        {
            if (active is null) hand.Label.ShowPlain();
            else if (hand == active) hand.Label.ShowActivePot();
            else hand.Label.ShowInactive();
        }
    }

    /// <summary>One more stack at the right of a hand's bet, and the marker round the wider ring.</summary>
    /// <param name="stake">What the server has taken; 0 is a free double, and lays the token.</param>
    public void Double(PlayerHand hand, decimal stake)
    {
        hand.Stacks++;
        Lay(hand, TimeGlide);
        Stake(hand, stake);
        Activate(hand);
    }

    /// <summary>A hand's second card begins a new hand at its right, which is returned.</summary>
    /// <param name="stake">What the server has taken; 0 is a free split, and lays the token.</param>
    public PlayerHand Split(PlayerHand hand, decimal stake)
    {
        var added = _all.Except(_inPlay).First();
        _inPlay.Insert(_inPlay.IndexOf(hand) + 1, added);
        _furniture.Trail.Dissmiss();
        hand.Label.Hide();
        added.Ring.MoveTo(hand.Ring.Centre.X, Layout, 1, Timeline, 0);
        added.Row.Take(hand.Row[1]);
        foreach (var each in _inPlay) Lay(each, TimeGlide);
        Stake(added, stake);
        return added;
    }

    public void HideLabels()
    {
        foreach (var hand in _inPlay) hand.Label.Hide();
    }

    /// <summary>Cards and chips are gone: the rings are as they were before the deal.</summary>
    public void Reset(double seconds = TimeGlide)
    {
        HideLabels();
        _inPlay.Clear();
        _inPlay.AddRange(_all[.._atFirst]);
        foreach (var hand in _all)
        {
            hand.Reset();
            hand.Ring.IsVisible = false;
        }
        foreach (var hand in _inPlay) Lay(hand, seconds);
    }

    void Stake(PlayerHand hand, decimal stake)
    {
        if (stake > 0) _furniture.Croupier.Stake(hand.Ring, stake);
        else _furniture.Chips.AddToken(hand.Ring, FreeToken);
    }

    void Lay(PlayerHand hand, double seconds)
    {
        double x = Layout.X[_inPlay.IndexOf(hand)];
        (hand.Ring.IsVisible, hand.Ring.Caption) = (true, _inPlay.Count == _atFirst ? "Ante" : "");
        hand.Ring.MoveTo(x, Layout, hand.Stacks, Timeline, Speed * seconds);
        _furniture.Chips.Follow(hand.Ring, Speed * seconds);
        (hand.Row.CardWidth, hand.Row.Step, hand.Row.Widest) = (Layout.Card, Layout.Step, Layout.Widest);
        hand.Row.Centre = new Point(x, HandLayout.CardsTop + Layout.CardHeight / 2);
        hand.Row.Relay(seconds);
        FramePanel.SetCentre(hand.Label, new Point(x, HandLayout.CardsTop + Layout.CardHeight + LabelBelow));
    }
}
