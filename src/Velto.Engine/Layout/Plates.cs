using System.Text;

namespace Velto;

/// <summary>The plain look of controls that nobody has drawn yet: a plate and a caption.</summary>
static class Plates
{
    // csharpier-ignore
    static readonly Dictionary<string, Color> Outlines = new()
    {
        ["orange"] = Color.Parse("#B4560A"), ["gray"] = Color.Parse("#1B3743"), ["red"] = Color.Parse("#84141F"), ["blue"] = Color.Parse("#0E4C97"),
        ["yellow"] = Color.Parse("#6A3C00"), ["green"] = Color.Parse("#0A4434"),
    };

    /// <summary>Takes presses, and no layout gives it a look.</summary>
    public static bool IsButton(Type type)
    {
        if (!typeof(IClick).IsAssignableFrom(type) && !typeof(IPress).IsAssignableFrom(type))
            return false;
        for (var up = type; up is not null && up != typeof(Component); up = up.BaseType)
            if (Layouts.TextOf(up) is not null)
                return false;
        return true;
    }

    /// <summary>The plate "btn_orange" for the style orange; toggles have two, "check_off" and "check_on" for the style check.</summary>
    public static void Dress(SceneObject button, string style)
    {
        if (button.Get<Toggle>() is { } toggle)
        {
            Dress(toggle, style);
            return;
        }
        if (button.Get<Image>() is not { } plate)
        {
            plate = new();
            button.AddBare(plate);
        }
        plate.Sprite = Sprite.Named("btn_" + style);
        if (button.Size == default)
            button.Size = new(468, 96);
        var caption = new SceneObject("Caption");
        caption.Enter(button);
        caption.Anchor = Anchor.Fill;
        caption.Size = button.Size - new Vector2(40, 0);
        caption.AddBare(
            new Label
            {
                Style = new()
                {
                    Face = TextFace.Heavy,
                    Size = 42,
                    Outline = 0.17f,
                    OutlineColor = Outlines.GetValueOrDefault(style, Color.Black),
                },
                Align = Alignment.Centre,
                Hittable = false,
            }
        );
    }

    static void Dress(Toggle toggle, string style)
    {
        var made = toggle.Object;
        if (made.Get<Image>() is not { } plate)
        {
            plate = new();
            made.AddBare(plate);
        }
        plate.Sprite = Sprite.Named(style + "_off");
        if (made.Size == default)
            made.Size = plate.Sprite.Size;
        var mark = new SceneObject("Mark");
        mark.Enter(made);
        mark.Anchor = Anchor.Fill;
        mark.Size = made.Size;
        mark.AddBare(new Image { Sprite = Sprite.Named(style + "_on"), Hittable = false });
        toggle.Mark = mark;
    }

    /// <summary>Writes on the first label there is.</summary>
    public static void Caption(SceneObject made, string text)
    {
        foreach (var label in made.AllBelow<Label>(inactive: true))
        {
            label.Text = text;
            return;
        }
        if (made.Get<TextInput>() is { } input)
        {
            input.Text = text;
            return;
        }
        var caption = new SceneObject("Caption");
        caption.Enter(made);
        caption.Anchor = Anchor.Fill;
        caption.Size = made.Size;
        caption.AddBare(
            new Label
            {
                Text = text,
                Align = Alignment.Centre,
                Hittable = false,
            }
        );
    }

    /// <summary>What a button is called that only has a member's name: the text of its key when there is one.</summary>
    public static string CaptionOf(string member)
    {
        var name = member.Trim('_');
        foreach (var kind in (string[])["Button", "Btn", "Toggle", "Tab"])
            if (name.Length > kind.Length && name.EndsWith(kind))
                name = name[..^kind.Length];
        var words = new StringBuilder();
        for (var i = 0; i < name.Length; i++)
        {
            if (i > 0 && char.IsUpper(name[i]) && !char.IsUpper(name[i - 1]))
                words.Append(' ');
            words.Append(i == 0 ? char.ToUpperInvariant(name[i]) : char.ToLowerInvariant(name[i]));
        }
        var key = words.ToString().ToUpperInvariant().Replace(' ', '_');
        return Layouts.Translate(key) is var text && text != key ? text : words.ToString();
    }
}
