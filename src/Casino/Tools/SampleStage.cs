using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.LogicalTree;

namespace Casino.Tools;

/// <summary>Shows one sample at a time; the next one ends what the last had running.</summary>
public sealed class SampleStage : SceneControl
{
    public SampleStage()
    {
        (HorizontalContentAlignment, VerticalContentAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        Content = new TextBlock { Classes = { "remark" }, Text = "Samples are shown here" };
    }

    public void ShowCardFaces()
    {
        var row = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 16 };
        row.Children.AddRange(((int[])[0, 5, 38, 43, 44, 49, CardValue.JOKER_ID]).Select(id => Card.FaceUp(id, 126)));
        Show(row);
    }

    public void ShowLetterWave() => Show(new TextJump("Jackpot") { FontSize = 64, Foreground = Palette.Get("GoldLight") });

    /// <summary>Lays a card at a place, counted from the middle, and sets it going.</summary>
    public void ShowMotion(double x, double y, Func<Pose, IEnumerable<Wait>> motion)
    {
        var card = Card.FaceUp(0, 70);
        var holder = new Decorator { Child = card };
        Show(holder);
        var pose = PanelPose.Of(holder).Pose;
        pose.Place(x, y);
        Play(motion(pose));
    }

    public void Show(Control sample)
    {
        Timeline.Stop();
        PartsOnStage().ForEach(part => part.End());
        Content = sample;
        PartsOnStage().ForEach(part => part.Start());
    }

    List<SceneControl> PartsOnStage() => [.. this.GetLogicalDescendants().OfType<SceneControl>()];
}
