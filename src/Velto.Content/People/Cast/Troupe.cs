/*
 * Lists the known figures under their model names, one ready Person each, for callers to look up.
 */
namespace Velto.Content;

/// <summary>All people by the name of their model.</summary>
static class Troupe
{
    /// <summary>
    /// Filled once, so repeated lookups of a key return the same object. Keys are matched exactly,
    /// including case, and an unknown one throws when indexed. A key written twice raises no error:
    /// the later entry replaces the earlier.
    /// </summary>
    public static IReadOnlyDictionary<string, Person> All { get; } = new Dictionary<string, Person>
    {
        ["chara_human_001_L00_M00"] = new Aria(), ["chara_human_001_L00_M01"] = new AriaOnLeave(), ["chara_human_001_L00_M02"] = new AriaOffDuty(),
        ["chara_human_002_L00_M00"] = new Rolf(), ["chara_human_003_L00_M00"] = new Fenn(), ["chara_human_004_L00_M00"] = new Vela(),
        ["chara_human_005_L00_M00"] = new Garrik(), ["chara_human_006_L00_M00"] = new Mika(), ["chara_irvanthe_007_L00_M00"] = new Tibb(), ["chara_human_008_L00_M00"] = new Hepsa(),
        ["chara_human_009_L00_M00"] = new Ambrel(), ["chara_human_010_L00_M00"] = new Stint(), ["chara_human_011_L00_M00"] = new Pell(), ["chara_giant_012_L00_M00"] = new Heft(),
        ["chara_npc_001_L00_M00"] = new Nan(), ["chara_npc_002_L00_M00"] = new Townsfolk(Townsfolk.Keeper, Townsfolk.Bow), ["chara_npc_003_L00_M00"] = new Townsfolk(Townsfolk.Quillon, Townsfolk.Office), ["chara_npc_004_L00_M00"] = new Townsfolk(Townsfolk.Wissa, Townsfolk.Stool),
        ["chara_npc_005_L00_M00"] = new Queen(), ["chara_npc_006_L00_M00"] = new LampBoy(),
    };
}
