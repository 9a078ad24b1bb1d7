using Velto.Server;

namespace Velto.Workshop;

/// <summary>A boss's entrance ends the music. Its wave must bring new.</summary>
sealed class BossesHaveMusic : ICheck
{
    public IEnumerable<Finding> Run(GameData data) =>
        from quest in data.All<QuestRow>()
        where (quest.wave ?? []).Any(wave => string.IsNullOrEmpty(wave.bgm_id) && Foes.HasBoss(data, wave))
        select new Finding(data.PlaceOf("quest", quest.quest_id), "a boss without music");
}
