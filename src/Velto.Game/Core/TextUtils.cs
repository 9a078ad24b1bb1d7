using System.Text;

namespace Velto;

/// <summary>Conversions between texts and bytes, and small repairs of texts.</summary>
public static class TextUtils
{
    public static string ByteArrayToHexString(byte[] bytes, int offset = 0) => Convert.ToHexStringLower(bytes, offset, bytes.Length - offset);
    public static byte[]? HexStringToByteArray(string hexString) => hexString.Length % 2 == 0 ? Convert.FromHexString(hexString) : null;
    public static string ByteArrayToString(byte[] bytes, int offset = 0, Encoding? encoding = null) =>
        (encoding ?? Encoding.UTF8).GetString(bytes, offset, bytes.Length - offset);
    public static byte[] StringToByteArray(string text, Encoding? encoding = null) => (encoding ?? Encoding.UTF8).GetBytes(text);
    public static bool ByteArraysEqual(byte[]? b1, byte[]? b2) => ReferenceEquals(b1, b2) || b1 is not null && b2 is not null && b1.AsSpan().SequenceEqual(b2);
    public static byte[] CombineArrays(byte[] first, byte[] second) => [.. first, .. second];

    public static char FilterNonNumeric(char c) => char.IsAsciiDigit(c) ? c : '\0';
    public static char FilterNonAlphaNumeric(char c) => char.IsAsciiLetterOrDigit(c) ? c : '\0';
    public static string? FilterNonNumeric(string? text) => text is null ? null : string.Concat(text.Where(char.IsAsciiDigit));
    public static string? FilterNonAlphaNumeric(string? text) => text is null ? null : string.Concat(text.Where(char.IsAsciiLetterOrDigit));

    public static string GetFirstLine(string text) => text.Split(Environment.NewLine, 2)[0];

    /// <summary>Takes out everything beyond the basic plane, such as emoji.</summary>
    public static string? RemoveSurrogateString(string? val) => val is null ? null : string.Concat(val.Where(c => !char.IsSurrogate(c)));
    public static uint StringToUint(string? source) => uint.TryParse(source, out var number) ? number : 0;
    public static string UppercaseFirst(string? s) => s is not { Length: > 0 } ? "" : char.ToUpper(s[0]) + s[1..];

    /// <summary>What stands between the first <paramref name="str1"/> and the next <paramref name="str2"/>; a mark that isn't there cuts nothing.</summary>
    public static string? GetBetweenStringsFromLeft(string? str1, string? str2, string? orgStr)
    {
        if (orgStr is null) return null;
        var rest = !string.IsNullOrEmpty(str1) && orgStr.IndexOf(str1, StringComparison.Ordinal) is >= 0 and var start ? orgStr[(start + str1.Length)..] : orgStr;
        return !string.IsNullOrEmpty(str2) && rest.IndexOf(str2, StringComparison.Ordinal) is > 0 and var end ? rest[..end] : rest;
    }
}
