using Attribute = Velto.Attribute;

namespace Velto.Workshop;

/// <summary>Every shared shape on one sheet, to look at and to compare.</summary>
[Delivered]
public sealed class Kit : Component
{
    protected override void OnWake()
    {
        Object.Anchor = Anchor.Fill;
        Buttons();
        Tabs();
        Toggles();
        Gauges();
        Marks();
        Panels();
        Glyphs();
    }

    void Buttons()
    {
        Caption(30, 36, "MAIN 468x132 ORANGE / GRAY / RED (disabled x0.46)");
        var half = new SceneObject("Scaled", Object)
        {
            Anchor = Anchor.TopLeft,
            Pivot = new(0, 1),
            Offset = new(30, -50),
            Scale = new(0.7f),
        };
        Button(half, 0, 0, 468, 132, "orange", "Start");
        Button(half, 492, 0, 468, 132, "gray", "Cancel");
        Button(half, 984, 0, 468, 132, "red", "Delete").Alpha = 0.5f;
        Caption(30, 180, "SUB height 96 MINI height 72 HEXA height 132");
        Button(Object, 30, 194, 312, 96, "blue", "Sort");
        Button(Object, 360, 194, 222, 96, "gray", "Edit");
        Button(Object, 600, 206, 210, 72, "gray", "Max", 36);
        Picture(826, 176, 156, 132, "hex_gray");
        Picture(826 + 52, 176 + 21, 52, 52, "glyph_sort");
        Text(904, 282, "Rarity", "heavy26", Color.White, 0.5f, 0.19f);
    }

    void Tabs()
    {
        Caption(30, 330, "TAB BAR 80 / 110, marker 6 px");
        Picture(30, 344, 1020, 80, null, Color.Named("inset"));
        Picture(30, 344, 340, 80, "tab_on_first");
        Picture(110, 418, 180, 7, "tab_marker");
        string[] names = ["Story", "Free", "Event"];
        for (var i = 0; i < names.Length; i++)
            Text(200 + i * 340, 397, names[i], "heavy36", i == 0 ? Color.White : Color.Named("inactive"), 0.5f);
    }

    void Toggles()
    {
        Caption(30, 460, "TOGGLE 288x96 CHECK 80 BADGE 60 / 46 / 38 COUNTER");
        Picture(30, 474, 222, 84, "toggle_on");
        Picture(260, 474, 222, 84, "toggle_off");
        Text(141, 530, "On", "heavy36", Color.White, 0.5f);
        Text(371, 530, "Off", "heavy36", Color.Named("inactive"), 0.5f);
        Picture(487, 483, 66, 66, "check_on");
        Picture(567, 483, 66, 66, "check_off");
        Badge(690, 516, "3", 60);
        Badge(756, 516, "12", 46);
        Badge(812, 516, "!", 38);
        Picture(846, 482, 68, 68, "btn_minus");
        Text(950, 530, "8", "black42", Color.White, 0.5f);
        Picture(982, 482, 68, 68, "btn_plus");
    }

    void Gauges()
    {
        Caption(30, 600, "GAUGES HP / KP / SP / enemy / progress");
        Gauge(32, 300, "hp", 0.7f);
        for (var i = 0; i < 5; i++)
            Picture(347 + i * 44, 614, 51, 26, i < 3 ? "gauge_part_kp" : "gauge_part");
        Gauge(594, 200, "sp", 0.5f);
        Gauge(820, 228, "enemy", 0.6f);
        Caption(30, 682, "THUMBNAIL 240 N / R / SR / SSR, attribute top left");
    }

    void Marks()
    {
        for (var i = 0; i < 4; i++)
        {
            var data = new WeaponThumbData(Examples.WeaponOf(Rarity.N + i), WeaponThumbData.Size.SIZE_240, WeaponThumbData.Type.STAR)
            {
                limitBreak = i + 1,
                lv = 20 * (i + 1),
            };
            var thumb = Place(Object, 30 + i * 262, 694, 240, 240).AddChild<WeaponThumb>();
            thumb.Object.Anchor = Anchor.TopLeft;
            thumb.Object.Pivot = new(0, 1);
            thumb.Object.Offset = default;
            thumb.Object.Scale = new(234 / 240f);
            thumb.UpdateData(data, null);
            thumb.SetInstalledIcon(i == 1);
            thumb.SetLockIcon(i == 2);
            // The sheet shows stars and level at once; the game shows what a list is sorted by.
            thumb.Object.Find("_starContainer")!.Offset = new(0, -146);
            var level = thumb.Object.Find("_thumbFooterText")!;
            level.Active = true;
            level.Get<Label>()!.Text = $"Lv.{data.lv}";
            thumb.SetTextIcon(i == 3 ? WeaponThumbnailTextIconType.NEW : WeaponThumbnailTextIconType.NULL);
        }
        Caption(30, 966, "ATTRIBUTES");
        string[] attributes = ["fire", "water", "wind", "earth", "light", "dark"];
        for (var i = 0; i < attributes.Length; i++)
            Picture(66 + i * 86 - 40, 976, 80, 80, $"attr_{attributes[i]}");
        Caption(560, 966, "TOAST 720x84, 2.0 s");
        Picture(560, 978, 490, 80, "toast");
        Picture(596, 998, 40, 40, "done");
        Text(830, 1030, "Party saved", "bold32", Color.White, 0.5f);
    }

    void Panels()
    {
        Caption(30, 1094, "PANEL / ROW / INSET");
        Picture(30, 1106, 330, 120, "panel");
        Picture(378, 1106, 330, 120, "row");
        Picture(726, 1106, 324, 120, "inset");
        Text(195, 1178, "Panel", "bold34", Color.White, 0.5f);
        Text(543, 1178, "Row", "bold34", Color.White, 0.5f);
        Text(888, 1178, "Inset", "bold34", Color.Named("weak"), 0.5f);
    }

    void Glyphs()
    {
        Caption(30, 1264, "GLYPHS 24 grid, filled, even-odd");
        var i = 0;
        foreach (var name in Icons.Names.Take(38))
        {
            var x = 30 + i % 10 * 103;
            var y = 1282 + i / 10 * 118;
            Picture(x, y, 94, 106, "slot");
            Picture(x + 17, y + 10, 60, 60, $"icon_{name}");
            Text(x + 47, y + 96, name, "medium19", Color.Named("second"), 0.5f);
            i++;
        }
    }

    void Caption(float x, float baseline, string text) =>
        Text(x, baseline, text, "bold20", Color.Named("info")).Style = TextStyle.Named("bold20") with { LetterGap = 1 };

    SceneObject Button(SceneObject parent, float x, float y, float width, float height, string colour, string text, float size = 42)
    {
        var plate = Place(parent, x, y, width, height);
        plate.Add<Image>().Sprite = Sprite.Named($"btn_{colour}");
        var label = Place(plate, 0, 0, width, height - 7).Add<Label>();
        label.Text = text;
        label.Align = Alignment.Centre;
        label.Style = TextStyle.Named($"btn_{colour}") with { Size = size };
        return plate;
    }

    void Badge(float x, float y, string text, float size)
    {
        var height = size * 0.77f;
        var width = height * (1 + 0.42f * (text.Length - 1));
        Picture(x - width / 2, y - height / 2, width, height, "badge");
        var label = Place(Object, x - 50, y - height / 2, 100, height).Add<Label>();
        label.Text = text;
        label.Align = Alignment.Centre;
        label.Style = new() { Face = TextFace.Black, Size = height * 0.72f };
    }

    void Gauge(float x, float width, string name, float value)
    {
        Picture(x, 614, width, 26, "gauge");
        Picture(x, 614, width * value, 26, $"gauge_{name}");
    }

    Image Picture(float x, float y, float width, float height, string? sprite, Color? color = null)
    {
        var image = Place(Object, x, y, width, height).Add<Image>();
        image.Sprite = sprite is null ? null : Sprite.Named(sprite);
        image.Color = color ?? Color.White;
        return image;
    }

    // By the baseline, as vector pictures place texts; anchor 0 begins there, 0.5 has its middle there.
    Label Text(float x, float baseline, string text, string style, Color color, float anchor = 0, float outline = 0)
    {
        var label = Place(Object, x - 400 * anchor, 0, 400, 60).Add<Label>();
        label.Style = TextStyle.Named(style) with { Outline = outline, OutlineColor = Color.Named("ink") };
        label.Object.Offset = new(label.Object.Offset.X, -(baseline - label.Style.Size * 0.36f - 30));
        label.Text = text;
        label.Color = color;
        label.Align = anchor > 0 ? Alignment.Centre : Alignment.Left;
        if (anchor == 0)
            label.Object.Size = new(1000, 60);
        return label;
    }

    static SceneObject Place(SceneObject parent, float x, float y, float width, float height) =>
        new("Part", parent)
        {
            Anchor = Anchor.TopLeft,
            Pivot = new(0, 1),
            Offset = new(x, -y),
            Size = new(width, height),
        };
}
