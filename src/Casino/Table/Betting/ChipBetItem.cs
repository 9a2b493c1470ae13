/*
 * Shows one chip whose value is ItemBetAmount and broadcasts that value when clicked. Its owner
 * drives the opacity through Init, UpdateAvailabilityStatus, Dissmiss and Hide, while a click only
 * plays a short dip in scale. Both effects run on one timeline but keep separate tweens, so a tap
 * does not interrupt a fade.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;

namespace Casino.Table.Betting;

/// <summary>A chip of the tray. A tap offers its value to the table, whether or not the player has as much.</summary>
public class ChipBetItem : Button
{
    public static readonly StyledProperty<long> ItemBetAmountProperty = AvaloniaProperty.Register<ChipBetItem, long>(nameof(ItemBetAmount));

    const double DipSeconds = .2, FadeSeconds = .35;

    readonly Timeline _timeline = new(Run.Current.Clock);
    readonly ScaleTransform _scale = new();
    Tween? _fade, _dip;

    public long ItemBetAmount
    {
        get => GetValue(ItemBetAmountProperty);
        set => SetValue(ItemBetAmountProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(ChipBetItem);

    /// <summary>The chip appears, faintly at first.</summary>
    public void Init()
    {
        // A fade still running would overwrite the opacity set here on its next step.
        _fade?.Stop();
        Opacity = .25;
    }

    /// <summary>A chip that costs more than the player has left is dimmed.</summary>
    public void UpdateAvailabilityStatus(decimal userMoney) => FadeTo(userMoney >= ItemBetAmount ? 1 : .5);

    /// <summary>Outside betting.</summary>
    public void Dissmiss() => FadeTo(.34);

    public void Hide()
    {
        _fade?.Stop();
        Opacity = 0;
    }

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        // The dip scales this template part alone, so the template must contain a control named
        // PART_Tapped.
        e.NameScope.Get<Control>("PART_Tapped").RenderTransform = _scale;
    }

    protected override void OnClick()
    {
        base.OnClick();
        _dip?.Stop();
        // Scale runs from 1 down to .6 at p = .5 and back to 1.
        _dip = _timeline.Tween(DipSeconds, p => _scale.ScaleX = _scale.ScaleY = .6 + .4 * Math.Abs(1 - 2 * p), Eases.Linear);
        Messenger.Broadcast(MessengerDefine.ChipBetClick, ItemBetAmount);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ItemBetAmountProperty) AutomationProperties.SetAutomationId(this, $"chip-{ItemBetAmount}");
    }

    void FadeTo(double opacity)
    {
        _fade?.Stop();
        // Read after the stop, so a new fade continues from the opacity already reached, without a
        // jump.
        double from = Opacity;
        _fade = _timeline.Tween(FadeSeconds, p => Opacity = from + (opacity - from) * p, Eases.Linear);
    }
}
