using Avalonia.Controls;

namespace Casino.Games.PokerTable.Panels;

/// <summary>Chooses the total of a bet or raise: by slider, and at the tables with a board also by steps and by quarters of the pot.</summary>
public sealed partial class Stud5RaisePanelController : BaseUiController
{
    const double ShowTime = .25;

    decimal _currentPotMoney;
    decimal? _gridStart;

    public Stud5RaisePanelController()
    {
        InitializeComponent();
        Slider.Sound = AudioName.CHIP_MOVE;
        Slider.Changed += OnSliderChanged;
        Less.Click += (_, _) => Slider.Choose(Amount - Slider.Step);
        More.Click += (_, _) => Slider.Choose(Amount + Slider.Step);
        Cancel.Click += (_, _) => Cancelled?.Invoke();
        foreach (var button in PotButtons.Children.Cast<Button>()) button.Click += (_, _) => Slider.Choose(ShareOf(button));
    }

    public event Action? Cancelled;

    public decimal Amount => Slider.GetCurrentValue();

    /// <summary>Opens with the slider alone, whose amounts lie on a grid.</summary>
    /// <param name="gridStart">May lie below the least amount, which can be chosen all the same.</param>
    public void ShowOnGrid(decimal least, decimal most, decimal gridStart, decimal step)
    {
        Less.IsVisible = More.IsVisible = PotButtons.IsVisible = false;
        _gridStart = Math.Ceiling(gridStart);
        Show(least, most, least, step);
    }

    /// <summary>Opens with minus and plus, and with those quarters of the pot that lie above the smallest raise and below the user's chips.</summary>
    public void ShowWithPot(decimal least, decimal most, decimal first, decimal step, decimal potMoney, decimal smallestRaise, decimal userStack)
    {
        _currentPotMoney = potMoney;
        foreach (var button in PotButtons.Children) button.IsVisible = ShareOf(button) > smallestRaise && ShareOf(button) < userStack;
        Show(least, most, first, step);
    }

    public void Dismiss() => IsVisible = false;

    void Show(decimal least, decimal most, decimal first, decimal step)
    {
        Slider.SetRange(least, most);
        Slider.SetAmount(first);
        Slider.Step = Math.Max(1, Math.Round(step));
        ChangePriceBar();
        (Opacity, IsVisible) = (0, true);
        Timeline.Tween(Speed * ShowTime, p => Opacity = p);
    }

    void OnSliderChanged()
    {
        if (_gridStart is { } start && Amount > Slider.Minimum) Slider.SetAmount(start + Math.Ceiling((Amount - start) / Slider.Step) * Slider.Step);
        ChangePriceBar();
    }

    void ChangePriceBar() => AmountText.Text = Utility.ConvertMoneyNormal(Amount);

    decimal ShareOf(Control potButton) => _currentPotMoney * (Grid.GetColumn(potButton) + 1) / 4;
}
