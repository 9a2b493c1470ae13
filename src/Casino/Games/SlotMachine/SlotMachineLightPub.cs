using Avalonia;
using Avalonia.Controls;

namespace Casino.Games.SlotMachine;

/// <summary>A light of the cabinet. Like a filament it glows on for a moment, which keeps a fast chase from flickering.</summary>
public sealed class SlotMachineLightPub : Canvas
{
    const double Size = 128;

    readonly Pose _glow;
    bool _isOn;

    public SlotMachineLightPub(Point centre)
    {
        var lit = SlotMachineSprite.At(centre, "slot/light-on", Size);
        Children.AddRange([SlotMachineSprite.At(centre, "slot/light-off", Size), lit]);
        _glow = PanelPose.Of(lit).Pose;
        _glow.SetOpacity(0);
    }

    public void Switch(bool isOn)
    {
        if (isOn != _isOn) _glow.FadeTo(isOn ? 1 : 0, isOn ? .04 : .3);
        _isOn = isOn;
    }
}
