/*
 * Runs the skills of the data through SkillTrial at several levels and gathers what breaks the
 * limits. Each level has its own server and proving ground, with party and enemies of that level.
 * Measure reports only breaches, or a single good row for a level without any, while the public
 * Idle gives the unnoticed effects as text, once for each skill and effect.
 */
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every skill must do what it names, help must be felt, and no charge skill may end a fight by itself.</summary>
sealed class SkillsWay : IWay
{
    const int HighestSkill = 5;
    /// <summary>
    /// LeastHelp is a share of whatever changes most; the other two are shares of a common enemy's
    /// full health, so 2 is twice all he has.
    /// </summary>
    const double LeastHelp = 0.1,
        MostForAll = 0.75,
        MostForOne = 2;
    static readonly int[] Levels = [6, 18, 26];

    public string Name => "skills";

    public IEnumerable<Measured> Measure(int seed) => Ways.Each(Levels, level => Measure(seed, level)).SelectMany(static found => found);

    /// <summary>Those that change nothing that a player would notice, each with what it changes most.</summary>
    public static List<string> Idle(int seed) =>
        [
            .. Ways.Each(Levels, level => Idle(seed, level))
                .SelectMany(static found => found)
                .DistinctBy(static found => (found.SkillId, found.Effect))
                .Select(static found => $"{found.SkillId}: {found}"),
        ];

    static List<SkillTrial.Found> Idle(int seed, int level)
    {
        using var server = Ways.Open(seed);
        using var ground = new ProvingGround(server, level);
        // The inner Idle returns a filled list, so nothing is tried after the ground is disposed.
        return Idle(server, new(ground));
    }

    static List<SkillTrial.Found> Idle(GameServer server, SkillTrial trial) =>
        [
            .. SkillTrial
                .SkillsOf(server.Api.Data)
                .SelectMany(skillId => trial.Try(skillId, HighestSkill))
                .Where(static found => found.IsNothing),
        ];

    static List<Measured> Measure(int seed, int level)
    {
        using var server = Ways.Open(seed);
        using var ground = new ProvingGround(server, level);
        var trial = new SkillTrial(ground);
        var beyond = new List<Measured>();
        // Whatever is added here counts as failed.
        void Add(string skill, string found, string limit) => beyond.Add(new($"level {level}: {skill}", found, limit, false));

        foreach (var idle in Idle(server, trial))
            Add(idle.SkillId, $"{idle}", "changes something");
        // Those of the Storerooms take four people, and nobody chooses what the confused do.
        foreach (
            var row in server
                .Api.Data.All<SkillChargeMasterResponseData>()
                .Where(static row => row.priority > 0 && !row.skill_charge_id.Contains("connect"))
        )
        {
            // Skills grow with those who use them.
            var harm = trial.Harm(row.skill_charge_id, Math.Min(HighestSkill, 1 + level / 6));
            var isForAll = row.effects.Any(static effect => effect is { effect_target: "other", range: "all" or "party" });
            // A harm of 0.9 is too much for a skill that strikes all, but not for one that strikes
            // a single enemy.
            if (harm > (isForAll ? MostForAll : MostForOne))
                Add(row.skill_charge_id, $"takes {harm:0%} of a common enemy", $"at most {(isForAll ? MostForAll : MostForOne):0%}");
            // Only skills that take next to nothing are judged as help. The pattern with var
            // always matches and merely names the value, so the costly trial is skipped for those
            // that do harm.
            if (
                harm < 0.01
                && trial.Try(row.skill_charge_id, HighestSkill).Max(static found => Math.Abs(found.Change)) is var help
                && help < LeastHelp
            )
                Add(row.skill_charge_id, $"changes {help:0.0%}", $"help changes at least {LeastHelp:0%}");
        }
        if (beyond.Count == 0)
            beyond.Add(new($"level {level}", "all skills", "do what they name"));
        return beyond;
    }
}
