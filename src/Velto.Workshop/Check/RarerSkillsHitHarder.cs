using Velto.Server;

namespace Velto.Workshop;

/// <summary>A rarer plain blow costs more KP. It must give more for each of them too, or nobody would notice the better weapon.</summary>
sealed class RarerSkillsHitHarder : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var blows = data.All<SkillChainMasterResponseData>()
            .Where(static skill =>
                skill.priority > 1 && skill.effects is [{ effect_type: "damage", range: "one", trigger_true.hit: [>= 96, ..] }]
            )
            .GroupBy(static skill => (skill.category, skill.attribute));
        foreach (var kind in blows)
        foreach (var (common, rare) in kind.OrderBy(Rank).Zip(kind.OrderBy(Rank).Skip(1)))
            if (Rank(common) < Rank(rare) && Worth(rare) <= Worth(common))
                yield return new(
                    data.PlaceOf("skill_chain", rare.skill_chain_id),
                    $"gives no more for its KP than '{common.skill_chain_id}', which is less rare"
                );
    }

    static Rarity Rank(SkillChainMasterResponseData skill) => Enum.Parse<Rarity>(skill.rarity);

    static double Worth(SkillChainMasterResponseData skill) => skill.effects[0].trigger_true.x_value[0] / (double)skill.kp;
}
