using System.Globalization;

namespace Casino.Shell;

/// <summary>Small routines that every scene uses.</summary>
public static partial class Utility
{
    public static decimal RoundDecial(decimal input, int count) => Math.Round(input, count);

    /// <summary>A chip amount where a whole number fits; the short form above 99,999.</summary>
    public static string ConvertMoneyNormal(decimal money)
    {
        if (money > 99_999) return ConvertToKM(money, false);
        if (money < -100_000_000) money = -money;
        return Text(Math.Round(money));
    }

    /// <summary>The same for a stake or a price, which keeps its fraction: half of 25 is 12.5.</summary>
    public static string ConvertStake(decimal money) => money > 99_999 ? ConvertMoneyNormal(money) : money.ToString("0.##", CultureInfo.InvariantCulture);

    /// <summary>A chip amount in the largest unit of which it holds a hundred: 99,999,999 still counts in thousands.</summary>
    public static string ConvertToKM(decimal gold, bool showDecimal)
    {
        if (gold < -100_000_000) gold = -gold;
        if (gold < 10_000) return ConvertMoneyNormal(gold);
        (decimal unit, string suffix) = gold switch
        {
            >= 100 * GameSetting.OneQuintillion => (GameSetting.OneQuintillion, " Quin"),
            >= 100 * GameSetting.OneQuadrillion => (GameSetting.OneQuadrillion, " Quad"),
            >= 100 * GameSetting.OneTrillion => (GameSetting.OneTrillion, "T"),
            >= 100 * GameSetting.OneBillion => (GameSetting.OneBillion, "B"),
            >= 100 * GameSetting.OneMillion => (GameSetting.OneMillion, "M"),
            _ => (GameSetting.OneThousand, "K"),
        };
        decimal count = gold / unit;
        return Text(showDecimal ? count : Math.Round(count, 1)) + suffix;
    }

    /// <summary>The step of a slider that ends at <paramref name="maxValue"/>.</summary>
    public static decimal GetStepValue(decimal maxValue, int factor) => maxValue / factor;

    public static float GetRoundedValue(float value, float step) => (int)(value / step) * step;

    /// <summary>Cuts off what lies behind <paramref name="count"/> decimal places.</summary>
    public static float RoundFloat(float input, int count)
    {
        float scale = MathF.Pow(10, count);
        return MathF.Truncate(input * scale) / scale;
    }

    public static float ConvertToPercentString(float s1, float s2) => RoundFloat(100 * s1 / s2, 1);

    static string Text(decimal amount) => amount.ToString(CultureInfo.InvariantCulture);
}
