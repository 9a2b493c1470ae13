/*
 * Shows a caption with figures that count up from zero. SetInfo is for a count out of a total with
 * a percentage, ShowBasic for a single number or an amount of money; both start with Begin, so an
 * item can be given new figures.
 */
using System.Globalization;

namespace Casino.Stats.Pages;

/// <summary>One row of statistics; its figures count up. Rows in one <c>Grid.IsSharedSizeScope</c> align their figures.</summary>
public sealed partial class StatInfoItem : SceneControl
{
    const double TimeCount = 1;

    public StatInfoItem() : base(TimeBase.Real) => InitializeComponent();

    /// <summary>The least room for the caption.</summary>
    public double CaptionWidth
    {
        set => StatName.MinWidth = value;
    }

    public void SetInfo(string statName, long count, long total, float percent)
    {
        Begin(statName, "0/0");
        // Casting cuts off fractions, so 7/20 reads 3/10 halfway. The percentage appears only when
        // the count is done; 0 of 0 gives NaN, which is shown as 0%.
        Timeline.Tween(TimeCount, p => CountText.Text = $"{(long)(p * count)}/{(long)(p * total)}", Eases.Linear,
            then: () => PercentText.Text = float.IsFinite(percent) ? percent.ToString("F1", CultureInfo.InvariantCulture) + "%" : "0%");
    }

    public void ShowBasic(string statName, decimal value, bool isMoney)
    {
        // Math.Round goes to the even neighbour at a half, so 2.5 reads 2.
        static string Plain(decimal number) => Math.Round(number).ToString(CultureInfo.InvariantCulture);

        Begin(statName, "0");
        // Money runs in the normal form and changes to the ConvertToKM form at the end.
        Play(Utility.RunAnimMoney(0, value, TimeCount,
            running => CountText.Text = isMoney ? Utility.ConvertMoneyNormal(running) : Plain(running),
            () => CountText.Text = isMoney ? Utility.ConvertToKM(Math.Round(value), false) : Plain(value)));
    }

    void Begin(string statName, string zero)
    {
        Timeline.Stop();
        (StatName.Text, CountText.Text, PercentText.Text) = (statName, zero, "");
    }
}
