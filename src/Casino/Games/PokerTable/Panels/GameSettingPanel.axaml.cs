using Avalonia.Controls;

namespace Casino.Games.PokerTable.Panels;

/// <summary>The set-up of a table with seats, from which each hand is started. A table adds a last row of its own.</summary>
public sealed partial class GameSettingPanel : UserControl
{
    /// <summary>The seconds of a turn without a limit.</summary>
    public const int NoTimeLimit = 99999;

    /// <summary>The stake is lowered until the wallet holds so many.</summary>
    const int StakesInWallet = 200;
    const int LeastPlayers = 2, LeastTime = 10, FirstMaxRaise = 3;

    SetUpOptions? _options;

    /// <summary>The stake that the player has chosen, to which a refill lifts a lowered one again.</summary>
    long _wantedStake;

    public GameSettingPanel()
    {
        InitializeComponent();
        StakeRow.Changed += () => _wantedStake = Stake;
        StartButton.Click += (_, _) => Confirmed?.Invoke();
    }

    /// <summary>Its gold button was pressed.</summary>
    public event Action? Confirmed;

    public Controls LastRow => LastRowPanel.Children;

    public bool IsOpen { get; private set; }

    public int PlayerCount => PlayerRow.Value;

    public int Stake => StakeRow.Value;

    public int TurnDuration => Options.CanDisableTime && TimeRow.IsAtEnd ? NoTimeLimit : TimeRow.Value;

    public int MaxRaise => RaiseRow.Value;

    static decimal Affordable => UserController.GetInstance().BankRoll / StakesInWallet;

    SetUpOptions Options => _options!;

    /// <summary>Reads the stored choices.</summary>
    public void Init(SetUpOptions options)
    {
        _options = options;
        Title.Text = Utility.GetGameName();
        _wantedStake = options.IsStakeInt ? MyPlayerDataSaver.GetInt(options.StakeKey, options.FirstStake) : MyPlayerDataSaver.GetLong(options.StakeKey, options.FirstStake);
        if (options.CanDisableTime) TimeRow.EndText = "Disable";
        else StakeRow.Remark.Text = $"{GameSetting.STUD5_MAX_STAKE}";
        PlayerRow.Set(LeastPlayers, options.MaxPlayers, MyPlayerDataSaver.GetInt(PlayerPrefKey.Stud5PlayerCount, options.MaxPlayers));
        TimeRow.Set(LeastTime, GameSetting.STUD5_MAX_TURN_DURATION, MyPlayerDataSaver.GetInt(options.TimeKey, options.FirstTime));
        RaiseRow.IsVisible = options.RaiseKey is not null;
        if (options.RaiseKey is { } key) RaiseRow.Set(1, GameSetting.TEXAS_HOLDEM_MAX_RAISE, MyPlayerDataSaver.GetInt(key, FirstMaxRaise));
        FitStake();
    }

    /// <summary>Lowers a stake that is too high for the wallet. False when even the least is.</summary>
    public bool FitStake() => SetStake(_wantedStake <= Affordable ? _wantedStake : (long)Math.Ceiling(Affordable) - 1);

    /// <summary>The range follows the bankroll, and the stake stays.</summary>
    public void FitRange() => SetStake(Stake);

    /// <summary>During a hand its button only says OK.</summary>
    public void Show(bool isGamePlaying)
    {
        StartButton.Caption = isGamePlaying ? "OK" : "Start";
        if (!IsOpen) Utility.AnimShow(this);
        IsEnabled = IsOpen = true;
    }

    public void Dimiss()
    {
        if (!IsOpen) return;
        IsEnabled = IsOpen = false;
        Utility.AnimHide(this);
    }

    public void SaveData()
    {
        if (Options.IsStakeInt) MyPlayerDataSaver.SetInt(Options.StakeKey, Stake);
        else MyPlayerDataSaver.SetLong(Options.StakeKey, Stake);
        MyPlayerDataSaver.SetInt(PlayerPrefKey.Stud5PlayerCount, PlayerCount);
        MyPlayerDataSaver.SetInt(Options.TimeKey, TurnDuration);
        if (Options.RaiseKey is { } key) MyPlayerDataSaver.SetInt(key, MaxRaise);
    }

    bool SetStake(long stake)
    {
        StakeRow.Set(1, (int)Math.Clamp(Options.IsStakeCapped ? Affordable : decimal.MaxValue, 1, GameSetting.STUD5_MAX_STAKE), stake);
        return stake >= 1;
    }
}
