using Avalonia;
using Avalonia.Layout;
using Avalonia.Media;
using Casino.Stats.StatReporter;

namespace Casino.Table.Captions;

/// <summary>
/// The caption that floats up beside some cards and names their hand. A table whose hands are named in another way
/// finds the words itself and shows them with <see cref="ShowCustom"/>.
/// </summary>
public sealed class HandRankItem : BaseUiController
{
    const double ComesFromBelow = 40, Room = 460, LeastRoom = 148, LeftmostX = 348, RightmostX = 1610;

    /// <summary>The games whose royal flushes are counted by their caption; others count their own.</summary>
    static readonly HashSet<GameType> _countsHere =
    [
        GameType.VELMARO, GameType.CARIBEAN_POKER, GameType.PAI_GOW_POKER, GameType.THREE_CARD_POKER,
        GameType.THREE_CARD_HOLDEM, GameType.LET_IT_RIDE, GameType.MIS_STUD, GameType.BONUS_SIX, GameType.STUD5,
        GameType.CRAZY_FOUR, GameType.FOUR_CARD_POKER,
    ];

    readonly SerifText _caption = new() { TextWrapping = TextWrapping.Wrap };
    readonly TranslateTransform _place = new();
    int _handOfRoyalFlush = -1;

    public HandRankItem()
    {
        IsVisible = IsHitTestVisible = false;
        ClipToBounds = false;
        RenderTransform = _place;
        Content = _caption;
    }

    /// <summary>Where the caption ends, left of its cards. It breaks before it reaches the payout panel.</summary>
    public Point EndsAt
    {
        get;
        set => Lay(field = value, -1, Math.Min(Room, value.X - LeftmostX));
    }

    /// <summary>Where it begins, right of its cards. It breaks before it reaches the shoe.</summary>
    public Point BeginsAt
    {
        get;
        set => Lay(field = value, 1, Math.Min(Room, RightmostX - value.X));
    }

    /// <summary>Its middle, above or below its cards.</summary>
    public Point Centre
    {
        get;
        set => Lay(field = value, 0, Room);
    }

    public string Text => _caption.Text ?? "";

    /// <summary>Names a hand; the player's own royal flush is written down, once a hand however often it is shown.</summary>
    public void ShowPokerHandRank(CardHand rank, GameType game, bool isMyUserRank, bool isThreeCard)
    {
        ShowCustom(Utility.GetRankStringFromInt(rank.HandRank, !isThreeCard));
        int hand = UserController.GetInstance().HandCount;
        if (!isMyUserRank || rank.HandRank < CardHandRank.ROYAL_FLUSH_RANK || hand == _handOfRoyalFlush) return;
        if (!_countsHere.Contains(game)) return;
        ((BaseStatReporterPoker)Utility.GetStatReporterFromGameType(game)).ReportRoyalFlush();
        _handOfRoyalFlush = hand;
    }

    /// <param name="lifeTime">Seconds of real time after which the caption goes by itself; 0 leaves it to the table.</param>
    public void ShowCustom(string customRank, double lifeTime = 0)
    {
        Timeline.Stop();
        SetLetters(28, 36, FontWeight.Normal);
        _caption.Text = customRank;
        IsVisible = true;
        EvenOutLines();
        Timeline.Tween(.75 * Speed, p =>
        {
            _place.Y = ComesFromBelow * (1 - p);
            Opacity = Math.Min(1, p);
        }, Eases.BackOut);
        if (lifeTime > 0) Timeline.AfterReal(lifeTime, Dissmiss);
    }

    /// <summary>The points of a hand, larger than words.</summary>
    public void ShowTotal(int point)
    {
        ShowCustom($"{point}");
        SetLetters(38, 52, FontWeight.SemiBold);
    }

    /// <summary>A large figure that stands still, for it changes with every card.</summary>
    public void ShowBaccaratHankRank(int point)
    {
        SetLetters(49, 56, FontWeight.SemiBold);
        _caption.Text = $"{point}";
        IsVisible = true;
    }

    public void Dissmiss() => IsVisible = false;

    void SetLetters(double size, double lineHeight, FontWeight weight) => (_caption.FontSize, _caption.LineHeight, _caption.FontWeight) = (size, lineHeight, weight);

    /// <summary>A name that needs two lines breaks where they are most alike: it gets no more room than two lines take.</summary>
    void EvenOutLines()
    {
        const double Step = 10;
        double width = double.IsNaN(Width) ? Room : Width;
        if (LinesIn(width) == 2)
            while (width > LeastRoom && LinesIn(width - Step) == 2) width -= Step;
        _caption.MaxWidth = width;

        int LinesIn(double room)
        {
            _caption.MaxWidth = room;
            _caption.Measure(Size.Infinity);
            return _caption.TextLayout.TextLines.Count;
        }
    }

    /// <param name="side">Where the text lies from its point: -1 left, 0 round it, 1 right.</param>
    void Lay(Point point, int side, double room)
    {
        Width = Math.Max(room, LeastRoom);
        (_caption.TextAlignment, _caption.HorizontalAlignment) = side switch
        {
            < 0 => (TextAlignment.Right, HorizontalAlignment.Right),
            0 => (TextAlignment.Center, HorizontalAlignment.Center),
            _ => (TextAlignment.Left, HorizontalAlignment.Left),
        };
        FramePanel.SetCentre(this, point + new Point(side * Width / 2, 0));
    }
}
