using Velto.Server;

namespace Velto.Workshop;

/// <summary>The labyrinth's map follows one chain of main rooms; each kind of skill has something that happens when four of it connect.</summary>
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

        var common = data.All<LabyrinthConnectPatternMasterResponseData>()
            .Where(connect => connect.skill_category_patterns is null or [])
            .Select(connect => connect.base_skill_category.ToUpperInvariant())
            .ToHashSet();
        foreach (var category in Enum.GetNames<SkillCategory>().Where(name => name != "NONE" && !common.Contains(name)))
            yield return new(data.LineOf("master/events.rows", 1), $"nothing happens when four {category} skills connect");
    }
}
