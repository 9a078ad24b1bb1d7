/*
 * Tries the effects of a skill one at a time and reports the largest change each makes among the
 * fighters of the side it aims at. For that Try sets up two equal arenas, uses the skill in one,
 * and compares the fighters of both through Standing. The measures of the untouched side are kept
 * and shared between skills. Harm takes another path: it uses the whole skill many times and
 * averages what the first enemy loses, at once and later.
 */
using Velto.Server;
using static Velto.SkillEffectType;

namespace Velto.Workshop;

/// <summary>Uses every skill of the game's data, effect by effect, and looks what has changed for those whom the effect names.</summary>
sealed class SkillTrial(ProvingGround ground)
{
    const double LeastHealth = 0.01,
        LeastChange = 0.03;
    /// <summary>
    /// Tries is both the number of attempts at landing an effect and the number of draws that Harm
    /// averages.
    /// </summary>
    const int Tries = 60,
        SinceBreak = 5;

    /// <summary>Wounded enough to be healed, and unhurt.</summary>
    static readonly double[] Healths = [0.4, 1];

    /// <summary>
    /// The key holds all that an untouched side depends on: health, preparation, side, and whether
    /// the players are wizards. Whatever else Prepare comes to depend on must join it, or skills
    /// would be compared with the wrong fighters. A Standing has finished measuring when it is
    /// made, so a kept one doesn't change.
    /// </summary>
    readonly Dictionary<(double, SkillEffectType, bool, bool), List<Standing>> _untouched = [];

    static WorkUtility WorkUtility => ServiceContainer.WorkManager.WorkUtility;

    /// <summary>
    /// Change is a share, above 0 for more and below 0 for less.
    /// </summary>
    public readonly record struct Found(string SkillId, SkillEffectType Effect, string What, double Change)
    {
        /// <summary>What a player would never notice is nothing.</summary>
        public bool IsNothing => What == "health" ? Math.Abs(Change) < LeastHealth : Math.Abs(Change) < LeastChange;

        public override string ToString() => $"{Effect.ToString().ToLowerInvariant()}: {What} {Change:+0.0%;-0.0%;0}";
    }

    public static IEnumerable<string> SkillsOf(GameData data) =>
        data.All<SkillChainMasterResponseData>()
            .Select(static row => row.skill_chain_id)
            .Concat(data.All<SkillChargeMasterResponseData>().Select(static row => row.skill_charge_id))
            .Concat(data.All<SkillSpecialMasterResponseData>().Select(static row => row.skill_special_id))
            .Concat(data.All<SkillPassiveMasterResponseData>().Select(static row => row.skill_passive_id))
            .Concat(data.All<SkillEnemyMasterResponseData>().Select(static row => row.skill_enemy_id));

    /// <summary>What each effect of a skill changes most.</summary>
    public IEnumerable<Found> Try(string skillId, int skillLevel) =>
        WorkUtility.GetSkillDataFromMaster(skillId, skillLevel) is { SkillEffects: { } effects } skill
            ? effects.Select(effect => Try(skill, effect))
            : [];

    Found Try(SkillData skill, ISkillEffectData effect)
    {
        var found = new Found(skill.SkillId, effect.Effect, "nothing", 0);
        foreach (var health in Healths)
        {
            // A passive skill has to be taught while the arena is set up, an active one is only
            // used afterwards.
            var arena = Prepare(health, effect.Effect, IsMagic(skill), skill.SkillType == SkillType.PASSIVE ? Only(skill, effect) : null);
            var user = skill.SkillId.StartsWith("skill-enemy", StringComparison.Ordinal) ? arena.Foe : arena.Hero;
            // An effect that lands on nobody at this health may still do so at the other.
            if (!Use(arena, user, skill, effect))
                continue;
            if (effect.Effect == ACTIVE_SKILL)
                return found with { What = "lets a skill follow", Change = 1 };
            var isOthers = effect.Target == EffectTarget.OTHER;
            // The side is seen from the user: a hero aiming at others means the enemies, a foe
            // aiming at others means the players, and a foe helping his own means the enemies
            // again.
            var isEnemies = isOthers != user.IsEnemy();
            var key = (health, Preparation(effect.Effect), isEnemies, IsMagic(skill));
            // Prepared in the same way but without the passive skill, so that the difference is
            // due to the effect alone.
            if (!_untouched.TryGetValue(key, out var before))
                _untouched[key] = before = Side(Prepare(health, effect.Effect, IsMagic(skill), null), isEnemies);
            // Fighters are paired by position, which works because both arenas are built alike and
            // listed in the same order.
            foreach (var (then, now) in before.Zip(Side(arena, isEnemies)))
            foreach (var (what, change) in now.ChangesSince(then))
            {
                // The confused strike more softly too, but that isn't what they are said to do.
                if (effect.Effect is CONFUSION or CHARM && what != Standing.StrikesOwn)
                    continue;
                // What can be noticed beats what can't, whatever the size: 0.02 of health replaces
                // 0.025 of speed, since health counts from 0.01 and the rest from 0.03. Between
                // equals the greater change wins.
                var candidate = found with { What = what, Change = change };
                if (
                    found.IsNothing && !candidate.IsNothing
                    || found.IsNothing == candidate.IsNothing && Math.Abs(change) > Math.Abs(found.Change)
                )
                    found = candidate;
            }
        }
        return found;
    }

    /// <summary>What a skill takes from an enemy until its last effect ends, in shares of his full health.</summary>
    public double Harm(string skillId, int skillLevel)
    {
        var skill = WorkUtility.GetSkillDataFromMaster(skillId, skillLevel)!;
        var harm = 0.0;
        for (var seed = 1; seed <= Tries; seed++)
        {
            // Each draw starts from full health, so that no earlier one weakens or strengthens it.
            var arena = ground.Arena(1, IsMagic(skill));
            var results = arena.Skills.ExecuteActiveSkill(arena.Hero, skill, AttributeOf(skill, arena.Hero), 0, new(seed)) ?? [];
            // Losses are negative, hence the subtraction. They are taken from the results and not
            // from the health that is left, so a skill can come to more than 1.
            harm -= results.Where(result => result.TargetId == arena.Foe.Id).Sum(static result => result.ConversionHp);
            arena.Skills.ApplySkillResult(arena.Hero, [.. results]);
            // Poison and burns can only be counted once the results are applied.
            harm -= Standing.Later(arena, arena.Foe);
        }
        // A sum of 30,000 over 60 draws is 500 for one use, which is 0.5 of an enemy with 1,000
        // health.
        return harm / Tries / ground.Arena(1).Foe.Param.Hp;
    }

    static bool IsMagic(ISkillData skill) => skill.Category == SkillCategory.MAGIC_ATTACK;

    static Attribute AttributeOf(ISkillData skill, BattleCharacter user) =>
        skill.Attribute == Attribute.SELF ? user.Attribute : skill.Attribute;

    /// <summary>
    /// The list is filled at once, because each Standing measures the arena as it is when it is
    /// made.
    /// </summary>
    static List<Standing> Side(Arena arena, bool isEnemies) =>
        [.. (isEnemies ? arena.Enemies : arena.Players).GetBattleCharacters(true).Select(character => new Standing(arena, character))];

    /// <summary>
    /// Works on a copy, so the skill keeps its other effects for the tries that follow.
    /// </summary>
    static SkillData Only(SkillData skill, ISkillEffectData effect) => new(skill) { SkillEffects = [effect] };

    /// <returns>Whether it has found anybody: each may be missed, so it is tried until it does.</returns>
    static bool Use(Arena arena, BattleCharacter user, SkillData skill, ISkillEffectData effect)
    {
        var attribute = AttributeOf(skill, user);
        for (var seed = 1; seed <= Tries; seed++)
        {
            // A passive skill is not named here, because the user has already learnt it in
            // Prepare.
            ISkillResult[] results =
                skill.SkillType == SkillType.PASSIVE
                    ? arena.Skills.ExecutePassiveSkill(user, seed)?.SkillResultList ?? []
                    : [.. arena.Skills.ExecuteActiveSkill(user, Only(skill, effect), attribute, 0, new(seed)) ?? []];
            // An empty result counts as a miss too, since the test is true for no elements.
            if (Array.TrueForAll(results, static result => result.IsMiss))
                continue;
            // Only the first use that lands is applied, so the change is that of a single use.
            arena.Skills.ApplySkillResult(user, results);
            return true;
        }
        return false;
    }

    /// <summary>Some effects need something to work on.</summary>
    static SkillEffectType Preparation(SkillEffectType effect) =>
        effect switch
        {
            CLEANSE => BLIND,
            DEBUFF_CLEANSE or DEBUFF_INCREASE => PHYSICAL_ATTACK_DOWN,
            BUFF_CLEANSE => PHYSICAL_ATTACK_UP,
            REVIVE or BREAK_INCREASE => effect,
            _ => NONE,
        };

    Arena Prepare(double health, SkillEffectType effect, bool isMagic, SkillData? passive)
    {
        var arena = ground.Arena(health, isMagic, passive);
        var preparation = Preparation(effect);
        // Both sides are prepared, since the effect may aim at either. For a revival those at the
        // back are laid down and those in front stay up to act.
        foreach (var character in arena.Players.GetBattleCharacters(true).Concat(arena.Enemies.GetBattleCharacters(true)))
            if (preparation == REVIVE)
                character.Hp = character.IsFront ? character.Hp : 0;
            else if (preparation == BREAK_INCREASE)
            {
                // The break is made to begin at 95 on a clock that stands at 100, so part of it is
                // already over. The clock must be put back before anything is measured.
                Arena.SetTime(Standing.Now - SinceBreak);
                character.IncrementBreak(character.BreakThreshold);
                Arena.SetTime(Standing.Now);
            }
            else if (preparation != NONE)
                Arena.Give(character, preparation, x: 0.3, id: Standing.Weakness);
        return arena;
    }
}
