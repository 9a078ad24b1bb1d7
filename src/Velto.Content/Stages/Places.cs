/*
 * Lists the scenes by id and turns them into content items. An entry holds a function, so a scene
 * is built when Make or an item's callback runs it, not when the list is read. Visited and Fields
 * are narrowed from the same list, so a new entry reaches them by itself.
 */
namespace Velto.Content;

/// <summary>The places where stories happen, the halls behind menus, and the isles from above for the maps.</summary>
public static class Places
{
    public const string GUILD = "stage_battle_008_M00", GACHA = "stage_gacha", TABLETS = "stage_gacha_tablets", CULTIVATION = "stagecultivation";

    /// <summary>
    /// Maker does two jobs: it marks the map isles, which Visited leaves out, and it names the path
    /// in Own. Maps are appended from Isles, so map_lysse becomes stage_map_lysse.
    /// </summary>
    static readonly (string Id, string Maker, Func<Scenery> Make)[] All =
    [
        ("stage_battle_001_M00", nameof(Garden), static () => Garden.Make(false)), ("stage_battle_001_M01", nameof(Garden), static () => Garden.Make(true)),
        ("stage_battle_002_M00", nameof(Temple), Temple.Make), ("stage_battle_003_M00", nameof(Volcano), Volcano.Make),
        ("stage_battle_004_M00", nameof(Pier), static () => Pier.Make(false)), ("stage_battle_005_M00", nameof(Flats), Flats.Make), ("stage_battle_006_M00", nameof(Storerooms), Storerooms.Make),
        ("stage_battle_007_M00", nameof(Upstairs), static () => Upstairs.Make(false)), ("stage_battle_007_M01", nameof(Upstairs), static () => Upstairs.Make(true)),
        (GUILD, nameof(Pier), static () => Pier.Make(true)), (GACHA, nameof(GachaHall), GachaHall.Make), (CULTIVATION, nameof(PolishingBench), PolishingBench.Make),
        .. Isles.Maps.Select(static map => ($"stage_{map.Key}", nameof(Isles), (Func<Scenery>)(() => Isles.Make(map.Value)))),
    ];

    /// <summary>All that a player stands in.</summary>
    public static IEnumerable<string> Visited => All.Where(static place => place.Maker != nameof(Isles)).Select(static place => place.Id);

    /// <summary>Those that the game builds by their properties.</summary>
    public static IEnumerable<string> Fields => Visited.Except([GACHA, CULTIVATION]);

    /// <summary>
    /// An unknown id throws, as First finds no match.
    /// </summary>
    internal static Scenery Make(string id) => All.First(place => place.Id == id).Make();

    public static IEnumerable<ContentItem> Items() => All.Select(static place => new ContentItem(place.Id, ["Geometry", "Stages"], () => place.Make().Bundle(place.Id)) { Own = [$"Stages/{place.Maker}"] });
}
