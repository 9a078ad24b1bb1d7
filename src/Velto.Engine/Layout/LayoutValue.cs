using System.Globalization;
using System.Reflection;

namespace Velto;

/// <summary>Turns the text of "key=value" into what the member of that name takes. Looked up once per layout, not per object.</summary>
static class LayoutValue
{
    const BindingFlags All =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.FlattenHierarchy | BindingFlags.IgnoreCase;

    // Short words for what is written most.
    static readonly Dictionary<string, string> Short = new()
    {
        ["cols"] = "Columns",
        ["cell"] = "CellSize",
        ["pad"] = "Padding",
        ["fill"] = "FillDirection",
        ["text"] = "Text",
    };
    static readonly string[] OfObject = ["Alpha", "Scale", "Angle", "Layer", "Pivot", "Touchable"];

    // csharpier-ignore
    static readonly Dictionary<string, Alignment> Alignments = new()
    {
        ["tl"] = Alignment.TopLeft, ["t"] = Alignment.Top, ["tr"] = Alignment.TopRight, ["l"] = Alignment.Left, ["c"] = Alignment.Centre,
        ["r"] = Alignment.Right, ["bl"] = Alignment.BottomLeft, ["b"] = Alignment.Bottom, ["br"] = Alignment.BottomRight,
    };

    /// <summary>None when no member has that name; throws a FormatException when the value doesn't suit it.</summary>
    public static Action<SceneObject>? Setter(LayoutNode node, Type? only, string key, string value)
    {
        if (only is null)
        {
            if (key == "font")
                return Font(value);
            if (key == "size" && TypesOf(node, null).Contains(typeof(Label)))
                return Style(Number(value), static (style, size) => style with { Size = size });
            if (key == "outline")
                return Outline(value);
            if (OfObject.FirstOrDefault(name => name.Equals(key, StringComparison.OrdinalIgnoreCase)) is { } own)
                return Member(typeof(SceneObject), own, value);
        }
        var name = Short.GetValueOrDefault(key, key);
        foreach (var type in TypesOf(node, only))
            if (Member(type, name, value) is { } setter)
                return setter;
        return null;
    }

    public static IEnumerable<Type> TypesOf(LayoutNode node, Type? only)
    {
        if (only is not null)
            return [only];
        var types = node.Extras.Select(static extra => extra.Type);
        return node.Component is { } type ? types.Prepend(type) : types;
    }

    public static IEnumerable<string> KeysOf(LayoutNode node) =>
        Short
            .Keys.Concat(OfObject.Select(static name => name.ToLowerInvariant()))
            .Concat(
                TypesOf(node, null)
                    .SelectMany(static type => type.GetProperties())
                    .Where(static property => property.CanWrite)
                    .Select(static property => char.ToLowerInvariant(property.Name[0]) + property.Name[1..])
            );

    static Action<SceneObject>? Member(Type type, string name, string text)
    {
        MemberInfo? member = type.GetProperty(name, All) is { CanWrite: true } property ? property : null;
        for (var up = type; member is null && up is not null && up != typeof(Component); up = up.BaseType)
            member = up.GetField(name, All | BindingFlags.DeclaredOnly);
        if (member is null)
            return null;
        var value = Read(text, member is PropertyInfo p ? p.PropertyType : ((FieldInfo)member).FieldType);
        return made =>
        {
            object? on = type == typeof(SceneObject) ? made : made.Components.Find(type.IsInstanceOfType);
            if (on is null)
                return;
            if (member is PropertyInfo property)
                property.SetValue(on, value());
            else
                ((FieldInfo)member).SetValue(on, value());
        };
    }

    /// <summary>The value is asked for anew for each object: pictures belong to the running engine.</summary>
    public static Func<object?> Read(string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        text = text.Trim('"');
        if (type == typeof(Sprite))
            return Drawn(text);
        object value =
            type == typeof(string) ? text
            : type == typeof(bool) ? text == "true" || (text == "false" ? false : throw Wrong("true or false"))
            : type == typeof(float) ? Number(text)
            : type == typeof(int) ? (int)Number(text)
            : type == typeof(Color) ? ColorOf(text)
            : type == typeof(Color[]) ? Array.ConvertAll(text.Split(','), ColorOf)
            : type == typeof(Vector2) ? Pair(text)
            : type == typeof(Vector3)
                ? LayoutText.Numbers(text) switch
                {
                    [var all] => new Vector3(all),
                    [var x, var y] => new(x, y, 1),
                    [var x, var y, var z] => new(x, y, z),
                    _ => throw Wrong("up to three numbers"),
                }
            : type == typeof(Edges) ? Edges(text) ?? throw Wrong("one number, or left,top,right,bottom")
            : type == typeof(TextStyle) ? StyleOf(text)
            : type == typeof(Look)
                ? text switch
                {
                    "grey" => Look.Grey,
                    "glow" => Look.Glow,
                    "lit" => Look.Lit,
                    "plain" => Look.Plain,
                    _ => throw Wrong("plain, grey, glow or lit"),
                }
            : type == typeof(Alignment) && Alignments.TryGetValue(text, out var align) ? align
            : type.IsEnum
                ? Enum.TryParse(type, text, true, out var member) ? member!
                    : throw Wrong(string.Join(", ", Enum.GetNames(type)))
            : throw new FormatException($"a layout can't hold a {type.Name}");
        return () => value;

        FormatException Wrong(string wanted) => new($"'{text}' is not one of: {wanted}");
    }

    public static Edges? Edges(string text) =>
        LayoutText.Numbers(text) switch
        {
            [var all] => (Edges)all,
            [var x, var y] => new(x, y, x, y),
            [var left, var top, var right, var bottom] => new(left, top, right, bottom),
            _ => null,
        };

    static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"'{text}' is no number");

    static Vector2 Pair(string text) =>
        LayoutText.Numbers(text.Replace('x', ',')) switch
        {
            [var both] => new(both),
            [var x, var y] => new(x, y),
            _ => throw new FormatException($"'{text}': one or two numbers"),
        };

    static Func<object?> Drawn(string name)
    {
        try
        {
            var sprite = Sprite.Named(name);
            return () => sprite;
        }
        catch (ArgumentException e)
        {
            throw new FormatException(e.Message);
        }
    }

    static Color ColorOf(string text)
    {
        if (text[0] != '#')
            try
            {
                return Color.Named(text);
            }
            catch (ArgumentException e)
            {
                throw new FormatException(e.Message);
            }
        return text.Length is 7 or 9 && text[1..].All(char.IsAsciiHexDigit)
            ? Color.Parse(text)
            : throw new FormatException($"'{text}' is no colour: #RRGGBB or #RRGGBBAA");
    }

    static TextStyle StyleOf(string name)
    {
        try
        {
            return TextStyle.Named(name);
        }
        catch (ArgumentException e)
        {
            throw new FormatException(e.Message);
        }
    }

    // "heavy42", "bold", "36"
    static Action<SceneObject> Font(string text)
    {
        var letters = text.TrimEnd("0123456789".ToCharArray());
        TextFace? face =
            letters == "" ? null
            : Enum.TryParse<TextFace>(letters, true, out var found) ? found
            : throw new FormatException($"no face '{letters}': {string.Join(", ", Enum.GetNames<TextFace>()).ToLowerInvariant()}");
        float? size = text.Length > letters.Length ? Number(text[letters.Length..]) : null;
        return Style((face, size), static (style, font) => style with { Face = font.face ?? style.Face, Size = font.size ?? style.Size });
    }

    // "outline" alone gives texts on pictures their dark edge.
    static Action<SceneObject> Outline(string text) =>
        text == "true" ? Style(0.2f, static (style, width) => style with { Outline = width })
        : !char.IsAsciiDigit(text[0]) && text[0] != '.'
            ? Style(
                ColorOf(text),
                static (style, color) => style with { Outline = style.Outline == 0 ? 0.2f : style.Outline, OutlineColor = color }
            )
        : Style(Number(text), static (style, width) => style with { Outline = width });

    static Action<SceneObject> Style<T>(T value, Func<TextStyle, T, TextStyle> change) =>
        made =>
        {
            foreach (var label in made.AllBelow<Label>(inactive: true))
            {
                label.Style = change(label.Style, value);
                return;
            }
        };
}
