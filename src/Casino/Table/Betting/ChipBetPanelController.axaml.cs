using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using static Platform.Time.Wait;

namespace Casino.Table.Betting;

/// <summary>
/// The tray with the player's chips: nine in sight, more at either end. It always stays in sight; outside betting
/// it is dim and does nothing.
/// </summary>
public partial class ChipBetPanelController : SceneControl
{
    const int InSight = 9;
    const double Step = 92, ScrollSeconds = .45;

    /// <summary>How far the row is scrolled when the player has more than an amount; the large chips lie at its end.</summary>
    static readonly (decimal MoreThan, double Position)[] _positions =
    [
        (GameSetting.OneTrillion, 1),
        (50 * GameSetting.OneBillion, .73),
        (GameSetting.OneBillion, .626),
        (50 * GameSetting.OneMillion, .502),
        (GameSetting.OneMillion, .377),
        (50_000, .251),
        (GameSetting.OneThousand, .126),
        (decimal.MinValue, 0),
    ];

    readonly TranslateTransform _shift = new();
    readonly List<ChipBetItem> _listChipBet = [];
    ChipBetItem? _chosen;
    decimal _userMoney;
    double _shown;
    int _first, _suitable;
    bool _isAlive, _isShowingIn;
    Tween? _scroll;

    public ChipBetPanelController()
    {
        InitializeComponent();
        Row.RenderTransform = _shift;
        Left.Click += (_, _) => ScrollTo(0);
        Right.Click += (_, _) => ScrollTo(_listChipBet.Count);
        Fill(ChipPool.Usual);
    }

    int Last => _listChipBet.Count - InSight;

    /// <summary>Puts chips of these values into the tray, the smallest first.</summary>
    public void Fill(IEnumerable<long> values)
    {
        _listChipBet.Clear();
        _listChipBet.AddRange(values.Select(chip => new ChipBetItem { ItemBetAmount = chip }));
        for (int i = 0; i < _listChipBet.Count; i++)
        {
            Canvas.SetLeft(_listChipBet[i], i * Step + (Step - ChipFace.Size) / 2);
            Canvas.SetTop(_listChipBet[i], 20);
        }
        Row.Children.Clear();
        Row.Children.AddRange(_listChipBet);
        ShowFrom(0);
        UpdateButtons();
    }

    /// <summary>At tables where a chip is chosen first and laid afterwards: chooses the one of this value, if there is one.</summary>
    public void HighlightItem(long money)
    {
        _chosen = _listChipBet.Find(chip => chip.ItemBetAmount == money);
        foreach (var chip in _listChipBet) chip.Classes.Set("selected", chip == _chosen);
    }

    /// <summary>The value of the chosen chip, or else of the smallest.</summary>
    public long GetCurrentSelectedChipBetMoney() => (_chosen ?? _listChipBet[0]).ItemBetAmount;

    /// <summary>Betting is open: the chips can be tapped.</summary>
    public virtual void Show() => SetAlive(true);

    /// <summary>Betting is closed.</summary>
    public void Dissmiss() => SetAlive(false);

    /// <summary>The chips appear one after another; until the last is there, none can be tapped.</summary>
    public void InitListChipBet() => Play(AnimShowIn());

    /// <summary>Dims the chips that cost more than the player can still stake, and scrolls to those that suit.</summary>
    public void UpdateChipBetAvailStatus(decimal userMoney)
    {
        _userMoney = userMoney;
        if (!_isShowingIn) UpdateChips();

        // Only when it changes: the row must not slide away under a player who has scrolled and taps twice.
        int suitable = (int)(_positions.First(row => userMoney > row.MoreThan).Position * Last);
        if (suitable == _suitable) return;
        _suitable = suitable;
        int chosen = _listChipBet.IndexOf(_chosen!);
        ScrollTo(chosen < 0 ? suitable : Math.Clamp(suitable, chosen - InSight + 1, chosen)); // a chosen chip stays in sight
    }

    protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
    {
        base.OnPointerWheelChanged(e);
        if (_isAlive) ScrollTo(_first - Math.Sign(e.Delta.Y));
        e.Handled = true;
    }

    IEnumerable<Wait> AnimShowIn()
    {
        _isShowingIn = true;
        Row.IsVisible = true;
        UpdateButtons();
        foreach (var chip in _listChipBet) chip.Hide();
        ScrollTo(_suitable = 0);
        yield return Seconds(.1);
        _userMoney = UserController.GetInstance().BankRoll;
        foreach (var chip in _listChipBet)
        {
            chip.Init();
            UpdateChip(chip);
            yield return Seconds(.1);
        }
        _isShowingIn = false;
        UpdateButtons();
        UpdateChipBetAvailStatus(UserController.GetInstance().BankRoll);
    }

    void SetAlive(bool isAlive)
    {
        _isAlive = isAlive;
        Row.IsVisible |= isAlive;
        UpdateButtons();
        if (!_isShowingIn) UpdateChips();
    }

    void UpdateChips()
    {
        foreach (var chip in _listChipBet) UpdateChip(chip);
    }

    void UpdateChip(ChipBetItem chip)
    {
        if (_isAlive) chip.UpdateAvailabilityStatus(_userMoney);
        else chip.Dissmiss();
    }

    void ScrollTo(int first)
    {
        _first = Math.Clamp(first, 0, Last);
        UpdateButtons();
        double from = _shown;
        _scroll?.Stop();
        _scroll = Timeline.Tween(ScrollSeconds, p => ShowFrom(from + (_first - from) * p));
    }

    /// <summary>Chips out of sight are hidden: nobody can tap or reach them.</summary>
    void ShowFrom(double first)
    {
        _shown = first;
        _shift.X = -first * Step;
        for (int i = 0; i < _listChipBet.Count; i++) _listChipBet[i].IsVisible = i > first - 1 && i < first + InSight;
    }

    void UpdateButtons()
    {
        Row.IsEnabled = _isAlive && !_isShowingIn;
        Left.IsEnabled = _isAlive && _first > 0;
        Right.IsEnabled = _isAlive && _first < Last;
    }
}
