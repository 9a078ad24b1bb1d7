/*
 * Scores charge and special skills by the points that a hunt's own rules give for one use, and
 * divides them by the points of a reference skill of the same kind. Measure turns each ratio into
 * a row, which holds while the ratio lies within the two limits. Worth opens one server and one
 * proving ground for the whole comparison, and Points plays each skill there over a fixed series
 * of seeds.
 */
using Velto.Server;

namespace Velto.Workshop;

/// <summary>In a hunt helping must count as much as hitting.</summary>
sealed class HuntWay : IWay
{
    const int PartyLevel = 18,
        SkillLevel = 5,
        Draws = 20;
    const double Least = 0.2,
        Most = 5,
        Wounded = 0.6;

    // What only hits.
    const string Charge = "skill-charge-fire-magic",
        Special = "skill-special-heft-1";

    public string Name => "hunt";

    public IEnumerable<Measured> Measure(int seed) =>
        Worth(seed)
            .Select(static skill => new Measured(
                skill.SkillId,
                $"{skill.Points:0} points, {skill.InBlows:0.00} of a blow",
                $"{Least} to {Most}",
                skill.InBlows is >= Least and <= Most
            ));

    /// <summary>What one use of each skill earns, compared with one that only hits.</summary>
    static List<(string SkillId, double Points, double InBlows)> Worth(int seed)
    {
        using var server = Ways.Open(seed);
        var data = server.Api.Data;
        // Points casts the rules of this battle to those of a hunt, so the ground must be opened
        // with a hunt quest.
        var hunt = data.All<QuestRow>().First(static quest => quest.battle_type == "hunt");
        using var ground = new ProvingGround(server, PartyLevel, hunt.quest_id);
        var charges = data.All<SkillChargeMasterResponseData>()
            .Where(static row => row.priority > 0 && !row.skill_charge_id.Contains("connect"))
            .Select(static row => row.skill_charge_id);
        var specials = data.All<SkillSpecialMasterResponseData>().Select(static row => row.skill_special_id);
        // Compare is lazy and plays on the ground, so the list must be filled here, before the
        // ground and the server are disposed.
        return [.. Compare(ground, Charge, charges), .. Compare(ground, Special, specials)];
    }

    static IEnumerable<(string, double, double)> Compare(ProvingGround ground, string blowId, IEnumerable<string> skillIds)
    {
        // Measured once for each kind: if the blow earns 200 points and a skill 50, the skill is
        // worth 0.25 and holds.
        var blow = Points(ground, blowId);
        foreach (var skillId in skillIds)
        {
            var points = Points(ground, skillId);
            yield return (skillId, points, points / blow);
        }
    }

    /// <summary>For one use among four hunters who have all been hit.</summary>
    static double Points(ProvingGround ground, string skillId)
    {
        var rules = (BattleHuntWork)ground.Rules;
        var skill = ServiceContainer.WorkManager.WorkUtility.GetSkillDataFromMaster(skillId, SkillLevel)!;
        var points = 0.0;
        for (var seed = 1; seed <= Draws; seed++)
        {
            // A fresh arena for each draw keeps wounds and effects from carrying over, and the
            // wounds leave healing something to restore.
            var arena = ground.Arena(Wounded, skill.Category == SkillCategory.MAGIC_ATTACK, players: 4);
            // Attached before the results are applied, since points grow nowhere else.
            arena.Skills.OnApplyCharacterSkillResult += (who, result, before, after, _) =>
            {
                // Help lands on players and blows on enemies, so both sides are searched.
                var target = arena.Players.GetBattleCharacter(result.TargetId) ?? arena.Enemies.GetBattleCharacter(result.TargetId);
                points += rules.GetBattleScoreBySkillResult(who, result, target) + rules.GetBattleScoreByHeal(who, after - before, target);
                // Who brings an enemy nearer to its break has earned his share of what that brings.
                if (target is { BreakThreshold: > 0 })
                    points += rules.GetBattleScoreByBreak() * (double)result.AddBreakPoint / target.BreakThreshold;
            };
            var attribute = skill.Attribute == Attribute.SELF ? arena.Hero.Attribute : skill.Attribute;
            arena.Skills.ApplySkillResult(
                arena.Hero,
                [.. arena.Skills.ExecuteActiveSkill(arena.Hero, skill, attribute, 0, new(seed)) ?? []]
            );
        }
        return points / Draws;
    }
}
