using Avalonia.Controls;

namespace Casino.Shell;

// How panels come and go and amounts count up, alike everywhere.
public static partial class Utility
{
    public const double FadeOut = .5;
    const double FadeIn = .35, Arrive = .6;

    /// <summary>Shows a panel: it fades in and settles into its place, a window from below, anything else from a little smaller.</summary>
    public static void AnimShow(Control go, Action? callBack = null)
    {
        var pose = PanelPose.Of(go).Pose;
        bool isWindow = go is PanelWindow;
        pose.SetOpacity(0);
        pose.Place(0, isWindow ? 12 : 0);
        pose.SetScale(isWindow ? 1 : .97);
        AnimFadeIn(go);
        pose.MoveTo(0, 0, Arrive, Eases.BackOut);
        pose.ScaleTo(1, Arrive, Eases.BackOut, then: callBack);
    }

    /// <summary>Shows what dims the table behind a panel: it only fades in, and goes on from where it was fading out.</summary>
    public static void AnimFadeIn(Control go)
    {
        var view = PanelPose.Of(go);
        if (!go.IsVisible) view.Pose.SetOpacity(0);
        view.OnFrame(); // before the panel can be seen
        go.IsHitTestVisible = go.IsVisible = true;
        view.Pose.FadeTo(1, FadeIn);
    }

    /// <summary>
    /// Fades a panel out; from now on clicks go past it. In the end it is hidden, or, when there is a
    /// <paramref name="callback"/>, left to that.
    /// </summary>
    public static void AnimHide(Control go, Action? callback = null)
    {
        go.IsHitTestVisible = false;
        PanelPose.Of(go).Pose.FadeTo(0, FadeOut, then: callback ?? (() => go.IsVisible = false));
    }

    /// <summary>Reports a progress up to 1 about thirty times in all, at the table's speed.</summary>
    public static IEnumerable<Wait> AnimUpdate(double duration, Action<double> updateCallBack, Action finalCallBack, double delay = 0)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        duration *= GetGameSpeed();
        double interval = Math.Min(duration, Math.Max(duration / 30, .02));
        for (double elapsed = 0; elapsed < duration; elapsed += interval)
        {
            updateCallBack(elapsed / duration);
            yield return Wait.Seconds(interval);
        }
        finalCallBack();
    }

    /// <summary>Counts an amount up or down in at most twenty steps; the last step leaves the exact end to <paramref name="endCallBack"/>.</summary>
    public static IEnumerable<Wait> RunAnimMoney(decimal start, decimal endMoney, double duration, Action<decimal> runningCallBack, Action endCallBack)
    {
        decimal whole = (decimal)duration, interval = Math.Min(whole, Math.Max(whole / 20, .05m));
        decimal step = interval <= 0 ? 0 : StepTowards(endMoney - start, interval / whole);
        decimal value = start;
        for (decimal elapsed = 0; elapsed < whole; elapsed += interval)
        {
            value += step;
            if (step > 0 ? value > endMoney : value < endMoney) break;
            runningCallBack(value);
            yield return Wait.Seconds((double)interval);
        }
        endCallBack();
    }

    public static IEnumerable<Wait> RunAnimMoney(TextBlock text, decimal start, decimal endMoney, string prefix, string postFix, double duration)
    {
        void Show(decimal value) => text.Text = prefix + ConvertToKM(value, false) + postFix;
        return RunAnimMoney(start, endMoney, duration, Show, () => Show(Math.Round(endMoney)));
    }

    /// <summary>One step of a counting amount: a part of the way, rounded to tenths, never standing still.</summary>
    internal static decimal StepTowards(decimal way, decimal part) => way switch
    {
        > 0 => Math.Max(.1m, Math.Round(way * part, 1)),
        < 0 => Math.Min(-.1m, Math.Round(way * part, 1)),
        _ => 0,
    };

    /// <summary>What the table's speed makes of a second.</summary>
    internal static double GetGameSpeed() => BaseGameScene.Instance?.GetGameSpeed() ?? 1;
}
