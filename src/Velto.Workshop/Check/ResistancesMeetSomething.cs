using Velto.Server;

namespace Velto.Workshop;

/// <summary>A resistance against what nobody on the other side can do helps nobody.</summary>
sealed class ResistancesMeetSomething : ICheck
{
    // There is a place for it in the rows, but no rule reads it.
    const string Unread = "character_swap_seal";

    public IEnumerable<Finding> Run(GameData data)
    {
        var effects = GameRows
            .Texts(data)
            .Where(static member => member.Name == "effect_type" && member.Table.StartsWith("skill_", StringComparison.Ordinal))
            .ToLookup(static member => member.Table == "skill_enemy", static member => member.Text);
        return
        [
            .. data.All<CharacterRow>()
                .SelectMany(row => Idle(data.PlaceOf("character", row.character_id), effects[true], row.jamming_resist, row.debuff_resist)),
            .. data.All<EnemyMasterResponseData>()
                .SelectMany(row => Idle(data.PlaceOf("enemy", row.enemy_id), effects[false], row.jamming_resist, row.debuff_resist)),
        ];
    }

    static IEnumerable<Finding> Idle(Place place, IEnumerable<string> met, params object?[] resistances) =>
        from resistance in resistances.OfType<object>()
        from field in resistance.GetType().GetFields()
        where field.Name != "baseline" && (int)field.GetValue(resistance)! != 0
        where field.Name == Unread || !met.Contains(field.Name)
        select new Finding(place, $"a resistance against '{field.Name}', which never comes");
}
