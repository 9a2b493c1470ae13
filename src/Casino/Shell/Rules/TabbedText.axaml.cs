using Avalonia;

namespace Casino.Shell.Rules;

/// <summary>A scrolling text with a tab for each top heading. A tab scrolls to its heading, and the tabs follow the scrolling.</summary>
public sealed partial class TabbedText : SceneControl
{
    const double TimeScroll = .2;

    /// <summary>The page is wider only where its tabs need it, with room for the chosen one to be bolder.</summary>
    const double NarrowestPage = 632, ChosenTabGrows = 4;

    bool _isFollowing;

    /// <summary>Where a tab has last put the text. Short sections at the end share one place, so it must not choose among them.</summary>
    double _placed;

    public TabbedText() : base(TimeBase.Real)
    {
        InitializeComponent();
        Tabs.SelectionChanged += (_, _) => OnTabItemClick();
        Scroll.ScrollChanged += (_, _) => FollowScrolling();
    }

    /// <summary>The player has gone to another section.</summary>
    public event Action<int>? SectionChanged;

    public int CurrentIndex => Math.Max(0, Tabs.SelectedIndex);

    /// <summary>Shows a text from one of its sections on. Call it when the control can be seen: it measures the text.</summary>
    public void Show(string text, int index = 0)
    {
        Timeline.Stop();
        Page.Text = text;
        Quietly(() =>
        {
            Tabs.Items.Clear();
            foreach (var heading in Page.Headings) Tabs.Items.Add(new Tab { Content = heading.Text });
            Strip.IsVisible = Page.Headings.Count > 1;
            Tabs.Measure(Size.Infinity);
            Width = Math.Max(NarrowestPage, Tabs.DesiredSize.Width + ChosenTabGrows);
            UpdateLayout();
            Tabs.SelectedIndex = Math.Min(index, Page.Headings.Count - 1);
        });
        ScrollTo(PlaceOf(CurrentIndex));
    }

    double PlaceOf(int section) => section == 0 ? 0 : Math.Min(Page.Headings[section].Bounds.Y, Scroll.ScrollBarMaximum.Y);

    void ScrollTo(double y)
    {
        Scroll.Offset = new Vector(0, y);
        _placed = Scroll.Offset.Y;
    }

    void OnTabItemClick()
    {
        if (_isFollowing || Tabs.SelectedIndex < 0) return;
        SoundManager.PlayButtonTapSound();
        double from = Scroll.Offset.Y, to = PlaceOf(CurrentIndex);
        Timeline.Stop();
        Timeline.Tween(TimeScroll, p => ScrollTo(from + (to - from) * p));
        SectionChanged?.Invoke(CurrentIndex);
    }

    void FollowScrolling()
    {
        if (Scroll.Offset.Y == _placed || Page.Headings.Count == 0) return;
        _placed = Scroll.Offset.Y;
        int nearest = Enumerable.Range(0, Page.Headings.Count).Reverse().MinBy(section => Math.Abs(PlaceOf(section) - _placed));
        if (nearest == CurrentIndex) return;
        Quietly(() => Tabs.SelectedIndex = nearest);
        SectionChanged?.Invoke(nearest);
    }

    void Quietly(Action changeTabs)
    {
        _isFollowing = true;
        changeTabs();
        _isFollowing = false;
    }
}
