using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Casino.Shell.Widgets;

/// <summary>
/// A drop-down of which only the first entries can be chosen. The others are dimmed but answer, so that the player can
/// be told what is missing.
/// </summary>
public sealed class DropDownPanelController : ComboBox
{
    int _activeIndex = int.MaxValue, _currentIndex = -1;

    public DropDownPanelController()
    {
        SelectionChanged += (_, _) => OnSelectionChanged();
        AddHandler(PointerPressedEvent, (_, e) => e.Handled = EntryOf(e) >= _activeIndex, RoutingStrategies.Tunnel);
        AddHandler(PointerReleasedEvent, (_, e) => OnItemClicked(e), RoutingStrategies.Tunnel);
        AddHandler(KeyDownEvent, (_, e) => { if (e.Key is Key.Enter or Key.Space) OnItemClicked(e); }, RoutingStrategies.Tunnel);
    }

    /// <summary>An entry was clicked: true when it is chosen now.</summary>
    public event Action<bool>? ValueChanged;

    protected override Type StyleKeyOverride => typeof(ComboBox);

    public int GetCurrentIndex() => _currentIndex;

    public void SetCurrentIndex(int index) => SelectedIndex = _currentIndex = index;

    /// <summary>Opens the list with the entries from this one on dimmed.</summary>
    public void Show(int activeIndex)
    {
        SetActiveIndex(activeIndex);
        IsDropDownOpen = true;
    }

    /// <summary>Entries from this one on are dimmed.</summary>
    public void SetActiveIndex(int activeIndex)
    {
        _activeIndex = activeIndex;
        foreach (var container in GetRealizedContainers()) Dim(container, IndexFromContainer(container));
    }

    protected override void PrepareContainerForItemOverride(Control container, object? item, int index)
    {
        base.PrepareContainerForItemOverride(container, item, index);
        Dim(container, index);
    }

    /// <summary>Answers the clicks that change no selection. The list never hears of one on a dimmed entry, and stays open.</summary>
    void OnItemClicked(RoutedEventArgs e)
    {
        if (EntryOf(e) is not { } entry) return;
        e.Handled = entry >= _activeIndex;
        if (e.Handled || entry == _currentIndex) Answer(!e.Handled);
    }

    void OnSelectionChanged()
    {
        if (SelectedIndex == _currentIndex) return;
        bool isEnabled = SelectedIndex < _activeIndex;
        if (isEnabled) _currentIndex = SelectedIndex;
        else SelectedIndex = _currentIndex; // reached with the arrow keys or the wheel
        Answer(isEnabled);
    }

    void Answer(bool isEnabled)
    {
        SoundManager.PlayButtonTapSound();
        ValueChanged?.Invoke(isEnabled);
    }

    int? EntryOf(RoutedEventArgs e) => (e.Source as Visual).FindAncestorOfType<ComboBoxItem>(includeSelf: true) is { } item ? IndexFromContainer(item) : null;

    void Dim(Control container, int index) => container.Opacity = index < _activeIndex ? 1 : .5;
}
