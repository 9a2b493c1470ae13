using Avalonia.Controls;

namespace Casino.Shell.Widgets;

/// <summary>
/// A drop-down of which only the first entries can be chosen. The others are dimmed but answer, so that the player can
/// be told what is missing.
/// </summary>
public sealed class DropDownPanelController : ComboBox
{
    int _activeIndex = int.MaxValue, _currentIndex = -1;

    public DropDownPanelController() => SelectionChanged += (_, _) => OnItemClicked();

    /// <summary>An entry was clicked: true when it is chosen now.</summary>
    public event Action<bool>? ValueChanged;

    protected override Type StyleKeyOverride => typeof(ComboBox);

    public int GetCurrentIndex() => _currentIndex;

    public void SetCurrentIndex(int index) => SelectedIndex = _currentIndex = index;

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

    void OnItemClicked()
    {
        if (SelectedIndex == _currentIndex) return;
        bool isEnabled = SelectedIndex < _activeIndex;
        if (isEnabled) _currentIndex = SelectedIndex;
        else SelectedIndex = _currentIndex;
        SoundManager.PlayButtonTapSound();
        ValueChanged?.Invoke(isEnabled);
    }

    void Dim(Control container, int index) => container.Opacity = index < _activeIndex ? 1 : .5;
}
