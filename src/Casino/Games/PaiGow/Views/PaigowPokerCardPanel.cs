/*
 * Shows one row of cards with caption and mark in two places: at home, and on a stage in the
 * middle of the table. MoveToShowdown glides the cards to the stage, and DoBlackout or DoNormal
 * brings them back, dimmed or at full strength. Caption and mark exist twice, and ShowHandRank and
 * ShowResult write both copies, so either place is right whenever it fades in. Fade is the common
 * end of all these moves, and Reset clears rank and marks.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Casino.Games.PaiGow.Views;

/// <summary>One row of cards with its caption and its mark: at home, and in the middle of the table while it is compared.</summary>
public sealed class PaigowPokerCardPanel : BaseUiController
{
    const double TimeMove = .5, Faint = .5, StageWidth = 126, StageStep = 136, BesideRow = 34, StageMarkScale = 1.5, CaptionRoom = 400;

    static readonly IBrush _foulGround = new SolidColorBrush(Color.Parse("#5A1512"), .7);

    readonly SerifText _caption = new() { FontSize = 28, LineHeight = 40 };
    readonly SerifText _stageCaption = new() { FontSize = 28, Width = CaptionRoom, TextAlignment = TextAlignment.Right };
    /// <summary>
    /// The render transform enlarges the stage mark without changing its layout size, so
    /// MoveToShowdown has to multiply the width by the same scale.
    /// </summary>
    readonly Mark _mark = new() { Margin = new Thickness(0, 4) }, _stageMark = new() { RenderTransform = new ScaleTransform(StageMarkScale, StageMarkScale) };
    readonly AdvanceTextContentSizeFitter _bubble;
    readonly StackPanel _home;
    readonly FramePanel _stage;

    public PaigowPokerCardPanel()
    {
        _bubble = new AdvanceTextContentSizeFitter(_caption);
        _home = new StackPanel { Orientation = Orientation.Horizontal, Children = { _bubble, _mark } };
        _stage = new FramePanel { IsVisible = false, Opacity = 0, Children = { _stageCaption, _stageMark } };
        Content = new FramePanel { Children = { _home, _stage } };
        IsHitTestVisible = false;
    }

    [ResolveByName]
    public CardRow Row { get; set; } = null!;

    public bool IsUser { get; set; }

    /// <summary>The middle of caption and mark at home.</summary>
    public Point CaptionAt { set => FramePanel.SetCentre(_home, value); }

    /// <summary>
    /// Full opacity is set again here because ShowResult may have dimmed both captions in the hand
    /// before.
    /// </summary>
    public void ShowHandRank(CardHand hand, bool isQualified = true)
    {
        _caption.Foreground = _stageCaption.Foreground = Palette.Get(!isQualified ? "WrongText" : IsUser ? "GoldLit" : "Ivory");
        _bubble.Ground = isQualified ? null : _foulGround;
        _bubble.Opacity = _stageCaption.Opacity = 1;
        _bubble.AnimChangeText(_stageCaption.Text = Utility.GetRankStringFromInt(hand.HandRank, is5Card: true));
    }

    public void HideHandRank() => _bubble.AnimDismiss();

    /// <param name="result">The player's, also at the dealer's hands.</param>
    public void ShowResult(CardHandCompareResult result)
    {
        // The result arrives from the player's side, so the dealer's row turns it round: a
        // player's win shows as Lose here. A draw is the same for both.
        if (!IsUser && result != CardHandCompareResult.Draw) result = result == CardHandCompareResult.Win ? CardHandCompareResult.Lose : CardHandCompareResult.Win;
        foreach (var mark in new[] { _mark, _stageMark }) mark.Show(result, IsUser, word: result == CardHandCompareResult.Draw ? "Tie" : null);
        Timeline.Tween(Speed * TimeMove, p => _stageMark.Opacity = p);
        // Only a winning row stays bright. A draw dims cards and captions just as a loss does, and
        // so does it on both sides.
        if (result == CardHandCompareResult.Win) return;
        _bubble.Opacity = _stageCaption.Opacity = .62;
        foreach (var card in Row.Cards) card.DoBlackoutEffect(true);
    }

    /// <summary>Lies at home at half strength, while other hands are compared.</summary>
    public void DoBlackout() => GoHome(Faint);

    public void DoNormal() => GoHome(1);

    public void MoveToShowdown()
    {
        // Half the width of the row on stage, measured from the centre at 960. Five cards give (4
        // * 136 + 126) / 2 = 335, so their middles run from 688 to 1232. The caption's box then
        // ends 34 before the first card, and the mark begins 34 after the last.
        double y = IsUser ? 576 : 380, half = ((Row.Count - 1) * StageStep + StageWidth) / 2;
        FramePanel.SetCentre(_stageCaption, new Point(960 - half - BesideRow - CaptionRoom / 2, y));
        FramePanel.SetCentre(_stageMark, new Point(960 + half + BesideRow + _stageMark.Width * StageMarkScale / 2, y));
        foreach (var (index, card) in Row.Cards.Index())
        {
            card.GlideTo(new Place { X = 960 - half + StageWidth / 2 + index * StageStep, Y = y, CardWidth = StageWidth }, Speed * TimeMove);
        }
        Fade(cards: 1, home: 0, stage: 1);
    }

    public void Reset()
    {
        HideHandRank();
        _mark.Dissmiss();
        _stageMark.Dissmiss();
    }

    void GoHome(double strength)
    {
        // There is nothing to lay back before the deal, but the fade below is still needed.
        if (Row.Cards.Count > 0) Row.Relay(TimeMove);
        Fade(strength, strength, stage: 0);
    }

    /// <summary>
    /// Starts from the present opacities, so a fade that interrupts another goes on without a jump.
    /// </summary>
    void Fade(double cards, double home, double stage)
    {
        foreach (var card in Row.Cards) card.Pose.FadeTo(cards, Speed * TimeMove);
        var (homeFrom, stageFrom) = (_home.Opacity, _stage.Opacity);
        // The stage must be visible before it can fade in, and is hidden only when the fade is
        // over, or it would vanish at once instead of fading out.
        _stage.IsVisible |= stage > 0;
        Timeline.Tween(Speed * TimeMove, p => (_home.Opacity, _stage.Opacity) = (homeFrom + (home - homeFrom) * p, stageFrom + (stage - stageFrom) * p),
            then: () => _stage.IsVisible = stage > 0);
    }
}
