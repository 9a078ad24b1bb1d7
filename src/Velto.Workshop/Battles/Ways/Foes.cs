using Velto.Server;

namespace Velto.Workshop;

/// <summary>Who waits in a battle, as its rows say.</summary>
static class Foes
{
    public static IEnumerable<EnemyMasterResponseData> Of(GameData data, QuestWaveMasterResponseData wave) =>
        (wave.enemy_sets ?? [])
            .SelectMany(set => data.Find<EnemySetMasterResponseData>(set.enemy_set_id)?.enemy_ids ?? [])
            .Select(data.Find<EnemyMasterResponseData>)
            .OfType<EnemyMasterResponseData>();

    public static bool HasBoss(GameData data, QuestWaveMasterResponseData wave) =>
        Of(data, wave).Any(static enemy => enemy.grade is "boss" or "exboss");
}
