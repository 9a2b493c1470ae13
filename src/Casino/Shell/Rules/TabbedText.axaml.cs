using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Casino.Shell.Rules;

/// <summary>A scrolling text with a tab for each top heading. A tab scrolls to its heading, and the tabs follow the scrolling.</summary>
public sealed partial class TabbedText : SceneControl
{
    const double TimeScroll = .2;

    bool _isFollowing;

    /// <summary>Where a tab has last put the text. Short sections at the end share one place, so it must not choose among them.</summary>
    double _placed;

    public TabbedText() : base(TimeBase.Real)
    {
        InitializeComponent();
        Tabs.SelectionChanged += (_, _) => OnTabItemClick();
        Scroll.ScrollChanged += (_, _) => FollowScrolling();
        TabScroll.ScrollChanged += (_, _) => Arrows.IsVisible = TabScroll.Extent.Width > Strip.Bounds.Width;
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
        (Tabs.SelectedItem as Tab)?.BringIntoView();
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

    void OnClickPrevious(object? sender, RoutedEventArgs e) => Tabs.SelectedIndex = Math.Max(CurrentIndex - 1, 0);

    void OnClickNext(object? sender, RoutedEventArgs e) => Tabs.SelectedIndex = Math.Min(CurrentIndex + 1, Tabs.ItemCount - 1);
}
