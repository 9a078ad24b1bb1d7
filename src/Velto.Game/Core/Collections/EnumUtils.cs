using System.Text.RegularExpressions;

namespace Velto;

/// <summary>Reads enumeration members from the names in scripts, asset names and master data. Numbers are no names.</summary>
public static class EnumUtils
{
    /// <summary>Without a match the result is the member of the smallest value.</summary>
    public static bool TryParse<T>(string? value, bool ignoreCase, out T result)
        where T : struct, Enum
    {
        var comparison = ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;
        for (var i = 0; i < Members<T>.Names.Length; i++)
            if (string.Equals(Members<T>.Names[i], value, comparison))
            {
                result = Members<T>.Values[i];
                return true;
            }
        result = Members<T>.Values.Min();
        return false;
    }

    /// <summary>Compares what is left when every match of the pattern has been replaced.</summary>
    public static bool TryParse<T>(string? value, bool ignoreCase, out T result, string pattern, string replace)
        where T : struct, Enum =>
        TryParse(value is null || pattern.Length == 0 ? value : Regex.Replace(value, pattern, replace), ignoreCase, out result);

    public static T Parse<T>(string? value, bool ignoreCase, T defaultValue)
        where T : struct, Enum => TryParse(value, ignoreCase, out T result) ? result : defaultValue;

    public static T Parse<T>(string? value, bool ignoreCase, T defaultValue, string pattern, string replace)
        where T : struct, Enum => TryParse(value, ignoreCase, out T result, pattern, replace) ? result : defaultValue;

    static class Members<T>
        where T : struct, Enum
    {
        // Both in the same order.
        public static readonly string[] Names = Enum.GetNames<T>();
        public static readonly T[] Values = Enum.GetValues<T>();
    }
}
