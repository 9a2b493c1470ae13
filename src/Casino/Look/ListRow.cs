using Avalonia;
using Avalonia.Controls;

namespace Casino.Look;

/// <summary>One row of a list from which one is chosen, with a number at its right; rows of one list share a <see cref="RadioButton.GroupName"/>.</summary>
public sealed class ListRow : RadioButton
{
    public static readonly StyledProperty<int?> CountProperty = AvaloniaProperty.Register<ListRow, int?>(nameof(Count));

    /// <summary>The number shown; a row with 0 shows none and is quiet.</summary>
    public int? Count
    {
        get => GetValue(CountProperty);
        set => SetValue(CountProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(ListRow);
}
