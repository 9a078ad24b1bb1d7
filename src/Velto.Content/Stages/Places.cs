namespace Velto.Content;

/// <summary>The places where stories and battles happen, and the isles from above for the maps.</summary>
static class Places
{
    public static IReadOnlyDictionary<string, Func<Scenery>> All { get; } = new Dictionary<string, Func<Scenery>>
    {
        ["stage_battle_001_M00"] = Garden.Make, ["stage_battle_002_M00"] = Temple.Make, ["stage_battle_003_M00"] = Volcano.Make, ["stage_battle_004_M00"] = static () => Pier.Make(false),
        ["stage_battle_005_M00"] = Flats.Make, ["stage_battle_006_M00"] = Storerooms.Make, ["stage_battle_008_M00"] = static () => Pier.Make(true),
        ["stage_map_isles"] = static () => Isles.Make(Isles.World), ["stage_map_lysse"] = static () => Isles.Make(Isles.Lysse), ["stage_map_greenwait"] = static () => Isles.Make(Isles.Greenwait), ["stage_map_heavies"] = static () => Isles.Make(Isles.Heavies),
    };
}
