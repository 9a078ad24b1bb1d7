using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every scene can be read, everybody in it has a row, and every quest that is a scene has one.</summary>
sealed class StoriesPlay : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var folder = Story.FolderOf(data);
        foreach (var id in StoryScript.In(folder))
        {
            var script = StoryScript.Load(folder, id);
            var file = $"stories/{id}.story";
            foreach (var (line, message) in script.Faults)
                yield return new(data.LineOf(file, line), message);
            foreach (var (person, line) in script.People.Where(person => data.Find<NpcMasterResponseData>(person.Key) == null))
                yield return new(data.LineOf(file, line), $"there is no npc '{person}'");
        }
        foreach (
            var quest in data.All<QuestMasterResponseData>().Where(quest => quest.type == "adv" && !Story.Exists(data, quest.quest_id))
        )
            yield return new(data.PlaceOf("quest", quest.quest_id), $"this scene has no stories/{quest.quest_id}.story");
    }
}
