using System.Globalization;
using Casino.Games;

namespace HandPlayer.Wandering;

/// <summary>
/// Plays by chance and watches what must always be so. All that it does are steps of a hand file, so that they can be
/// played again.
/// </summary>
sealed class Wanderer : IDisposable
{
    const int RichChips = 250_000, PoorChips = 300;

    /// <summary>Minutes without a deal after which a table counts as dead.</summary>
    const double DeadMinutes = 15;

    /// <summary>Who is offered an ad this often between two deals can afford no bet.</summary>
    const int RefusalsOfTheBroke = 8;

    /// <summary>Seconds that a row of bets may take to be laid, and a display to count to the new amount.</summary>
    const double CountingTime = 6;

    /// <summary>Looking at the layout takes longer than a press.</summary>
    const int PressesBetweenLooks = 3;

    readonly Wander _wander;
    readonly RandomSource _chance;
    readonly Hand _hand;
    readonly Whim _whim;
    readonly List<string> _steps = [];
    BaseGameScene? _table;
    int _dealtAtTable, _nextLook, _refusals;
    double _pause, _sinceDeal;
    bool _isRefused;

    /// <param name="dealt">The hands that earlier players of this wander have had.</param>
    public Wanderer(Wander wander, RandomSource chance, int dealt)
    {
        (_wander, _chance, Dealt) = (wander, chance, dealt);
        string edition = wander.IsSingle ? "single" : "all";
        _hand = new Hand(new HandFile("", $"edition {edition}\nopen {wander.Scene}\n{(wander.IsThroughHouse ? "restart" : "")}"), null);
        _whim = new Whim(_hand.Player, _chance, wander.IsPoor);
        _steps.Add($"edition {edition}");
    }

    public int Dealt { get; private set; }

    public int Presses { get; private set; }

    Player Player => _hand.Player;

    static bool IsInHand => BaseGameScene.Instance is { IsGamePlaying: true };

    bool IsDone => Dealt >= _wander.Hands + (IsInHand ? 1 : 0);

    bool IsBroke => _wander.IsPoor && !IsInHand && _refusals >= (_sinceDeal > DeadMinutes * 60 ? 1 : RefusalsOfTheBroke);

    /// <summary>Plays until the wander has its hands, or this player is broke.</summary>
    public void Play()
    {
        try
        {
            Do($"chips {(_wander.IsPoor ? PoorChips : RichChips)}");
            Open(_wander.Scene);
            while (!IsDone && !IsBroke) TakeTurn();
        }
        catch (Exception e)
        {
            NotePause();
            string reason = $"{_wander}: after {Dealt} hands: {_hand.Explain(e, _wander.Name)}";
            throw new HandFailure(string.Join('\n', reason.Split('\n').Select(line => $"# {line}").Concat(_steps)), e);
        }
    }

    public void Dispose() => _hand.Dispose();

    void TakeTurn()
    {
        if (_sinceDeal > DeadMinutes * 60) throw new HandFailure($"For {DeadMinutes} minutes no hand was dealt.");
        Wait(Math.Round(.1 + 2 * Math.Pow(_chance.Fraction(), 3), 1));
        CheckMoney();
        if (BaseGameScene.Instance is { IsGamePlaying: false } && PageCheck.FaultOf(Utility.GetCurrentGameType()) is { } fault) throw new HandFailure(fault);
        Travel();
        Player.Draw();
        if (Presses >= _nextLook) CheckLayout();
        if (_wander.IsPoor) StayPoor();
        if (_whim.Next() is { } step)
        {
            Presses++;
            Do(step);
        }
        CountHands();
    }

    void CheckMoney()
    {
        if (UserController.GetInstance().BankRoll is < 0 and var debt) throw new HandFailure($"The bankroll is {debt}.");
        for (double waited = 0; MoneyFault() is { } fault; waited += .2)
        {
            if (waited > CountingTime) throw new HandFailure(fault);
            Wait(.2);
        }
    }

    /// <summary>A hand moves the bankroll by what it shows, and between two hands the display tells what is held.</summary>
    static string? MoneyFault()
    {
        if (BaseGameScene.Instance is not { } table) return null;
        if (table.Money.Fault is { } fault) return fault;
        if (table.IsGamePlaying || DialogManager.GetInstance().Top is not null) return null; // the table learns of a refill when its dialog closes
        decimal shown = table.Furniture.MoneyPanel.GetCurrentBetMoney(), bet = table.Money.Promised, held = UserController.GetInstance().BankRoll;
        return shown + bet == held ? null : $"{shown} chips are shown and {bet} lie on the table, but {held} are held.";
    }

    void CheckLayout()
    {
        _nextLook = Presses + PressesBetweenLooks;
        if (!Player.CheckLayout()) _pause += Player.SecondLook;
    }

    /// <summary>A wander at one table soon comes back from any other; one through the house moves on.</summary>
    void Travel()
    {
        if (!_wander.IsThroughHouse)
        {
            if (MySceneManager.GetCurrentSceneName() != _wander.Scene && _chance.Fraction() < .2) Open(_wander.Scene);
        }
        else if (_chance.Fraction() < .01) Open(TableList.All.Keys.ElementAt(_chance.Number(0, TableList.All.Count)));
        else if (_chance.Fraction() < .003) Do("restart");
    }

    void Open(string scene)
    {
        CountHands();
        Note($"open {scene}");
        Player.Open(scene, _wander.Make);
    }

    /// <summary>Gives up the free refills, which a new day brings back, and counts the offers of an ad.</summary>
    void StayPoor()
    {
        if (UserController.GetInstance().TimeRefillMoney > 0) Do("refills 0");
        if (_whim.IsOfferedAnAd && !_isRefused) _refusals++;
        _isRefused = _whim.IsOfferedAnAd;
    }

    void CountHands()
    {
        if (BaseGameScene.Instance != _table) (_table, _dealtAtTable) = (BaseGameScene.Instance, 0);
        if (_table is null || _table.SessionRoundCount == _dealtAtTable) return;
        if (_wander.IsThroughHouse || MySceneManager.GetCurrentSceneName() == _wander.Scene) Dealt += _table.SessionRoundCount - _dealtAtTable;
        (_dealtAtTable, _sinceDeal, _refusals) = (_table.SessionRoundCount, 0, 0);
    }

    void Wait(double seconds)
    {
        _pause += seconds;
        _sinceDeal += seconds;
        Player.Wait(seconds);
    }

    void Do(string step)
    {
        Note(step);
        _hand.Play(new HandFile("", step).Steps[0]);
    }

    void Note(string step)
    {
        NotePause();
        _steps.Add(step);
    }

    void NotePause()
    {
        if (_pause > 0) _steps.Add(string.Create(CultureInfo.InvariantCulture, $"wait {_pause:0.0}"));
        _pause = 0;
    }
}
