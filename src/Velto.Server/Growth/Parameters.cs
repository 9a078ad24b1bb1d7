/*
 * Computes battle values for characters and weapons from a base value by level, rates in their own
 * row and coefficients in the common settings. Each Of method takes the base value from Base and
 * passes it through Scaled once for each of health, attack, defense and their magic counterparts.
 * Weapons then gain the flat effects of learnt tree nodes, and Total adds up a finished result.
 * Results have to match the client's, so the rounding and its place in the sequence matter.
 */
namespace Velto.Server;

/// <summary>What people and weapons are worth in a battle; the client computes the same for its screens.</summary>
static class Parameters
{
    /// <summary>
    /// Speed and critical come straight from the row, so they do not grow with the level.
    /// </summary>
    public static BattleGetInfoParamResponseData Of(GameData data, CharacterRow row, int level)
    {
        var rate = row.parameter_rate;
        var setting = data.Master.common_setting.data.parameter;
        var value = Base(data, row.base_parameter_id, level, false);
        return new()
        {
            hp = Scaled(data, value, rate.hp, setting.character_coefficient_hp),
            physical_attack = Scaled(data, value, rate.physical_attack, setting.character_coefficient_physical_attack),
            physical_defense = Scaled(data, value, rate.physical_defense, setting.character_coefficient_physical_defense),
            magic_attack = Scaled(data, value, rate.magic_attack, setting.character_coefficient_magic_attack),
            magic_defense = Scaled(data, value, rate.magic_defense, setting.character_coefficient_magic_defense),
            speed = row.speed,
            critical = row.critical,
        };
    }

    /// <summary>
    /// Without a tree (null) the weapon has no node effects. Speed and critical start at zero here
    /// and come from the tree alone.
    /// </summary>
    public static BattleGetInfoParamResponseData Of(GameData data, WeaponRow row, int level, int evolution, ICollection<int>? tree)
    {
        var rate = row.parameter_rate;
        var s = data.Master.common_setting.data.parameter;
        // Evolution counts as yes or no: stages 1 and 3 earn the same bonus.
        var value = Base(data, row.base_parameter_id, level, evolution > 0);
        // The position picks the set of coefficients, and a position not named here falls to the
        // bio set. The five values must keep the order of the names on the left, since they are
        // plain numbers and a swap would still compile.
        var (hp, attack, defense, magic, ward) = row.position switch
        {
            "attack" => (
                s.weapon_attack_coefficient_hp,
                s.weapon_attack_coefficient_physical_attack,
                s.weapon_attack_coefficient_physical_defense,
                s.weapon_attack_coefficient_magic_attack,
                s.weapon_attack_coefficient_magic_defense
            ),
            "defense" => (
                s.weapon_defense_coefficient_hp,
                s.weapon_defense_coefficient_physical_attack,
                s.weapon_defense_coefficient_physical_defense,
                s.weapon_defense_coefficient_magic_attack,
                s.weapon_defense_coefficient_magic_defense
            ),
            "accessory" => (
                s.weapon_accessory_coefficient_hp,
                s.weapon_accessory_coefficient_physical_attack,
                s.weapon_accessory_coefficient_physical_defense,
                s.weapon_accessory_coefficient_magic_attack,
                s.weapon_accessory_coefficient_magic_defense
            ),
            _ => (
                s.weapon_bio_coefficient_hp,
                s.weapon_bio_coefficient_physical_attack,
                s.weapon_bio_coefficient_physical_defense,
                s.weapon_bio_coefficient_magic_attack,
                s.weapon_bio_coefficient_magic_defense
            ),
        };
        var result = new BattleGetInfoParamResponseData
        {
            hp = Scaled(data, value, rate.hp, hp),
            physical_attack = Scaled(data, value, rate.physical_attack, attack),
            physical_defense = Scaled(data, value, rate.physical_defense, defense),
            magic_attack = Scaled(data, value, rate.magic_attack, magic),
            magic_defense = Scaled(data, value, rate.magic_defense, ward),
        };
        // Effects are added after scaling and rounding, so a node with 10 hp gives exactly 10,
        // whatever the rates are. Nodes without an effect are passed over.
        foreach (var node in row.skill_tree ?? [])
            if (tree?.Contains(node.tree_node_id) == true && node.tree_effect is { } effect)
            {
                result.hp += effect.hp;
                result.physical_attack += effect.physical_attack;
                result.physical_defense += effect.physical_defense;
                result.magic_attack += effect.magic_attack;
                result.magic_defense += effect.magic_defense;
                result.speed += effect.speed;
                result.critical += effect.critical;
            }
        return result;
    }

    /// <summary>All values together; each is rounded up by itself, as the client does it.</summary>
    public static int Total(BattleGetInfoParamResponseData param, double rate = 1) =>
        new[] { param.hp, param.physical_attack, param.physical_defense, param.magic_attack, param.magic_defense }.Sum(value =>
            (int)Math.Ceiling(rate * value)
        );

    /// <summary>
    /// The level is held within the table: with 80 entries, level 95 reads the last one and level 0
    /// the first. The evolve bonus joins before scaling, so the rates and coefficients act on it
    /// too.
    /// </summary>
    static int Base(GameData data, string? id, int level, bool evolved)
    {
        var row = data.Get<BaseParameterMasterResponseData>(id);
        return row.parameters[Math.Clamp(level, 1, row.parameters.Count) - 1] + (evolved ? row.evolve_bonus : 0);
    }

    /// <remarks>Single precision, like the client, so that both round up at the same places.</remarks>
    static int Scaled(GameData data, int value, int rate, int coefficient)
    {
        // Rates and coefficients are whole numbers in units of this setting. If it were 1000, a
        // value of 101 with rate 1500 and coefficient 500 would give 101 * 1.5 * 0.5 = 75.75,
        // rounded up to 76.
        var one = (float)data.Master.common_setting.data.common.double_to_int_rate;
        // Keep the grouping of the factors: another order can shift the float result across a
        // whole number, and Ceiling would then differ by one.
        return (int)MathF.Ceiling(value * (rate / one) * (coefficient / one));
    }
}
