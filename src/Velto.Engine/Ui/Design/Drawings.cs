using System.Collections.Concurrent;

namespace Velto;

/// <summary>The sprites that code draws, by the name that layouts use: <c>sprite=btn_orange</c>.</summary>
public static class Drawings
{
    static readonly ConcurrentDictionary<string, Sprite> Known = [];
    static readonly Texture Nowhere = new() { Name = "drawn by code" };

    static Drawings() => Shapes.Define();

    public static Sprite Add(Drawing drawing) =>
        Known[drawing.Name] = new()
        {
            Name = drawing.Name,
            Texture = Nowhere,
            Drawing = drawing,
            Size = drawing.Size,
            Border = drawing.BorderAt(drawing.Size.Y),
        };

    /// <summary>One that is shown in the size that it is made for.</summary>
    public static Sprite Add(string name, Vector2 size, float margin, Action<Pen, Vector2> draw) =>
        Add(
            new()
            {
                Name = name,
                Size = size,
                Margin = margin,
                Draw = draw,
            }
        );

    public static Sprite Add(string name, Vector2 size, Action<Pen, Vector2> draw) => Add(name, size, 4, draw);

    /// <summary>Colours from top to bottom, stretched over whatever it covers.</summary>
    public static Sprite AddGradient(string name, string tint) =>
        Add(
            new()
            {
                Name = name,
                Size = new(8),
                Margin = 0,
                Border = 2, // or its edge would be as wide as the screen is larger
                Tint = tint,
                Draw = static (pen, s) => pen.Fill(Outline.Box(-2, -2, s.X + 4, s.Y + 4), "FFFFFF"),
            }
        );

    public static IEnumerable<string> Names => Known.Keys.Order();

    public static Sprite? FindOrNone(string name) => Known.GetValueOrDefault(name);

    internal static Sprite Find(string name) =>
        FindOrNone(name)
        ?? throw new ArgumentException(
            $"No sprite '{name}'{(LayoutText.Nearest(name, Names) is { } nearest ? $"; nearest: '{nearest}'" : "")}."
        );
}
