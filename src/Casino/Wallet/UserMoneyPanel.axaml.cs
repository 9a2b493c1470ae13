namespace Casino.Wallet;

/// <summary>An amount of the player's chips with its name; it counts to each new value in about ten steps.</summary>
public sealed partial class UserMoneyPanel : SceneControl
{
    const double BetweenSteps = .05, TimeForTaps = 10;
    const int TapsForTest = 11;

    decimal _currentValue, _nextValue;

    /// <summary>The taps of a series on the test button, and the real time of its first.</summary>
    int _count;
    double _lastTimeTap = double.NegativeInfinity;

    public UserMoneyPanel() : base(TimeBase.Real) => InitializeComponent();

    public string? Label
    {
        get => LabelText.Text;
        set => LabelText.Text = value;
    }

    /// <summary>Ends a count in the short form from 10,000 on, not only above 99,999.</summary>
    public bool ConvertKM { get; set; }

    /// <summary>Counts to an amount. It starts from the previous target, not from the figure on the screen.</summary>
    public void UpdateMoneyValue(decimal nextValue, bool isWinMoney = false)
    {
        Timeline.Stop();
        (_currentValue, _nextValue) = (_nextValue, nextValue);
        if (isWinMoney) SoundManager.PlayKachingSound();
        Play(Count());
    }

    /// <summary>Counts to an amount, unless it is on its way there already.</summary>
    public void CountTo(decimal money)
    {
        if (money != _nextValue) UpdateMoneyValue(money);
    }

    public void Inc(decimal increasedValue) => UpdateMoneyValue(_nextValue + increasedValue);

    /// <summary>Shows an amount at once; the next count starts there.</summary>
    public void SetMoney(decimal money)
    {
        Timeline.Stop();
        _currentValue = _nextValue = money;
        MoneyText.Text = Utility.ConvertMoneyNormal(money);
    }

    /// <summary>The amount as far as it has been counted.</summary>
    public decimal GetCurrentBetMoney() => _currentValue;

    /// <summary>For whoever tests the ads: eleven taps within ten seconds open the test panel.</summary>
    public void OnClickTest()
    {
        double now = Run.Current.Clock.RealTime;
        if (now - _lastTimeTap > TimeForTaps) (_lastTimeTap, _count) = (now, 0);
        if (++_count < TapsForTest) return;
        _count = 0;
        AdTestPanel.Show();
    }

    IEnumerable<Wait> Count()
    {
        decimal way = _nextValue - _currentValue;
        decimal step = Math.Abs(way) < 10 ? Math.Sign(way) * .2m : Utility.StepTowards(way, .1m);
        while (Math.Abs(_nextValue - _currentValue) > Math.Abs(step))
        {
            _currentValue += step;
            MoneyText.Text = $"{Math.Round(_currentValue):0}";
            yield return Wait.Seconds(BetweenSteps);
        }
        _currentValue = _nextValue;
        MoneyText.Text = ConvertKM ? Utility.ConvertToKM(Math.Round(_nextValue), false) : Utility.ConvertMoneyNormal(_nextValue);
    }
}
