/*
 * Keeps one table of battle arenas, from which the id list, the lookup by id and the content items
 * are all derived, so that a row added there reaches all three.
 */
namespace Velto.Content;

/// <summary>The places where battles happen: each of the story's stages once more, wide, and good to look at from every side.</summary>
public static class Arenas
{
    public const string STOREROOMS = "stage_battle_106_M00";

    static readonly (string Id, string Stage, Func<ArenaPlan> Make)[] All =
    [
        ("stage_battle_101_M00", nameof(Garden), GardenArena.Make), ("stage_battle_102_M00", nameof(Temple), TempleArena.Make), ("stage_battle_103_M00", nameof(Volcano), VolcanoArena.Make),
        ("stage_battle_104_M00", nameof(Pier), PierArena.Make), ("stage_battle_105_M00", nameof(Flats), FlatsArena.Make), (STOREROOMS, nameof(Storerooms), StoreroomsArena.Make),
    ];

    public static IEnumerable<string> Ids => All.Select(static arena => arena.Id);

    /// <summary>
    /// An id that is not in the table makes First throw instead of giving null.
    /// </summary>
    internal static ArenaPlan Make(string id) => All.First(arena => arena.Id == id).Make();

    /// <summary>
    /// The delegate puts off the building until it is called. Own is spelled from the stage's name:
    /// "Garden" gives Stages/Garden and Stages/Arenas/GardenArena, so a renamed class changes these
    /// paths too.
    /// </summary>
    public static IEnumerable<ContentItem> Items() => All.Select(static arena => new ContentItem(arena.Id, ["Geometry", "Stages"], () => arena.Make().Bundle(arena.Id))
    {
        Own = [$"Stages/{arena.Stage}", $"Stages/Arenas/{arena.Stage}Arena", $"Stages/Arenas/{nameof(Arenas)}", $"Stages/Arenas/{nameof(ArenaPlan)}"],
    });
}
