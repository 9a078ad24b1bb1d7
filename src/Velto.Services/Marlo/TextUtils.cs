using System.Text;

namespace Marlo;

/// <summary>Small helpers between texts and bytes. Without an encoding they use UTF-8.</summary>
public static class TextUtils
{
    public static byte[] StringToByteArray(string text, Encoding? encoding = null) => (encoding ?? Encoding.UTF8).GetBytes(text);

    public static string ByteArrayToString(byte[] bytes, int offset = 0, Encoding? encoding = null) =>
        (encoding ?? Encoding.UTF8).GetString(bytes, offset, bytes.Length - offset);

    public static string ByteArrayToHexString(byte[] bytes, int offset = 0) => Convert.ToHexStringLower(bytes.AsSpan(offset));

    /// <summary>Null for a text of odd length.</summary>
    public static byte[]? HexStringToByteArray(string hexString) => hexString.Length % 2 == 0 ? Convert.FromHexString(hexString) : null;

    public static bool ByteArraysEqual(byte[]? b1, byte[]? b2) =>
        ReferenceEquals(b1, b2) || b1 is not null && b2 is not null && b1.AsSpan().SequenceEqual(b2);

    public static byte[] CombineArrays(byte[] first, byte[] second) => [.. first, .. second];

    public static char FilterNonNumeric(char character) => char.IsAsciiDigit(character) ? character : '\0';

    public static char FilterNonAlphaNumeric(char character) => char.IsAsciiLetterOrDigit(character) ? character : '\0';

    public static string? FilterNonNumeric(string? text) => Filter(text, char.IsAsciiDigit);

    public static string? FilterNonAlphaNumeric(string? text) => Filter(text, char.IsAsciiLetterOrDigit);

    public static string GetFirstLine(string text) =>
        text.IndexOf(Environment.NewLine, StringComparison.Ordinal) is >= 0 and var end ? text[..end] : text;

    /// <summary>Drops what needs two units, such as emoji.</summary>
    public static string? RemoveSurrogateString(string? val) => Filter(val, static unit => !char.IsSurrogate(unit));

    /// <summary>0 when it is no number.</summary>
    public static uint StringToUint(string? source) => uint.TryParse(source, out var number) ? number : 0;

    public static string UppercaseFirst(string? s) => string.IsNullOrEmpty(s) ? "" : char.ToUpperInvariant(s[0]) + s[1..];

    /// <summary>What stands after the first <paramref name="str1"/> and before the next <paramref name="str2"/>; a mark that isn't there cuts nothing.</summary>
    public static string? GetBetweenStringsFromLeft(string? str1, string? str2, string? orgStr)
    {
        var text = orgStr;
        if (str1 is not null && text?.IndexOf(str1, StringComparison.Ordinal) is int start and >= 0)
            text = text[(start + str1.Length)..];
        return str2 is not null && text?.IndexOf(str2, StringComparison.Ordinal) is int end and > 0 ? text[..end] : text;
    }

    static string? Filter(string? text, Func<char, bool> keep) => text is null ? null : string.Concat(text.Where(keep));
}
