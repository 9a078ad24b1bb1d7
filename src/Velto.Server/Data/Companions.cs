namespace Velto.Server;

/// <summary>Whoever is drawn brings his weapon: wherever a page of the arch praises one of them, the other belongs beside it. So the rows name only one.</summary>
static class Companions
{
    public static void Fill(GameData data)
    {
        var weapons = data.All<CompanionRow>().ToDictionary(static pair => pair.character_id, static pair => pair.weapon_id);
        var characters = data.All<CompanionRow>().ToDictionary(static pair => pair.weapon_id, static pair => pair.character_id);
        // What lies in an event's box comes alone.
        var sets = data.All<GachaSetMasterResponseData>().Where(set => data.Find<GachaOddsRow>(set.gacha_set_id) is not null);
        foreach (var feature in sets.SelectMany(static set => set.features ?? []))
            Pair(ref feature.character_id, ref feature.weapon_id);
        foreach (var feature in data.All<StepGachaSetGroupMasterResponseData>().SelectMany(static group => group.features ?? []))
            Pair(ref feature.character_id, ref feature.weapon_id);

        void Pair(ref string character, ref string weapon)
        {
            weapon ??= weapons.GetValueOrDefault(character ?? "")!;
            character ??= characters.GetValueOrDefault(weapon ?? "")!;
        }
    }
}
