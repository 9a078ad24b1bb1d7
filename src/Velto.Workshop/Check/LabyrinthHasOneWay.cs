using Velto.Server;

namespace Velto.Workshop;

/// <summary>The labyrinth's map follows one chain of main rooms; each kind of skill has something that happens when four of it connect, and each special pattern can be met.</summary>
sealed class LabyrinthHasOneWay : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var rooms = data.All<LabyrinthQuestSettingMasterResponseData>().ToDictionary(room => room.quest_id);
        List<string> After(string id) =>
            [
                .. (data.Find<QuestMasterResponseData>(id)?.inverse?.quest_ids ?? []).Where(next =>
                    rooms.TryGetValue(next, out var room) && room.category == "main"
                ),
            ];
        var main = rooms.Values.Where(room => room.category == "main").ToList();
        var last = main.Where(room => After(room.quest_id).Count == 0).ToList();
        if (main.Count > 0 && last.Count != 1)
            yield return new(
                data.PlaceOf("labyrinth_quest_setting", main[0].quest_id),
                $"the way must end in one room, not in {string.Join(", ", last.Select(room => room.quest_id))}"
            );
        foreach (var room in main.Where(room => After(room.quest_id).Count > 1))
            yield return new(data.PlaceOf("labyrinth_quest_setting", room.quest_id), "the main way forks here");

        var connects = data.All<LabyrinthConnectPatternMasterResponseData>().ToList();
        var kinds = data.All<SkillChargeMasterResponseData>()
            .ExceptBy(connects.Select(connect => connect.skill_id), skill => skill.skill_charge_id)
            .ToLookup(skill => skill.attribute, skill => skill.category);
        foreach (var connect in connects)
            if (connect.skill_category_patterns is [var first, ..] pattern)
            {
                var isMet =
                    first == connect.base_skill_category
                    && pattern.Distinct().Count() == VeltoConfig.INGAME_LABYRINTH_CHARGE_CONNECT_UNIQUE_COUNT
                    && kinds.Any(attribute => pattern.All(attribute.Contains));
                if (!isMet)
                    yield return new(
                        data.PlaceOf("labyrinth_connect_pattern", connect.labyrinth_connect_pattern_id),
                        "nobody can use such skills in a row: four kinds of one attribute, the base first"
                    );
            }

        var common = connects
            .Where(connect => connect.skill_category_patterns is null or [])
            .Select(connect => connect.base_skill_category.ToUpperInvariant())
            .ToHashSet();
        foreach (var category in Enum.GetNames<SkillCategory>().Where(name => name != "NONE" && !common.Contains(name)))
            yield return new(data.LineOf("master/events.rows", 1), $"nothing happens when four {category} skills connect");
    }
}
