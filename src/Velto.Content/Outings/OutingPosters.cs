namespace Velto.Content;

/// <summary>The pictures of the work beside the story: overtime, pay day, rush hour, spring tide, people's own stories and the days of the week.</summary>
static class OutingPosters
{
    const string GARDEN = "stage_battle_001_M00",
        TEMPLE = "stage_battle_002_M00",
        VOLCANO = "stage_battle_003_M00",
        PIER = "stage_battle_004_M00",
        FLATS = "stage_battle_005_M00",
        STORES = "stage_battle_006_M00";

    static readonly Theme Overtime = new(VOLCANO, 0x4B1620, 0xFF9A4A, Gallery.Heft, Gallery.Stint),
        PayDay = new(PIER, 0x4A3010, 0xFFE278, Gallery.Hepsa, Gallery.Pell),
        RushHour = new(TEMPLE, 0x4A1430, 0xFF8AA8, Gallery.Tibb, Gallery.Fenn),
        Cupboard = new(STORES, 0x2A1F58, 0xD9A8FF, Gallery.Ambrel),
        Week = new(FLATS, 0x12384F, 0xFFD27A, Gallery.Fenn, Gallery.Mika),
        SpringTide = new(PIER, 0x12284F, 0x8FE4FF, Gallery.Pell, Gallery.Mika),
        Tales = new(FLATS, 0x5A2A4A, 0xFFB8C8);

    static readonly (string Name, string Person)[] Tellers =
    [
        ("aria", Gallery.Aria),
        ("rolf", Gallery.Rolf),
        ("fenn", Gallery.Fenn),
        ("vela", Gallery.Vela),
        ("garrik", Gallery.Garrik),
        ("mika", Gallery.Mika),
        ("tibb", Gallery.Tibb),
        ("hepsa", Gallery.Hepsa),
        ("ambrel", Gallery.Ambrel),
        ("stint", Gallery.Stint),
        ("pell", Gallery.Pell),
        ("heft", Gallery.Heft),
    ];

    static readonly (string Id, Theme Theme, string Title, string Picture)[] Events =
    [
        ("overtime", Overtime, "Overtime", "chara/chara_enem003_001_M01_thumb_bust"),
        ("payday", PayDay, "Pay Day", "box/item_box_01_detail"),
        ("rush", RushHour, "Rush Hour", "chara/chara_enem002_001_M03_thumb_bust"),
        ("tide", SpringTide, "Spring Tide", "chara/chara_enem001_001_M02_thumb_bust"),
    ];

    public static IEnumerable<ContentItem> All() =>
        Posters().Select(static poster => poster.Item with { From = [.. poster.Item.From, "Outings"] });

    static IEnumerable<Poster> Posters()
    {
        foreach (var (id, theme, title, picture) in Events)
        {
            yield return Header($"event_{id}_header", theme, title);
            yield return theme.Wide($"event_{id}_list", 1000, 240);
            yield return theme.Thumb($"event_{id}_thumb", picture);
        }
        yield return SpringTide.Wide("event_tide_top_header", 1080, 560);
        yield return Gallery.Title("event_tide_top_title", "Spring Tide", SpringTide.Light);
        foreach (var (name, person) in Tellers)
            yield return Tales.Thumb($"quest_tale_{name}_thumb", $"{person}_thumb_bust");
        yield return Overtime.Wide("quest_top_overtime", 1000, 400);
        yield return PayDay.Wide("quest_top_payday", 1000, 400);
        yield return Cupboard.Wide("event_cupboard_list", 1000, 246);
        yield return Cupboard.Thumb("event_cupboard_thumb", "key/item_key_01_detail");
        yield return Header($"{VeltoConfig.QUEST_DAY_OF_WEEK_HEADER}_header", Week, "Today's Work");
        foreach (
            var (attribute, stage, dark, light, skin) in ((string, string, uint, uint, int)[])
                [
                    ("fire", VOLCANO, 0x4B1620, 0xFF9A4A, 1),
                    ("water", FLATS, 0x12284F, 0x5FD8FF, 2),
                    ("wind", GARDEN, 0x0E3A3A, 0x9FF0A0, 3),
                    ("earth", TEMPLE, 0x3A2419, 0xFFB060, 4),
                    ("light", PIER, 0x5A4322, 0xFFE278, 5),
                    ("dark", STORES, 0x251645, 0xD07BFF, 6),
                ]
        )
            yield return new Theme(stage, dark, light).Thumb(
                $"quest_day_{attribute}_thumb",
                $"chara/chara_enem001_001_M0{skin}_thumb_bust"
            );
    }

    // These lists have no title plate.
    static Poster Header(string id, Theme theme, string title) =>
        (theme with { People = theme.People[..1] })
            .Wide(id, 1080, 420)
            .Words(title, 330, 200, 104, theme.Light)
            .Rule(288, 260, theme.Light);
}
