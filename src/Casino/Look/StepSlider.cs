using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Casino.Look;

/// <summary>A slider between − and +, which move it by <see cref="RangeBase.SmallChange"/>.</summary>
public sealed class StepSlider : RangeBase
{
    protected override Type StyleKeyOverride => typeof(StepSlider);

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        e.NameScope.Get<Button>("PART_Less").Click += (_, _) => SetCurrentValue(ValueProperty, Value - SmallChange);
        e.NameScope.Get<Button>("PART_More").Click += (_, _) => SetCurrentValue(ValueProperty, Value + SmallChange);
    }
}
