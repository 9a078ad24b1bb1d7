using System.Text.RegularExpressions;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;

namespace Velto;

/// <summary>A web page as a list of lines: headings, paragraphs, points and links.</summary>
/// <param name="Id">The end of an address can name it: "#fixed".</param>
public sealed partial record WebText(WebText.Kind Type, string Text, string? Link = null, string? Id = null)
{
    public enum Kind
    {
        Title,
        Heading,
        Paragraph,
        Point,
        Link,
    }

    // The parser takes time by the square of the depth, and no page needs a tenth of this.
    const int DeepestNesting = 1000;

    // Nothing has to close them, so they tell nothing of the depth.
    static readonly HashSet<string> StandAlone = new(
        [
            "area",
            "base",
            "br",
            "col",
            "dd",
            "dt",
            "embed",
            "hr",
            "img",
            "input",
            "li",
            "link",
            "meta",
            "p",
            "source",
            "td",
            "th",
            "tr",
            "wbr",
        ],
        StringComparer.OrdinalIgnoreCase
    );

    /// <returns>None for what is no page to be read.</returns>
    public static IReadOnlyList<WebText>? Read(string html)
    {
        if (IsTooDeep(html))
            return null;
        var lines = new List<WebText>();
        if (new HtmlParser().ParseDocument(html).Body is { } body)
            Walk(body, lines);
        return lines;
    }

    static bool IsTooDeep(string html)
    {
        var standAlone = StandAlone.GetAlternateLookup<ReadOnlySpan<char>>();
        var depth = 0;
        foreach (var tag in Tag().EnumerateMatches(html))
        {
            var name = html.AsSpan(tag.Index + 1, tag.Length - 1);
            if (standAlone.Contains(name.TrimStart('/')))
                continue;
            depth = name[0] == '/' ? Math.Max(0, depth - 1) : depth + 1;
            if (depth > DeepestNesting)
                return true;
        }
        return false;
    }

    [GeneratedRegex("</?[A-Za-z][A-Za-z0-9]*")]
    private static partial Regex Tag();

    static void Walk(IElement element, List<WebText> lines)
    {
        var isNumbered = element.LocalName == "ol";
        var points = 0;
        foreach (var child in element.Children)
            switch (child.LocalName)
            {
                case "h1":
                    Add(child, Kind.Title);
                    break;
                case "h2" or "h3" or "h4":
                    Add(child, Kind.Heading);
                    break;
                case "li" when isNumbered:
                    Add(child, Kind.Paragraph, $"{++points}. ");
                    break;
                case "li":
                    Add(child, Kind.Point);
                    break;
                case "p" or "td" or "th" or "pre" or "blockquote" or "dt" or "dd":
                    Add(child, Kind.Paragraph);
                    break;
                case "a":
                    Add(child, Kind.Link);
                    break;
                case "script" or "style" or "noscript" or "template":
                    break;
                default:
                    Walk(child, lines);
                    break;
            }

        // A line that is nothing but a link can be tapped as a whole; links inside a text follow it.
        void Add(IElement from, Kind kind, string before = "")
        {
            var links = from.LocalName == "a" ? [from] : from.QuerySelectorAll("a[href]").ToArray();
            var text = Words(from);
            if (text.Length > 0 && !(links is [var only] && Words(only) == text))
                lines.Add(new(kind, before + text, Id: from.GetAttribute("id")));
            foreach (var link in links)
                if (link.GetAttribute("href") is { Length: > 0 } target)
                    lines.Add(new(Kind.Link, Words(link), target));
        }
    }

    static string Words(IElement element) =>
        string.Join(' ', element.TextContent.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
}
