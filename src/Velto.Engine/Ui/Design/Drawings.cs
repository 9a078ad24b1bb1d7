using System.Collections.Concurrent;

namespace Velto;

/// <summary>The sprites that code draws, by the name that layouts use: <c>sprite=btn_orange</c>.</summary>
public static class Drawings
{
    static readonly ConcurrentDictionary<string, Sprite> Known = [];
    static readonly Texture Nowhere = new() { Name = "drawn by code" };

    static Drawings() => Shapes.Define();

    public static Sprite Add(Drawing drawing) => Known[drawing.Name] = new()
    {
        Name = drawing.Name, Texture = Nowhere, Drawing = drawing, Size = drawing.Size, Border = drawing.BorderAt(drawing.Size.Y)
    };

    public static IEnumerable<string> Names => Known.Keys.Order();

    public static Sprite? FindOrNone(string name) => Known.GetValueOrDefault(name);

    internal static Sprite Find(string name) => FindOrNone(name) ?? throw new ArgumentException(
        $"No sprite '{name}'; near it are {string.Join(", ", Names.OrderBy(known => Distance(known, name)).Take(3))}.");

    // How many letters have to change.
    static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var corner = row[0];
            row[0] = i;
            for (var j = 1; j <= b.Length; j++)
                (corner, row[j]) = (row[j], Math.Min(Math.Min(row[j], row[j - 1]) + 1, corner + (a[i - 1] == b[j - 1] ? 0 : 1)));
        }
        return row[^1];
    }
}
