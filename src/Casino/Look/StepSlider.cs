/*
 * Turns two template buttons into steps of a range value, wired when the template is applied.
 */
using Avalonia.Automation;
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
        Bind(e.NameScope.Get<Button>("PART_Less"), "Less", -1);
        Bind(e.NameScope.Get<Button>("PART_More"), "More", 1);
    }

    void Bind(Button button, string name, int direction)
    {
        // The slider's own name is read once here, so a later change does not reach the buttons.
        AutomationProperties.SetName(button, $"{name} {AutomationProperties.GetName(this)}");
        // SetCurrentValue leaves a binding on Value in place.
        button.Click += (_, _) => SetCurrentValue(ValueProperty, Value + (direction * SmallChange));
    }
}
