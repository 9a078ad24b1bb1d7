using System.Globalization;

namespace Velto.Server;

/// <summary>Names and notes that other players will read.</summary>
static class Words
{
    /// <summary>The text without the blanks around it, or null when it is too short, too long or holds what no screen can show.</summary>
    public static string? Clean(string? text, int least, int most)
    {
        text = text?.Trim() ?? "";
        var length = new StringInfo(text).LengthInTextElements;
        // Angle brackets would be read as commands of rich text.
        return length < least || length > most || text.Length > most * 8 || text.Any(c => char.IsControl(c) && c != '\n' || c is '<' or '>')
            ? null
            : text;
    }
}
