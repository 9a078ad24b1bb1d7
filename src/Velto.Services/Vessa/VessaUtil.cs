namespace Vessa;

/// <summary>How names of assets become keys and folders.</summary>
static class VessaUtil
{
    /// <summary>The form in which bundle names are listed: lower case, without blanks, quotes and backslashes.</summary>
    public static string FastToLower(string s) =>
        string.Create(
            s.Length,
            s,
            static (to, from) =>
            {
                for (var i = 0; i < to.Length; i++)
                    to[i] = from[i] is <= ' ' or '"' or '\'' or '\\' or '\x7f' ? '-' : char.ToLowerInvariant(from[i]);
            }
        );

    /// <summary>Two digits for each printable ASCII character, so that any name makes a harmless folder name.</summary>
    public static string StringToHex(string input) => string.Concat(input.Select(static character => ((int)character).ToString("X")));

    /// <summary>A text of odd length lacks the zero in front.</summary>
    public static string HexToString(string hex)
    {
        if (hex.Length % 2 != 0)
            hex = "0" + hex;
        return string.Create(
            hex.Length / 2,
            hex,
            static (to, from) =>
            {
                for (var i = 0; i < to.Length; i++)
                    to[i] = (char)(ConvertToBase16(from[2 * i]) * 16 + ConvertToBase16(from[2 * i + 1]));
            }
        );
    }

    public static int ConvertToBase16(char ch) =>
        ch switch
        {
            >= '0' and <= '9' => ch - '0',
            >= 'A' and <= 'F' => ch - 'A' + 10,
            >= 'a' and <= 'f' => ch - 'a' + 10,
            _ => throw new ArgumentException("Invalid character: " + ch),
        };
}
