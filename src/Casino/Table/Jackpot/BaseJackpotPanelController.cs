using static Platform.Time.Wait;

namespace Casino.Table.Jackpot;

/// <summary>
/// The jackpot at a table: shows the pot that all players share, and keeps it between its least and its greatest value.
/// A click opens its rules.
/// </summary>
public abstract class BaseJackpotPanelController : SceneControl
{
    const long Least = 5000, ToppedUp = 5002, UsualMax = 5_000_000;
    const double BeforeTopUp = .95;

    readonly JackpotPot _pot = new();
    long _currentValue;

    /// <summary>0 until it could be read, so that every pot makes the table ask again.</summary>
    long _maxValue;

    bool _isLiveJackpot, _isValueKnown;
    JackpotRules? _rules;

    protected BaseJackpotPanelController() : base(TimeBase.Real)
    {
        Content = _pot;
        FramePanel.SetAt(this, new Avalonia.Point(32, 84));
        FramePanel.SetEdge(this, FrameEdge.Left | FrameEdge.Top);
        _pot.Click += (_, _) => OnClickInfo();
    }

    /// <summary>Where the table's own part of the pot is counted.</summary>
    public string JackPotKey { get; set; } = ServerDataKey.Velmaro;

    /// <summary>Which cards decide.</summary>
    public string Rule { get; set; } = "";

    protected abstract IEnumerable<JackpotPrize> Prizes { get; }

    /// <summary>Cards that win the whole pot, for the rules page: a royal flush.</summary>
    protected virtual IReadOnlyList<int> BestHand => [36, 40, 44, 48, 0];

    static string[] PotPath => JackpotController.PathOf(ServerDataKey.Overall);

    static string[] MaxPath => [ServerDataKey.Jackpot, ServerDataKey.Config, ServerDataKey.Max];

    /// <summary>The player's bet goes into the pot. Its chips have been taken before.</summary>
    public void BetJackpot() => ReduceBy(-JackpotController.JackPotBetPrice);

    /// <summary>A prize that was paid leaves the pot.</summary>
    public void DoReward(long money) => ReduceBy(money);

    /// <summary>What a prize is worth now. A pot that could not be read yet counts as a new one.</summary>
    public long WinMoneyOf(JackpotPrize prize) => prize.Of(_isValueKnown ? _currentValue : JackpotController.StartingValue);

    protected override void OnStart() => Play(Open());

    protected override void OnEnd() => JackpotController.RequestUnSubcribeOverall();

    /// <summary>Until the question for the greatest value is answered or has failed, bets count here alone.</summary>
    IEnumerable<Wait> Open()
    {
        yield return Seconds(1);
        long request = ServerDataManager.RequestGetData(MaxPath);
        while (!ServerDataManager.IsFinish(request)) yield return Seconds(.1);
        if (!ServerDataManager.HasFailed(request)) SetMax(ServerDataManager.GetLong(request, true));
        _isLiveJackpot = true;
        JackpotController.RequestSubcribeOverall(OnValueChanged);
    }

    void OnValueChanged(long value)
    {
        _isValueKnown = true;
        Show(value);
        if (value < Least) Timeline.After(BeforeTopUp, TopUp);
        if (value > _maxValue) CutToMax();
    }

    void SetMax(long value) => _maxValue = value > Least ? value : UsualMax;

    /// <summary>Everybody's chips are taken only on the server's word, for both the greatest value and the pot.</summary>
    void CutToMax() => JackpotController.Read(MaxPath, max =>
    {
        SetMax(Utility.ParseLong(max));
        JackpotController.Read(PotPath, pot =>
        {
            if (pot is long value && value > _maxValue) ServerDataManager.SetData(_maxValue, PotPath);
        });
    });

    /// <summary>Every table that sees an empty pot fills it; one that was filled meanwhile keeps what was bet since.</summary>
    void TopUp() => JackpotController.Read(PotPath, pot =>
    {
        if (pot is not long value || value >= Least) return;
        _currentValue = ToppedUp;
        ServerDataManager.SetData(ToppedUp, PotPath);
        ServerDataManager.SetData(ToppedUp, JackpotController.PathOf(JackPotKey));
    });

    void ReduceBy(long value)
    {
        if (!_isLiveJackpot)
        {
            Show(_currentValue - value);
            return;
        }
        ServerDataManager.ReduceBy(value, JackpotController.PathOf(JackPotKey));
        ServerDataManager.ReduceBy(value, PotPath);
    }

    void Show(long value)
    {
        _currentValue = value;
        _pot.Value = Utility.ConvertMoneyNormal(value);
        if (_rules is not null) _rules.Value = _pot.Value;
    }

    void OnClickInfo()
    {
        _rules = Run.Current.Scenes.Current!.GetPopup<JackpotRules>();
        _rules.Value = _pot.Value;
        if (_rules.IsOpen) _rules.Hide();
        else _rules.Show(Rule, Prizes, BestHand);
    }
}
