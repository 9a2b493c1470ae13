/*
 * Reads loosely typed values by way of invariant text, so that the system's language does not
 * change the result.
 */
using System.Globalization;

namespace Casino.Shell;

// Values from the realtime tree come in any type; what cannot be read is 0 or false.
public static partial class Utility
{
    /// <summary>
    /// Numbers are not taken as truth values: 1 gives false, as does null.
    /// </summary>
    public static bool ParseBool(object? input) => input switch
    {
        bool value => value,
        string text => text.Equals("true", StringComparison.OrdinalIgnoreCase),
        _ => false,
    };

    /// <summary>
    /// Whole numbers only: "12" gives 12, but "2.5", null and anything beyond the range of int give
    /// 0.
    /// </summary>
    public static int ParseInt(object? input) =>
        int.TryParse(TextOf(input), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : 0;

    public static long ParseLong(object? input) =>
        long.TryParse(TextOf(input), NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : 0;

    /// <summary>
    /// Accepts a fraction or an exponent, so "1e3" gives 1000, but no thousands separators: "1,000"
    /// gives 0.
    /// </summary>
    public static decimal ParseDecimal(object? input) =>
        decimal.TryParse(TextOf(input), NumberStyles.Float, CultureInfo.InvariantCulture, out decimal value) ? value : 0;

    static string? TextOf(object? input) => Convert.ToString(input, CultureInfo.InvariantCulture);
}
