using SkiaSharp;

namespace Velto.Content;

/// <summary>All posters by name: regions, towns, quests, events, draws, banners and backgrounds.</summary>
static class Gallery
{
    const string GARDEN = "stage_battle_001_M00", TEMPLE = "stage_battle_002_M00", VOLCANO = "stage_battle_003_M00", PIER = "stage_battle_004_M00", FLATS = "stage_battle_005_M00", STORES = "stage_battle_006_M00", UPSTAIRS = "stage_battle_007_M00", KITCHEN = "stage_battle_007_M01", EVENING = "stage_battle_001_M01";

    public static readonly string Aria = Person("human_001"), Rolf = Person("human_002"), Fenn = Person("human_003"), Vela = Person("human_004"), Garrik = Person("human_005"), Mika = Person("human_006"),
        Tibb = Person("irvanthe_007"), Hepsa = Person("human_008"), Ambrel = Person("human_009"), Stint = Person("human_010"), Pell = Person("human_011"), Heft = Person("giant_012");

    static readonly Theme
        Violet = new(PIER, 0x251645, 0xD07BFF, Vela), Bells = new(GARDEN, 0x6A4414, 0xFFD860, Tibb, Mika), Hunt = new(STORES, 0x3A1A14, 0xFFB03A, Garrik), Stores = new(STORES, 0x14202E, 0xFFD27A, Vela),
        FirstDay = new(GARDEN, 0x0E4A4A, 0x9FF0D0, Aria, Fenn), Tide = new(Places.GACHA, 0x12284F, 0x5FD8FF, Aria, Pell), Friends = new(FLATS, 0x5A2A4A, 0xFFB8C8, Mika, Rolf);

    static readonly Dictionary<string, (Theme Theme, string Beast)> Towns = new()
    {
        ["mossgate"] = (new(GARDEN, 0x0E3A3A, 0x9FF0A0, Fenn), "enem001_001_M03"), ["saltmere"] = (new(FLATS, 0x1A4A62, 0xFFE0B0, Hepsa), "enem001_001_M02"),
        ["port_lysse"] = (new(PIER, 0x2A2458, 0xFFC090, Aria), "enem002_001_M02"), ["old_keep"] = (new(EVENING, 0x1A3060, 0xFFEDB5, Garrik), "enem003_001_M05"),
        ["tail_end"] = (new(TEMPLE, 0x143A2A, 0xD0F090, Mika), "enem002_001_M03"), ["middling"] = (new(TEMPLE, 0x0E3A3A, 0x8FF5E0, Ambrel), "enem003_001_M03"),
        ["elbowroom"] = (new(UPSTAIRS, 0x4A2438, 0xFFD27A, Tibb), "enem001_001_M05"), ["front"] = (new(TEMPLE, 0x3A3414, 0xFFE278, Vela), "boss002_001_M05"),
        ["hundredweight"] = (new(PIER, 0x3A2419, 0xFFB060, Heft), "enem003_001_M04"), ["clinker"] = (new(VOLCANO, 0x4B1620, 0xFF9A4A, Rolf), "enem002_001_M01"),
        ["letgo"] = (new(FLATS, 0x12384F, 0x9ADCFF, Pell), "enem001_001_M04"), ["round_the_back"] = (new(STORES, 0x1C1430, 0xC79BFF, Stint), "boss001_001_M06"),
        ["soft_landing"] = (new(FLATS, 0x3A3470, 0xFFC8E0, Tibb), "enem001_001_M03"), ["odd_socks"] = (new(GARDEN, 0x3A2450, 0xD9A8FF, Mika), "enem001_001_M06"),
        ["left_glove"] = (new(STORES, 0x2A1F58, 0xFFE278, Vela), "enem002_001_M05"),
    };

    static readonly (string Id, Theme Theme, string Title, string Picture)[] Events =
    [
        ("violet", Violet, "Night of the\nViolet Star", Beast("boss001_002_M06")), ("bells", Bells, "Everybody\nOn Time", Thing("item_bell_01")),
        ("hunt", Hunt, "Stocktaking", Beast("boss001_001_M06")), ("storerooms", Stores, "The\nStorerooms", Thing("item_key_01")),
    ];

    static readonly (string Page, string Title, Theme Theme, string? Feature, string[] Prizes)[] Draws =
    [
        ("gacha-set-first-day", "First Day\nat Work", FirstDay with { People = [Vela, Ambrel, Garrik] }, "first_day", ["prop_wand_001_ssr_da", "prop_sword_001_ssr_li"]),
        ("gacha-set-tide", "What the\nTide Brought", Tide with { People = [Aria, Garrik] }, "tide", ["prop_bow_001_ssr_wa", "prop_sword_001_ssr_li"]),
        ("gacha-set-somebody", "Somebody Is\nAsking for You", new(Places.GACHA, 0x2A1F58, 0xE3B4FF, Vela, Stint), "somebody", ["prop_wand_001_ssr_da", "prop_lance_001_ssr_da"]),
        ("gacha-set-top-shelf", "The\nTop Shelf", new(Places.GACHA, 0x4A3010, 0xFFE278, Heft), null, []),
        ("step-third-time", "Third Time\nLucky", new(PIER, 0x4A2438, 0xFFD27A, Garrik, Mika, Aria), "third_time", ["prop_sword_001_ssr_li", "prop_axe_001_ssr_fi"]),
        ("gacha-set-unclaimed", "Unclaimed\nThis Week", new(STORES, 0x3A2419, 0xFFC46A, Mika), null, []),
        ("gacha-set-bag", "Bottom of\nthe Bag", new(PIER, 0x3A2450, 0xFFD27A, Tibb), null, []),
        ("gacha-set-after-you", "After You", new(TEMPLE, 0x0E3A3A, 0x8FF5E0, Ambrel), null, []),
        ("gacha-set-last-bell", "Last Bell", new(TEMPLE, 0x4A1028, 0xFFD860, Hepsa), null, []),
        ("box-group-violet", "The Boy's\nBox", Violet, null, []),
    ];

    static string Person(string id) => $"chara/chara_{id}_L00_M00";
    static string Beast(string id) => $"chara/chara_{id}_thumb_bust";
    static string Thing(string id) => $"{id.Split('_')[1]}/{id}_detail";

    public static IEnumerable<ContentItem> All() =>
        [.. Views.All(), .. Stickers.All(), .. ((IEnumerable<Poster>)[.. Regions(), .. Quests(), .. OfEvents(), .. OfDraws(), .. Invitations(), .. Tips(), .. Others(), .. Emblems.All()]).Select(static poster => poster.Item)];

    static IEnumerable<Poster> Regions()
    {
        foreach (var (id, name, color) in ((string, string, uint)[])[("lysse", "The Lysse Shallows", 0x35C8FF), ("greenwait", "The Greenwait", 0x5FE39B), ("heavies", "The Heavies", 0xFF7A3C), ("underneath", "The Underneath", 0xC79BFF)])
            yield return Title($"map_{id}_open", name, color);
    }

    internal static Poster Title(string id, string title, uint color)
    {
        var poster = new Poster(id, 900, 360);
        if (title.Split('\n') is [var upper, var lower]) poster.Words(upper, 450, 66, 96, color).Words(lower, 450, 196, 170, color).Rule(316, 380, color);
        else poster.Words(title, 450, 150, 170, color).Rule(270, 400, color);
        return poster;
    }

    static IEnumerable<Poster> Quests()
    {
        foreach (var (id, (theme, beast)) in Towns)
        {
            yield return theme.Wide($"city_{id}_header", 1080, 420);
            yield return theme.Thumb($"quest_{id}_thumb", Beast(beast));
        }
        yield return Friends.Wide("quest_chara_header", 1080, 420);
        foreach (var (id, theme) in ((string, Theme)[])[("main", FirstDay with { Stage = "stage_map_lysse" }), ("character", Friends), ("hunt", Hunt), ("labyrinth", Stores), ("multi", new(Places.GUILD, 0x2A2458, 0xFFC090, Rolf, Hepsa)), ("violet", Violet), ("bells", Bells)])
            yield return theme.Wide($"quest_top_{id}", 1000, 400);
        yield return Tide.Wide("quest_sc_default_event", 1000, 400);
        yield return Hunt.Wide("quest_sc_hunt_0", 1000, 400);
    }

    static IEnumerable<Poster> OfEvents()
    {
        foreach (var (id, theme, title, picture) in Events)
        {
            yield return theme.Wide($"event_{id}_header", 1080, 420);
            yield return theme.Wide($"event_{id}_top_header", 1080, 560);
            yield return theme.Wide($"event_{id}_list", 1000, 240);
            yield return theme.Thumb($"event_{id}_thumb", picture);
            yield return Title($"event_{id}_top_title", title, theme.Light);
            if (theme != Stores) yield return (theme with { People = theme.People[..1] }).Wide($"event_{id}_home", 678, 357);
        }
        yield return Bells.Thumb("event-on-time_top_boss_thumb", Thing("item_bell_01"));
        string[] floors = [Beast("enem001_001_M02"), Thing("prop_glove_302_sr_li"), Thing("item_note_01"), Beast("boss001_001_M06")];
        for (var i = 0; i < floors.Length; i++) yield return Stores.Thumb($"event_storerooms_{i + 1}_thumb", floors[i]);
        yield return new Poster($"{Arenas.STOREROOMS}_labyrinth_map_bg", 1080, 1920).Before(STORES, 2).Wash(0x0C1424, new(0, 1), new(0, 0), 200, 70).Rays(540, -160, 900, 0xFFC46A).Sparkles(50);
        yield return new Poster("hunt_logo", 900, 360).Shape("M20,290 L110,90 880,60 790,270Z", 0xC92B38, 0x5A1420).Words("STOCKTAKING", 450, 178, 130, 0xFFB03A, isLoud: true, turn: -3);
        // The game gives these two their colour.
        yield return new Poster("hunt_bg_polygon", 1080, 760).Then(static canvas =>
        {
            for (var row = -1; row < 7; row++)
                for (var i = -1; i < 9; i++)
                    foreach (var half in (int[])[0, 1])
                    {
                        SKPoint a = Corner(i + half, row + half), b = Corner(i + 1, row), c = Corner(i, row + 1);
                        using var facet = Ink.Path($"M{a.X},{a.Y} L{b.X},{b.Y} {c.X},{c.Y}Z");
                        using var paint = new SKPaint { Color = Ink.Dark(0xFFFFFF, 0.95f - row * 0.05f - 0.22f * Chance.Spot(i * 2 + half, row)) };     // hard edges leave no seams
                        canvas.DrawPath(facet, paint);
                    }
            static SKPoint Corner(int i, int row) => new(i * 135 + 80 * Chance.Spot(i, row), row * 125 + 70 * Chance.Spot(row, i + 20));
        });
        yield return new Poster("hunt_bg_splash", 1080, 757).Then(static canvas =>
        {
            var chance = new Chance(7);
            for (var i = 0; i < 60; i++)
            {
                float across = chance.Between(-1, 1), y = 590 + across * 150, from = chance.Between(0, 90) + across * across * 200, to = chance.Between(860, 1080) - across * across * 160, thick = chance.Between(10, 50);
                canvas.Draw(SKColors.White, $"M{from},{y - from * 0.4f} Q540,{y - 216 - thick} {to},{y - to * 0.4f} Q540,{y - 216 + thick} {from},{y - from * 0.4f}Z");
                var x = chance.Between(80, 1000);
                canvas.Dot(SKColors.White, x, 590 - x * 0.4f + MathF.Sign(across) * chance.Between(150, 230), chance.Between(2, 11));
            }
        });
    }

    static IEnumerable<Poster> OfDraws()
    {
        foreach (var (page, title, theme, feature, prizes) in Draws)
        {
            var isTicket = page is "gacha-set-bag" or "gacha-set-after-you" or "gacha-set-last-bell";
            if (feature is not null) yield return theme.Group($"gacha_{feature}", 1080, 1080, [.. prizes.Select(Thing)]).FadeOut(0.72f);
            // Pages show their name before a picture; a ticket's cell has only this.
            yield return isTicket ? theme.Titled($"gacha_{page}", title, 1120, 444) : theme.Name($"gacha_{page}", title, 1120, 444);
        }
        yield return new Theme(STORES, 0x3A2419, 0xFFC46A, Mika).Group("gacha_end_main", 1080, 760, Thing("prop_axe_002_r_ea"), Thing("prop_lance_002_r_wa"), Thing("prop_sword_004_r_fi"), Thing("prop_bow_002_r_fi")).FadeOut(0.8f);
        yield return new Poster("gacha_special_ticket_main", 1120, 444)
            .Figure(Thing("item_ticket_01"), 780, 190, 330, 0x9ADCFF, -20).Figure(Thing("item_ticket_02"), 890, 260, 390, 0xFFE278, 10)
            .Words("Special", 310, 150, 110, 0xFFE278).Words("Tickets", 310, 280, 150, 0xFFE278);
    }

    // At home they promise faces.
    static IEnumerable<Poster> Invitations() => (((string, Theme)[])
    [
        ("first_day", FirstDay with { People = [Vela, Ambrel, Garrik] }), ("tide", Tide with { People = [Aria, Garrik] }), ("third_time", new(PIER, 0x4A2438, 0xFFD27A, Mika, Garrik, Aria)),
        ("somebody", new(Places.GACHA, 0x2A1F58, 0xE3B4FF, Vela, Stint)),
    ]).Select(static draw => draw.Item2.Titled($"banner_{draw.Item1}", "", 1120, 444));

    // Shown while something loads; the game asks for them by the tip's id.
    static IEnumerable<Poster> Tips() => (((string Id, Theme Theme, string[] Things)[])
    [
        ("home-1", new(GARDEN, 0x0E4A4A, 0xFFE0B0, Hepsa), [Thing("item_dew_01"), Thing("item_dew_02")]), ("home-4", Tide with { People = [Mika] }, [Thing("item_stone_01"), Thing("item_box_01")]),
        ("battle-1", new(VOLCANO, 0x4B1620, 0xFF9A4A, Rolf), [Beast("enem001_001_M02"), Beast("enem001_001_M01"), Beast("enem001_001_M04"), Beast("enem001_001_M03")]),
        ("battle-2", Violet with { People = [Vela, Garrik] }, []), ("battle-4", new(TEMPLE, 0x1A3060, 0xFFEDB5, Garrik), [Beast("enem002_001_M03"), Beast("enem003_001_M04")]),
        ("after-3", FirstDay with { People = [Aria, Fenn, Mika] }, []), ("gacha-1", Tide with { People = [Pell] }, [Thing("item_stone_01"), Thing("item_ticket_02")]),
        ("weapon-2", new(Places.CULTIVATION, 0x0A2531, 0x6FF0E0, Heft), [Thing("item_screw_02"), Thing("item_screw_03")]), ("person-1", Bells with { People = [Tibb] }, [Thing("item_slip_01"), Thing("item_piece_02")]),
        ("hunt-1", Hunt, [Thing("item_receipt_01"), Beast("boss001_001_M06")]), ("labyrinth-1", Stores, [Thing("item_key_01"), Thing("item_note_12")]),
        ("other-1", new(TEMPLE, 0x0E3A3A, 0x8FF5E0, Ambrel, Stint), []),
    ]).Select(static (tip, i) => tip.Theme.Tale($"tip-{tip.Id}", 972, 756, i % 2 == 0, tip.Things));

    static IEnumerable<Poster> Others()
    {
        foreach (var (id, theme) in ((string, Theme)[])[("banner_violet", Violet), ("banner_bells", Bells), ("banner_storerooms", Stores with { People = [Heft] }), ("banner_counter", new(STORES, 0x3A2419, 0xFFC46A, Mika)), ("banner_low", new(FLATS, 0x3A3470, 0xFFC8E0, Vela, Tibb)), ("banner_rules", new(STORES, 0x14202E, 0xFFD27A, Vela, Garrik)), ("banner_bread_bin", new(KITCHEN, 0x6A3424, 0xFFE0B0, Hepsa, Tibb)), ("campaign_biscuits_banner", new(FLATS, 0x6A3424, 0xFFE0B0, Hepsa)), ("campaign_pockets_banner", new(PIER, 0x4A2438, 0xFFD27A, Mika, Rolf)), ("campaign_chair_banner", new(GARDEN, 0x0E4A4A, 0x8FF5E0, Fenn))])
            yield return theme.Wide(id, 1120, 444);
        yield return new Poster(VeltoConfig.HOME_BACKGROUND_ASSET, 1080, 1920).Before(GARDEN, 0);
        yield return new Poster("Default/adv_bg2d_default", 1080, 1920).Before(FLATS, 0);
        yield return new Poster(TitleView.CAST, 1080, 1100)
            .Put(Rolf + "_body_full", 30, 690, 1000).Put(Vela + "_body_full", 830, 690, 1020).Put(Aria + "_body_full", 335, 850, 1200).Put(Fenn + "_body_full", 655, 970, 1000);
        yield return new Poster("guild_top_bg", 1080, 1920).Before(Places.GUILD, 0);
        yield return new Poster("btn_home_challenge_group-challenge", 256, 256).Before(Places.CULTIVATION, 3).Rays(128, 128, 200, 0xFFE278).Figure(Thing("item_box_01"), 128, 132, 196, 0xFFE278);
        foreach (var (id, number) in ((string, int)[])[("rope", 1), ("good", 2), ("story", 3)]) yield return new Poster($"material_warp-{id}_thumb", 256, 256).Put(Thing($"item_rope_0{number}"), 128, 128, 256);
        yield return new Poster("material_warp-bell_thumb", 256, 256).Put(Thing("item_rope_02"), 112, 128, 224).Put(Thing("item_bell_01"), 186, 180, 130);
        yield return new Poster("material_warp-guard_thumb", 256, 256).Put(Thing("item_rope_03"), 112, 128, 224).Put(Thing("item_screw_02"), 186, 180, 130);
        foreach (var (id, thing) in ((string, string)[])[("knot", "item_note_01"), ("dew", "item_dew_01"), ("grease", "item_grease_02")])
            yield return new Poster($"material_warp-{id}_thumb", 256, 256).Put(Thing("item_rope_01"), 112, 128, 224).Put(Thing(thing), 186, 180, 130);
        foreach (var (id, light) in ((string, uint)[])[("fire", 0xFF3C0F), ("water", 0x1096FF), ("wind", 0x00D080), ("earth", 0xC87800), ("light", 0xFFF558), ("dark", 0xC819FF)])
            yield return new Poster($"material_warp-{id}_thumb", 256, 256).Rays(128, 128, 124, light).Put(Thing("item_rope_01"), 128, 128, 236);
    }
}
