using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Velto;

/// <summary>Tests and formatting that bear a missing text.</summary>
public static class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? str) => string.IsNullOrEmpty(str);

    public static bool IsNotNullOrEmpty([NotNullWhen(true)] this string? str) => !string.IsNullOrEmpty(str);

    public static string Formats(this string format, params object?[] values) => string.Format(format, values);

    public static string ToTitleCase(this string self) => DeviceCulture.Own.TextInfo.ToTitleCase(self);
}
