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

    public static T Parse<T>(string? value, bool ignoreCase, T defaultValue)
        where T : struct, Enum => TryParse(value, ignoreCase, out T result) ? result : defaultValue;

    static class Members<T>
        where T : struct, Enum
    {
        public static readonly (string Name, T Value)[] All =
        [
            .. Enum.GetNames<T>().Select(name => (name, Enum.Parse<T>(name))).OrderBy(member => Convert.ToInt64(member.Item2)),
        ];
    }
}
