using Velto.Server;

namespace Velto.Workshop;

/// <summary>A battle needs somebody to fight, a stage and music; its price must be payable.</summary>
sealed class BattlesHaveWaves : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var quest in data.All<QuestMasterResponseData>().Where(quest => quest.type == "battle"))
        {
            var place = data.PlaceOf("quest", quest.quest_id);
            if (quest.wave is null or [])
                yield return new(place, "a battle without waves");
            else if (quest.wave.Any(wave => wave.enemy_sets is null or []))
                yield return new(place, "a wave without enemies");
            if (string.IsNullOrEmpty(quest.field_id))
                yield return new(place, "a battle without a stage (field_id)");
            if (string.IsNullOrEmpty(quest.bgm_id))
                yield return new(place, "a battle without music (bgm_id)");
            if (quest.stamina > data.Master.common_setting.data.user.max_stamina)
                yield return new(place, "nobody has so much stamina");
        }
    }
}
