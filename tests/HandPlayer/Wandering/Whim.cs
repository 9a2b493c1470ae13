using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Casino.Games.SlotMachine;

namespace HandPlayer.Wandering;

/// <summary>
/// Chooses a wanderer's next step, knowing no table's rules. Mostly it plays: it bets, presses gold buttons and closes
/// what is in the way. Now and then it strays for a few presses, and then anything is as likely as anything else.
/// </summary>
sealed class Whim(Player player, RandomSource chance, bool isPoor)
{
    const double Straying = .04;
    const int LongestStray = 12;

    /// <summary>For how many visits something stays fresh.</summary>
    const int FewVisits = 2, ManyVisits = 6;

    const string Escape = "press Escape";

    static readonly string[] _keys = ["Escape", "Tab", "Enter", "Space", "ArrowRight", "ArrowDown"];

    /// <summary>How often each control beside the game has been pressed.</summary>
    readonly Dictionary<string, int> _visits = [];

    int _strayPresses;

    /// <summary>After a bet was refused, the gold button, which may ask for the same again, is spared for some presses.</summary>
    int _thriftyPresses;

    /// <summary>A kind is chosen first and then one of it, so that fifty spots do not drown one button.</summary>
    enum Kind { Gold, Action, Chip, Felt, Slider, Panel, Bar, Other }

    /// <summary>A dialog says that no free refill is left, or that the chips are too few for a table.</summary>
    public bool IsOfferedAnAd => IsInDialog("watch an ad") || IsPassingOffer;

    /// <summary>An offer that goes away by itself.</summary>
    bool IsPassingOffer => IsInDialog("Not Enough Money, watch ads");

    Screen Screen => player.Screen;

    /// <summary>A line of a hand file; null to let the table go on. The window must have been drawn.</summary>
    public string? Next()
    {
        if (isPoor && IsOfferedAnAd)
        {
            _thriftyPresses = 3;
            if (IsPassingOffer) return null;
            // An offer without a No is accepted by every key: the only way out is to sit down again.
            return Screen.Find("No").Any() ? Escape : $"open {MySceneManager.GetCurrentSceneName()}";
        }
        Control[] controls = [.. Screen.Pressables.Where(Screen.IsReachable)];
        if (isPoor && Array.Exists(controls, IsInSlotMachine)) return Escape;
        var kinds = controls.ToLookup(KindOf);
        if (_strayPresses == 0 && chance.Fraction() < Straying) _strayPresses = chance.Number(1, LongestStray + 1);
        return _strayPresses > 0 ? Stray(kinds) : Play(kinds);
    }

    string? Stray(ILookup<Kind, Control> kinds)
    {
        _strayPresses--;
        if (kinds.Count == 0 || chance.Fraction() < .12) return $"press {OneOf(_keys)}";
        var kind = Choose(kinds, kind => kind switch { Kind.Panel => 12, Kind.Bar when !kinds.Contains(Kind.Panel) => 5, Kind.Slider => 3, _ => 1 })!.Value;
        var control = OneOf([.. kinds[kind]]);
        if (kind != Kind.Bar) return Press(control, kinds);
        bool isVisited = Tempts(control, Screen.Describe(control) == "Settings" ? ManyVisits : FewVisits);
        _strayPresses = isVisited ? _strayPresses + 4 : 0; // to look around in the window that opens
        return isVisited ? Press(control, kinds) : null;
    }

    /// <summary>Windows and panels are slow to build and show little that is new: once it is no longer fresh, each is opened ever more rarely.</summary>
    bool Tempts(Control control, int freshVisits)
    {
        string name = Screen.Describe(control);
        int visits = _visits.GetValueOrDefault(name);
        if (chance.Fraction() * visits * visits > freshVisits * freshVisits) return false;
        _visits[name] = visits + 1;
        return true;
    }

    string? Play(ILookup<Kind, Control> kinds)
    {
        bool isInTheWay = kinds.Contains(Kind.Panel) || IsCovered();
        if (isInTheWay && chance.Fraction() < (kinds.Contains(Kind.Gold) ? .1 : .5)) return Escape;
        double gold = _thriftyPresses-- > 0 ? 1 : 8;
        var kind = Choose(kinds, kind => kind switch { Kind.Gold => gold, Kind.Action => 4, Kind.Chip or Kind.Felt => 3, Kind.Slider or Kind.Panel => 1, Kind.Other => .2, _ => 0 });
        if (kind is null || kind == Kind.Other && chance.Fraction() < .8) return null;
        var control = OneOf(kind == Kind.Chip ? Affordable(kinds[Kind.Chip]) : [.. kinds[kind.Value]]);
        bool isPastime = kind == Kind.Other && BaseGameScene.Instance is { IsGamePlaying: true } && player.Run.Clock.TimeScale >= 1;
        return !isPastime || Tempts(control, FewVisits) ? Press(control, kinds) : null;
    }

    bool IsInDialog(string text) => player.Run.Scenes.Current is not null && DialogManager.GetInstance().Top is { } dialog
        && Screen.TextIn(dialog).Contains(text, StringComparison.OrdinalIgnoreCase);

    /// <summary>Something lies over the middle of the table.</summary>
    bool IsCovered() => player.Window.InputHitTest(new Rect(player.Window.ClientSize).Center) is Visual hit && !IsOnTable(hit);

    string Press(Control control, ILookup<Kind, Control> kinds)
    {
        var point = Screen.PointOn(control);
        string name = Screen.Describe(control);
        if (control is Slider)
        {
            // Low places are likelier: a slider that stakes everything each time ends the wander at once.
            var area = Screen.AreaOf(control);
            return $"drag {Write(point)} to {Write(point.WithX(area.X + area.Width * Math.Pow(chance.Fraction(), 3)))}  # {name}";
        }
        if (control is not Card || chance.Fraction() < .6) return $"click {Write(point)}  # {name}";
        var target = OneOf([.. kinds[Kind.Felt]]);
        return $"drag {Write(point)} to {Write(Screen.PointOn(target))}  # {name} to {Screen.Describe(target)}";
    }

    /// <summary>Chips that leave enough for further bets; at least the smallest.</summary>
    static Control[] Affordable(IEnumerable<Control> tray)
    {
        decimal most = UserController.GetInstance().BankRoll / 50;
        return [.. tray.Cast<ChipBetItem>().OrderBy(chip => chip.ItemBetAmount).Where((chip, index) => index == 0 || chip.ItemBetAmount <= most)];
    }

    static Kind KindOf(Control control) => control switch
    {
        _ when control.Classes.Contains("gold") => Kind.Gold,
        ChipBetItem => Kind.Chip,
        Slider => Kind.Slider,
        _ when !IsOnTable(control) => Kind.Panel,
        _ when control.FindAncestorOfType<TopBarController>() is not null => Kind.Bar,
        _ when control.GetSelfAndVisualAncestors().Any(IsBesideTheGame) => Kind.Other,
        TableButton => Kind.Action,
        _ => Kind.Felt,
    };

    static bool IsBesideTheGame(Visual visual) => visual is UserMoneyPanelOnClick or SpeedPanelController or ChipBetPanelController or PayoutPanelController or BaseJackpotPanelController;

    static bool IsOnTable(Visual visual) => Screen.LayerOf(visual) == Casino.Run.Current.Scenes.Current?.Content;

    static bool IsInSlotMachine(Control control) => !IsOnTable(control) && control.GetVisualAncestors().Any(at => at.GetType().Namespace == typeof(SlotMachineServer).Namespace);

    Kind? Choose(ILookup<Kind, Control> kinds, Func<Kind, double> weightOf)
    {
        double left = chance.Fraction() * kinds.Sum(kind => weightOf(kind.Key));
        return kinds.FirstOrDefault(kind => (left -= weightOf(kind.Key)) < 0)?.Key;
    }

    T OneOf<T>(T[] things) => things[chance.Number(0, things.Length)];

    string Write(Point point) => string.Create(CultureInfo.InvariantCulture, $"{point.X / Screen.Unit:0} {point.Y / Screen.Unit:0}");
}
