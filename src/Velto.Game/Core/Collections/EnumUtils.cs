using System.Text.RegularExpressions;

namespace Velto;

/// <summary>Reads enumeration members from the names in scripts, asset names and master data. Numbers are no names.</summary>
public static class EnumUtils
{
    /// <summary>Without a match the result is the member of the smallest value.</summary>
    public static bool TryParse<T>(string? value, bool ignoreCase, out T result)
        where T : struct, Enum
    {
        var found = Members<T>.All[0];
        foreach (var member in Members<T>.All)
            if (string.Equals(member.Name, value, ignoreCase ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal))
            {
                result = member.Value;
                return true;
            }
        result = found.Value;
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
        public static readonly (string Name, T Value)[] All =
        [
            .. Enum.GetNames<T>().Select(name => (name, Enum.Parse<T>(name))).OrderBy(member => Convert.ToInt64(member.Item2)),
        ];
    }
}
