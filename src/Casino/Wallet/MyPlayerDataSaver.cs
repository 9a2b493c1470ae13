using System.Data.Common;
using System.Globalization;
using System.Numerics;

namespace Casino.Wallet;

/// <summary>
/// The preferences with the kinds the store lacks: chip amounts and 64-bit numbers are texts, switches are 1 or 0.
/// </summary>
public sealed class MyPlayerDataSaver
{
    /// <summary>More hands than anybody plays, and few enough for those of all games to be added up.</summary>
    const int MostCounted = 50_000_000;

    bool _didChange;

    /// <summary>Something was written since the last <see cref="Save"/>; switches alone do not count.</summary>
    public static bool DidChange
    {
        get => Run.Current.Get<MyPlayerDataSaver>()._didChange;
        private set
        {
            Run.Current.Get<MyPlayerDataSaver>()._didChange = value;
            if (value) Run.Current.Get<ThingGoAcrossScene>().SaveSoon();
        }
    }

    public static int GetInt(string key, int defaultValue) => Run.Current.Preferences.Get(key, defaultValue);

    public static float GetFloat(string key, float defaultValue) => Run.Current.Preferences.Get(key, defaultValue);

    public static string GetString(string key, string defaultValue) => Run.Current.Preferences.Get(key, defaultValue);

    public static bool GetBool(string key, bool defaultValue) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static long GetLong(string key, long defaultValue) => Parse(key, NumberStyles.AllowLeadingSign, defaultValue);

    /// <summary>An amount of chips. One that no wallet can hold is damaged.</summary>
    public static decimal GetDecimal(string key, decimal defaultValue) =>
        Parse(key, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint, defaultValue) is var amount and >= -UserController.Cap and <= UserController.Cap
            ? amount
            : defaultValue;

    /// <summary>Something counted. Below zero it is damaged, and counts as 0.</summary>
    public static int GetCount(string key, int defaultValue = 0) => Math.Clamp(GetInt(key, defaultValue), 0, MostCounted);

    /// <inheritdoc cref="GetCount"/>
    public static long GetLongCount(string key) => Math.Clamp(GetLong(key, 0), 0, MostCounted);

    public static void SetInt(string key, int value)
    {
        DidChange = true;
        Run.Current.Preferences.Set(key, value);
    }

    public static void SetFloat(string key, float value)
    {
        DidChange = true;
        Run.Current.Preferences.Set(key, value);
    }

    public static void SetString(string key, string value)
    {
        DidChange = true;
        Run.Current.Preferences.Set(key, value);
    }

    public static void SetBool(string key, bool value) => Run.Current.Preferences.Set(key, value ? 1 : 0);

    public static void SetLong(string key, long value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetDecimal(string key, decimal value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Writes all changes to disk. What the disk refuses is written with the next save.</summary>
    public static void Save()
    {
        DidChange = false;
        try
        {
            Run.Current.Preferences.Save();
        }
        catch (DbException e)
        {
            Log.Write($"Preferences could not be saved: {e.Message}");
        }
    }

    static T Parse<T>(string key, NumberStyles style, T defaultValue) where T : INumber<T>
    {
        if (GetString(key, "") is not { Length: > 0 } text) return defaultValue;
        if (T.TryParse(text, style, CultureInfo.InvariantCulture, out var value)) return value;
        Log.Write($"The stored number {key} is damaged and reads as {defaultValue}: {text}");
        return defaultValue;
    }
}
