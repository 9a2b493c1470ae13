using Avalonia;
using Avalonia.Controls;
using static Platform.Time.Wait;

namespace Casino.Games.SlotMachine;

/// <summary>The ring of lights, up the cabinet's left side and down its right. One pattern runs at a time.</summary>
public sealed class SlotMachineLights : SceneControl
{
    const double LightIdleInterval = .5, Frame = 1 / 60.0;
    const int Block = 4;

    static readonly double[] _sockets = [206, 311, 416, 521, 626];

    readonly SlotMachineLightPub[] _listLight =
    [
        .. _sockets.Reverse().Select(y => new SlotMachineLightPub(new Point(152, y))),
        .. _sockets.Select(y => new SlotMachineLightPub(new Point(948, y))),
    ];

    /// <summary>The first light of the block that the chase lit last.</summary>
    int _first;

    public SlotMachineLights() : base(TimeBase.Real)
    {
        var ring = new Canvas();
        ring.Children.AddRange(_listLight);
        Content = ring;
    }

    public void Invite() => Begin(AnimLightIdle());

    public void Chase() => Begin(AnimLightSpin());

    public void Cheer() => Begin(AnimLightWin());

    void Begin(IEnumerable<Wait> pattern)
    {
        Timeline.Stop();
        Play(pattern);
    }

    /// <summary>Left alone, the lights stay on after a while, so that no more frames are drawn.</summary>
    IEnumerable<Wait> AnimLightIdle()
    {
        for (int i = 0; i < BaseTrailController.RestAfter / LightIdleInterval; i++)
        {
            Light(0, i % 2 == 1 ? _listLight.Length : 0);
            yield return Seconds(LightIdleInterval);
        }
    }

    /// <summary>A block of lights races round the ring and slows down with the reels.</summary>
    IEnumerable<Wait> AnimLightSpin()
    {
        double framesPerStep = 1;
        int frames = 0, next = 0;
        for (double left = 4.15; left >= 0; left -= Frame)
        {
            int pace = left > 3 ? 2 : 1;
            frames += pace;
            if (frames >= framesPerStep)
            {
                Light(_first = next, Block);
                frames = 0;
                next = next + pace + Block > _listLight.Length ? 0 : next + pace;
                if (left < 2.5) framesPerStep *= 1.55;
            }
            yield return OneFrame;
        }
    }

    IEnumerable<Wait> AnimLightWin()
    {
        for (int i = 0; i < 8; i++)
        {
            Light(0, i % 2 == 0 ? _listLight.Length : 0);
            yield return Seconds(.22);
        }
        Light(_first, Block);
    }

    void Light(int first, int count)
    {
        for (int i = 0; i < _listLight.Length; i++) _listLight[i].Switch(i >= first && i < first + count);
    }
}
