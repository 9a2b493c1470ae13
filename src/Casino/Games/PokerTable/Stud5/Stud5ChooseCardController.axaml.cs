using Avalonia.Controls;
using Avalonia.Media;

namespace Casino.Games.PokerTable.Stud5;

/// <summary>Asks which of his first two cards the user opens.</summary>
public sealed partial class Stud5ChooseCardController : SceneControl
{
    const double CardWidth = 150;

    readonly ScaleTransform _timeLeft = new();

    public Stud5ChooseCardController()
    {
        InitializeComponent();
        TimeBar.RenderTransform = _timeLeft;
        foreach (var (index, button) in Choices.Children.Cast<Button>().Index())
        {
            button.Click += (_, _) => (Chosen, IsVisible) = (index, false);
            button.PointerEntered += (_, _) => ((Card)button.Content!).DoHightLightEffect(true);
            button.PointerExited += (_, _) => ((Card)button.Content!).DoNormalEffect(true);
        }
    }

    /// <summary>The place of the card that was tapped; the first, when none was.</summary>
    public int Chosen { get; private set; }

    /// <summary>It ends with the choice, or when the time is up.</summary>
    public Sequence Show(IReadOnlyList<int> cards, double seconds)
    {
        foreach (var (index, button) in Choices.Children.Cast<Button>().Index()) button.Content = Card.FaceUp(cards[index], CardWidth);
        IsVisible = true;
        Chosen = 0;
        return Play(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return Play(TimeLimit.Count(Timeline, seconds, left => ShowTime(left / seconds)));
            IsVisible = false;
        }
    }

    void ShowTime(double left) => (_timeLeft.ScaleX, TimeBar.Background) = (left, TurnRing.BrushOf(left));
}
