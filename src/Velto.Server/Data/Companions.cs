namespace Velto.Server;

/// <summary>Wherever a page of the arch praises somebody or his weapon, the other belongs beside it. So the rows name only one of them.</summary>
static class Companions
{
    public static void Fill(GameData data)
    {
        var weapons = data.All<CompanionRow>().ToDictionary(static pair => pair.character_id, static pair => pair.weapon_id);
        var characters = data.All<CompanionRow>().ToDictionary(static pair => pair.weapon_id, static pair => pair.character_id);
        foreach (var feature in data.All<GachaSetMasterResponseData>().SelectMany(static set => set.features ?? []))
            Pair(ref feature.character_id, ref feature.weapon_id);
        foreach (var feature in data.All<StepGachaSetGroupMasterResponseData>().SelectMany(static group => group.features ?? []))
            Pair(ref feature.character_id, ref feature.weapon_id);
        foreach (var feature in data.All<EventGachaSetGroupMasterResponseData>().SelectMany(static group => group.features ?? []))
            Pair(ref feature.character_id, ref feature.weapon_id);

        void Pair(ref string character, ref string weapon)
        {
            weapon ??= weapons.GetValueOrDefault(character ?? "")!;
            character ??= characters.GetValueOrDefault(weapon ?? "")!;
        }
    }
}
