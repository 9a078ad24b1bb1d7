namespace Velto.Server;

/// <summary>Names and notes that other players will read.</summary>
static class Words
{
    /// <summary>The text without the blanks around it, or null when it is too short, too long or holds what no screen can show. One line, unless it says otherwise.</summary>
    public static string? Clean(string? text, int least, int most, bool isLong = false)
    {
        text = text?.Trim() ?? "";
        // Angle brackets would be read as commands of rich text.
        return
            Letters.Count(text) < least
            || least > 0 && !Letters.AreSeen(text)
            || Letters.Cut(text, most) != text
            || text.Any(c => char.IsControl(c) && !(isLong && c == '\n') || c is '<' or '>')
            ? null
            : text;
    }
}
