using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whatever a row names must exist.</summary>
sealed class ReferencesResolve : ICheck
{
    static readonly string[] Skills = ["skill_chain", "skill_charge", "skill_special", "skill_passive", "skill_enemy"];

    // Members that name rows, and the tables where these stand. What a record is called narrows it where one name has two meanings.
    // csharpier-ignore
    static readonly Dictionary<string, string[]> Named = new()
    {
        ["base_parameter_id"] = ["base_parameter"], ["effect_weapon_id"] = ["weapon"], ["weapon_id"] = ["weapon"], ["up_weapon_ids"] = ["weapon"], ["new_weapon_ids"] = ["weapon"],
        ["weapons"] = ["weapon"], ["character_id"] = ["character"], ["character_ids"] = ["character"], ["characters"] = ["character"], ["main_character_id"] = ["character"],
        ["before_character_id"] = ["character"], ["after_character_id"] = ["character"], ["item_id"] = ["item"], ["emblem_id"] = ["emblem"], ["condition_set_id"] = ["condition_set"],
        ["open_condition_set_id"] = ["condition_set"], ["consumption_set_id"] = ["consumption_set"], ["quest_group_id"] = ["quest_group"], ["quest_id"] = ["quest"], ["quest_ids"] = ["quest"],
        ["last_main_quest_id"] = ["quest"], ["enemy_id"] = ["enemy"], ["enemy_ids"] = ["enemy"], ["enemy_ai_id"] = ["enemy_ai"], ["enemy_skill_id"] = ["enemy_skill"], ["enemy_set_id"] = ["enemy_set"],
        ["enemy_status_change_ids"] = ["enemy_status_change"], ["skill_id"] = Skills, ["hit_skill_id"] = Skills, ["passive_skill"] = ["skill_passive"], ["default_skill"] = ["skill_chain", "skill_charge"],
        ["active_skill_ids"] = ["skill_chain", "skill_charge"], ["default_physical_skill_id"] = ["skill_chain"], ["default_magic_skill_id"] = ["skill_chain"], ["charge"] = ["skill_charge"],
        ["x_value_scale_pattern_id"] = ["skill_scale_pattern"], ["y_value_scale_pattern_id"] = ["skill_scale_pattern"], ["hit_scale_pattern_id"] = ["skill_scale_pattern"],
        ["event_schedule_id"] = ["event_schedule"], ["hunt_schedule_id"] = ["hunt_schedule"], ["hunt_matching_rate_reward_id"] = ["hunt_matching_rate_reward"], ["hunt_score_rate_id"] = ["hunt_score_rate"],
        ["map_world_id"] = ["map_world"], ["map_region_id"] = ["map_region"], ["map_city_id"] = ["map_city"], ["mission_id"] = ["mission"], ["mission_group_ids"] = ["mission_group"],
        ["flattened_mission_ids"] = ["mission"], ["exchange_id"] = ["exchange"], ["exchange_group_ids"] = ["exchange_group"], ["flattened_exchange_ids"] = ["exchange"], ["gacha_ids"] = ["gacha"],
        ["gacha_set_id"] = ["gacha_set"], ["gacha_set_ids"] = ["gacha_set"], ["event_gacha_set_group_ids"] = ["event_gacha_set_group"], ["flattened_event_gacha_set_ids"] = ["event_gacha_set"],
        ["event_gacha_prize_ids"] = ["event_gacha_prize"], ["happy_box_id"] = ["happy_box"], ["product_id"] = ["product"], ["gacha_id"] = ["gacha", "gacha_set"],
        ["normal"] = ["weapon"], ["special"] = ["weapon"],
    };

    public IEnumerable<Finding> Run(GameData data)
    {
        var known = GameRows
            .All(data)
            .GroupBy(row => row.Table)
            .ToDictionary(table => table.Key, table => table.Select(row => row.Key).ToHashSet());
        foreach (var member in GameRows.Texts(data))
        {
            if (member.Text == "" || !Named.TryGetValue(member.Name, out var tables))
                continue;
            // A tutorial's story steps name scripts; a gacha set's odds and prizes share their set's id.
            if (member.Table == "tutorial" && member.Text.StartsWith("adv-"))
                tables = ["story"];
            if (!tables.Any(table => table == "story" ? Story.Exists(data, member.Text) : known[table].Contains(member.Text)))
                yield return new(member.Place, $"{member.Name}: there is no {string.Join(" or ", tables)} '{member.Text}'");
        }
        foreach (var odds in data.All<GachaOddsRow>())
        foreach (var prize in odds.prizes.Where(prize => prize.RarityIn(data) == ""))
            yield return new(data.PlaceOf("gacha_odds", odds.gacha_set_id), $"there is no '{prize.id}' to draw");
    }
}
