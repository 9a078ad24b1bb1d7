using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of quest lists, the shortcut and the start of a quest.</summary>
static class QuestShapes
{
    const string Deep = "061821";

    // csharpier-ignore
    static readonly (string Name, string Ink)[] Difficulties =
    [
        ("easy", "9ADCFF"), ("normal", "8DF2BC"), ("hard", "FFA070"), ("very_hard", "FF7A7A"),
        ("expert", "E3B4FF"), ("master", "FFE278"), ("hell", "FF5A8A"), ("queltor", "FFFFFF > 7FF0FF"),
    ];

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Rows();
        Marks();
        Shortcut();
    }

    static void Rows()
    {
        Sliced(
            "quest_row",
            24,
            static (pen, s) => pen.Fill(Cut(0, 4, s.X, s.Y), "000000", 0.25f).Fill(Cut(0, 0, s.X, s.Y), "FFFFFF", 0.97f)
        );
        Sliced("quest_row_rim", 24, static (pen, s) => pen.Line(Cut(0, 0, s.X, s.Y), "FFFFFF", 2.5f));
        Sliced("quest_plate", 12, static (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 8), "FFFFFF"));
        Sliced("quest_plate_rim", 12, static (pen, s) => pen.Line(Oct(1, 1, s.X - 2, s.Y - 2, 8), "FFFFFF", 2, 0.6f));
        Sliced("quest_thumb_frame", 24, static (pen, s) => pen.Line(Cut(1, 1, s.X - 2, s.Y - 2, 18, 3), "EBDDB0", 4));
        foreach (var (name, ink) in Difficulties)
            Drawings.Add(
                $"quest_{name}",
                new(190, 44),
                (pen, s) =>
                    pen.Fill(Shape(0, 0, s.X, 0, s.X, s.Y - 15, s.X - 15, s.Y, 0, s.Y), Deep, 0.78f)
                        .Text(
                            I18nHelper.Get($"QUEST_DIFFICULTY_{name.ToUpperInvariant()}"),
                            s.X / 2,
                            32,
                            27,
                            TextFace.Black,
                            ink,
                            anchor: 0.5f
                        )
            );
    }

    static void Marks()
    {
        Tag("quest_stamina_half", 170, "QUEST_MARK_STAMINA_HALF", "FFC04D > F2701A", "8A3A08");
        Tag("quest_stamina_zero", 170, "QUEST_MARK_STAMINA_ZERO", "7BD98A > 1F9C6E", "0B5E43");
        Tag("quest_skill_up", 190, "QUEST_MARK_SKILL_FLASH", "58C3F2 > 1F76D2", "0E4C97");
        Tag("quest_key_free", 190, "QUEST_MARK_KEY_FREE", "7BD98A > 1F9C6E", "0B5E43");
        Tag("quest_xboost", 190, "QUEST_MARK_XBOOST", "7FC4FF > B46BF0", "3A2478");
        Drawings.Add(
            "quest_clear",
            new(144, 60),
            static (pen, s) =>
                pen.Fill(Oct(0, 0, s.X, s.Y, 10), "0B3A34", 0.8f)
                    .Line(Oct(0, 0, s.X, s.Y, 10), "7CEBB0", 3)
                    .Text(I18nHelper.Get("QUEST_MARK_CLEAR"), s.X / 2, 43, 36, TextFace.Black, "8DF2BC", anchor: 0.5f)
        );
        Badge("quest_lock", "lock", "F57A66 > C92B38");
        Badge("quest_strong", "up", "FFC04D > F2701A");
        Badge("quest_weak", "down", "58C3F2 > 1F56B2");
    }

    static void Shortcut()
    {
        // The corners hide those of the picture below.
        Sliced(
            "shortcut_frame",
            46,
            static (pen, s) =>
                pen.Fill(Shape(-2, -2, 28, -2, -2, 28), "082029")
                    .Fill(Shape(s.X + 2, s.Y + 2, s.X - 28, s.Y + 2, s.X + 2, s.Y - 28), "082029")
                    .Line(Cut(0, 0, s.X, s.Y, 26, 2), Deep, 8)
                    .Line(Cut(0, 0, s.X, s.Y, 26, 2), "F2C562", 3.5f)
                    .Line(Cut(8, 8, s.X - 16, s.Y - 16, 22, 2), "FFFFFF", 1.5f, 0.3f)
        );
        Sliced("shortcut_balloon", 24, static (pen, s) => pen.Edged(Pill(0, 0, s.X, s.Y), "FFFFFF", Deep, 4));
        Drawings.Add("shortcut_balloon_tail", new(22, 13), static (pen, s) => pen.Fill(Shape(0, 0, s.X, 0, s.X / 2, s.Y), "FFFFFF"));
        Drawings.Add("shortcut_streak", new(64), static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), "FFFFFF/0 > FFFFFF/.4 > FFFFFF/0"));
        Title("main", 76);
        Title("event", 76);
        foreach (var name in (string[])["extra", "special", "hunt", "labyrinth"])
            Title(name, 52);
    }

    static void Title(string name, float size) =>
        Drawings.Add(
            $"shortcut_{name}",
            new(size * 7, size * 1.3f),
            (pen, _) =>
                pen.Text(
                    I18nHelper.Get($"QUESTSHORTCUT_{name.ToUpperInvariant()}"),
                    6,
                    size,
                    size,
                    TextFace.Black,
                    "FFFFFF > FFEDB5",
                    Deep,
                    size * 0.2f
                )
        );

    static void Tag(string name, float width, string key, string ink, string edge) =>
        Drawings.Add(
            name,
            new(width, 38),
            (pen, s) =>
                pen.Fill(Hex(0, 0, s.X, s.Y), ink)
                    .Line(Hex(0, 0, s.X, s.Y), "FFFFFF", 2, 0.7f)
                    .Text(I18nHelper.Get(key), s.X / 2, 28, 26, TextFace.Black, "FFFFFF", edge, 4, anchor: 0.5f)
        );

    static void Badge(string name, string icon, string ink) =>
        Drawings.Add(name, new(60), (pen, _) => pen.Edged(Disc(30, 30, 28), ink, "FFFFFF", 7).Icon(icon, 11, 11, 38, "FFFFFF"));

    static void Sliced(string name, float border, Action<Pen, Vector2> draw) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(border * 2 + 8),
                Border = border,
                Margin = 6,
                Draw = draw,
            }
        );
}
