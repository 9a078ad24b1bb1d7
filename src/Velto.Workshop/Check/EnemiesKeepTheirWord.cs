using Velto.Server;

namespace Velto.Workshop;

/// <summary>An enemy's charge skills are announced, so that players can guard. In its everyday chains they would cost nothing, come at any time and call the announced one off.</summary>
sealed class EnemiesKeepTheirWord : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var users in data.All<EnemyMasterResponseData>().GroupBy(static enemy => enemy.enemy_ai_id))
        {
            if (data.Find<EnemyAiMasterResponseData>(users.Key) is not { } ai)
                continue;
            var place = data.PlaceOf("enemy_ai", ai.enemy_ai_id);
            if ((ai.patterns ?? []).Index().Any(static pattern => Guards(pattern.Item) && (pattern.Index > 0 || pattern.Item.count != 1)))
                yield return new(place, "guards later than at first and once: what it has announced would come too late");
            foreach (var enemy in users)
            {
                var skills = SkillsOf(data, enemy);
                // An enemy may have fewer skills than its mind knows of.
                bool IsAnnounced(int index) => skills.ElementAtOrDefault(index) is { type: "charge" or "special" };
                if ((ai.default_chains ?? []).Any(chain => chain.chain.Exists(IsAnnounced)))
                    yield return new(place, $"'{enemy.enemy_id}' has a charge skill in its everyday chains");
                if (
                    (ai.patterns ?? [])
                        .SelectMany(static pattern => pattern.chains ?? [])
                        .Any(chain => chain.wait == 0 && chain.chain is [var only] && IsAnnounced(only))
                )
                    yield return new(place, $"'{enemy.enemy_id}' announces a skill without saying when it comes (wait)");
            }
        }
    }

    static bool Guards(EnemyAiPatternsMasterResponseData pattern) =>
        pattern.chains?.Any(static chain => chain.chain.Contains(VeltoConfig.INGAME_ENEMY_AI_DEFENSE_SKILL_INDEX)) == true;

    static List<SkillEnemyMasterResponseData?> SkillsOf(GameData data, EnemyMasterResponseData enemy) =>
        [
            .. (data.Find<EnemySkillMasterResponseData>(enemy.skills?.LastOrDefault()?.enemy_skill_id)?.skills ?? []).Select(skill =>
                data.Find<SkillEnemyMasterResponseData>(skill.skill_id)
            ),
        ];
}
