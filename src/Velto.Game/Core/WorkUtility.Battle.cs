/*
 * Builds battle data out of the master tables and holds the small rules that battles and menus
 * share. A skill id enters through GetSkillDataFromMaster, which finds the table that has it and
 * passes it to that table's builder; the builders then fill their effects, triggers and AI rules
 * through the same private helpers. Texts become enumerations through the converters of this
 * partial class, and integer rates become fractions through ConvertRateCommonSettings. The tables
 * come from MasterMaps, so they have to be loaded before a call. Enemy skill lists go back through
 * the same entry point, and both hunt methods read their steps through HuntThresholds.
 */
using static Velto.GameState;

namespace Velto;

public partial class WorkUtility
{
    // ---- skills

    /// <summary>The skill of that id from whichever table has it; null for an unknown one.</summary>
    public SkillData? GetSkillDataFromMaster(string? skillId, int skillLevel = 1) =>
        skillId is null ? null
        : MasterMaps.SkillChainMasterMap.ContainsKey(skillId) ? GetSkillChainDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillChargeMasterMap.ContainsKey(skillId) ? GetSkillChargeDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillSpecialMasterMap.ContainsKey(skillId) ? GetSkillSpecialDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillPassiveMasterMap.ContainsKey(skillId) ? GetSkillPassiveDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillEnemyMasterMap.ContainsKey(skillId) ? GetSkillEnemyDataFromMaster(skillId, skillLevel)
        : null;

    /// <summary>
    /// The id must be in the chain table, as the indexer is used without a check;
    /// GetSkillDataFromMaster tests ContainsKey before it comes here. CooldownTime is not set for a
    /// chain skill, while Kp is.
    /// </summary>
    public SkillData GetSkillChainDataFromMaster(string skillId, int skillLevel)
    {
        var row = MasterMaps.SkillChainMasterMap[skillId];
        return new SkillData
        {
            SkillId = row.skill_chain_id,
            Category = SkillCategoryStringToEnum(row.category),
            Name = row.name,
            Attribute = AttributeStringToEnum(row.attribute),
            DescriptionFormat = row.description,
            SkillType = SkillType.CHAIN,
            Priority = row.priority,
            Kp = row.kp,
            GainSp = row.gain_sp,
            Rarity = RarityStringToEnum(row.rarity),
            AiRuleData = row.ai is { } ai ? AiRule(ai.restriction, ai.trigger) : null,
            SkillEffects = Effects(skillId, skillLevel, row.effects),
        };
    }

    /// <summary>
    /// Needs an id of the charge table. The level picks the cooldown as well as the effect values:
    /// with cool_down [30, 25, 20], level 2 gives 25 and level 9 still gives 20.
    /// </summary>
    public SkillData GetSkillChargeDataFromMaster(string skillId, int skillLevel)
    {
        var row = MasterMaps.SkillChargeMasterMap[skillId];
        return new SkillData
        {
            SkillId = row.skill_charge_id,
            Category = SkillCategoryStringToEnum(row.category),
            Name = row.name,
            ShortName = row.short_name,
            Attribute = AttributeStringToEnum(row.attribute),
            DescriptionFormat = row.description,
            SkillType = SkillType.CHARGE,
            Priority = row.priority,
            CooldownTime = GetValueForLevel(row.cool_down, skillLevel),
            GainSp = row.gain_sp,
            Rarity = RarityStringToEnum(row.rarity),
            AiRuleData = row.ai is { } ai ? AiRule(ai.restriction, ai.trigger) : null,
            SkillEffects = Effects(skillId, skillLevel, row.effects),
        };
    }

    /// <summary>
    /// Needs an id of the special table. Priority, Kp, GainSp, Rarity and AiRuleData are not filled
    /// from the row, so they keep the defaults of SkillData.
    /// </summary>
    public SkillData GetSkillSpecialDataFromMaster(string skillId, int skillLevel)
    {
        var row = MasterMaps.SkillSpecialMasterMap[skillId];
        return new SkillData
        {
            SkillId = row.skill_special_id,
            Category = SkillCategoryStringToEnum(row.category),
            Name = row.name,
            Attribute = AttributeStringToEnum(row.attribute),
            DescriptionFormat = row.description,
            SkillType = SkillType.SPECIAL,
            SkillEffects = Effects(skillId, skillLevel, row.effects),
        };
    }

    /// <summary>
    /// Triggers sit at two levels here: those of the row govern the skill, those inside Effects a
    /// single effect. They read a missing battle status differently: StatusOrNone gives NONE for
    /// the row, while the converter used in Effects gives DAMAGE.
    /// </summary>
    public SkillData GetSkillPassiveDataFromMaster(string skillId, int skillLevel)
    {
        var row = MasterMaps.SkillPassiveMasterMap[skillId];
        return new SkillData
        {
            SkillId = row.skill_passive_id,
            Name = row.name,
            Attribute = AttributeStringToEnum(row.attribute),
            DescriptionFormat = row.description,
            SkillType = SkillType.PASSIVE,
            Triggers = Triggers(row.trigger, StatusOrNone),
            SkillEffects = Effects(skillId, skillLevel, row.effects),
        };
    }

    /// <summary>
    /// The other builders fix SkillType by their table; an enemy skill takes it from the row's
    /// text, and a text that is no member's name gives SkillType.NONE.
    /// </summary>
    public SkillData GetSkillEnemyDataFromMaster(string skillId, int skillLevel)
    {
        var row = MasterMaps.SkillEnemyMasterMap[skillId];
        return new SkillData
        {
            SkillId = row.skill_enemy_id,
            Category = SkillCategoryStringToEnum(row.category),
            Name = row.name,
            Attribute = AttributeStringToEnum(row.attribute),
            DescriptionFormat = row.description,
            SkillType = SkillTypeStringToEnum(row.type),
            MotionAssetId = row.motion_asset_id,
            EffectAssetId = row.effect_asset_id,
            Priority = row.priority,
            Kp = row.kp,
            CooldownTime = GetValueForLevel(row.cool_down, skillLevel),
            GainSp = row.gain_sp,
            AiRuleData = row.ai is { } ai ? AiRule(ai.restriction, ai.trigger) : null,
            SkillEffects = Effects(skillId, skillLevel, row.effects),
        };
    }

    /// <summary>The entry of a level, counted from 1; beyond the ends the nearest one.</summary>
    public T? GetValueForLevel<T>(IList<T> values, int level) =>
        values is { Count: > 0 } ? values[Math.Clamp(level - 1, 0, values.Count - 1)] : default;

    /// <summary>
    /// Either half may be missing and then stays null, so readers have to check Restriction and
    /// Trigger separately. Both values are integer rates turned into fractions, and a missing
    /// battle status becomes NONE.
    /// </summary>
    SkillAiRuleData AiRule(SkillRestrictionDto? restriction, SkillTriggerDto? trigger) =>
        new()
        {
            Restriction = restriction is null
                ? null
                : new SkillAiRestrictionData
                {
                    Type = AiRestrictionStringToEnum(restriction.restriction_type),
                    Target = EffectTargetStringToEnum(restriction.target),
                    Range = EffectRangeStringToEnum(restriction.range),
                    Value = ConvertRateCommonSettings(restriction.value),
                    BattleStatus = StatusOrNone(restriction.battle_status),
                },
            Trigger = trigger is null
                ? null
                : new SkillAiTriggerData
                {
                    Type = NpcAiTriggerStringToEnum(trigger.trigger_type),
                    Target = TriggerTargetStringToEnum(trigger.trigger_target),
                    Value = ConvertRateCommonSettings(trigger.value),
                    BattleStatus = StatusOrNone(trigger.battle_status),
                },
        };

    /// <summary>
    /// The type parameters let the effect rows of all the skill tables share one reader, although
    /// their trigger and value types differ. Null and empty lists both give null, so a caller tests
    /// only for null.
    /// </summary>
    ISkillEffectData[]? Effects<TTrigger, TTrue, TFalse>(string skillId, int skillLevel, SkillEffectDto<TTrigger, TTrue, TFalse>[]? effects)
        where TTrigger : SkillTriggerDto
        where TTrue : SkillValuesDto
        where TFalse : SkillValuesDto
    {
        // Select hands Read the position in the row's list, counted from 0; it ends up as
        // SkillEffectIndex. Reordering or filtering before this step would change the indexes.
        return effects is { Length: > 0 } ? [.. effects.Select(Read)] : null;

        SkillEffectData Read(SkillEffectDto<TTrigger, TTrue, TFalse> effect, int index)
        {
            // Null for rows without scale pattern ids; the three pattern lookups below then get a
            // null id.
            var scaled = effect as ScaledSkillEffectDto<TTrigger, TTrue, TFalse>;
            // Null for all but passive effects, which alone carry id, once and ids. Other effects
            // get an empty Id, Once false and Ids null, and so does a passive effect with an empty
            // ids list get null there.
            var passive = effect as SkillPassiveEffectsMasterResponseData;
            return new()
            {
                SkillId = skillId,
                SkillLevel = skillLevel,
                SkillEffectIndex = index,
                Id = passive?.id ?? "",
                Once = passive?.once == true,
                Ids = passive?.ids is { Count: > 0 } ids ? [.. ids] : null,
                Effect = SkillEffectTypeStringToEnum(effect.effect_type),
                Target = EffectTargetStringToEnum(effect.effect_target),
                Range = EffectRangeStringToEnum(effect.range),
                Dependence = SkillDependenceStringToEnum(effect.dependence),
                TriggerTrueValue = ValuesAt(effect.trigger_true, skillLevel),
                TriggerFalseValue = ValuesAt(effect.trigger_false, skillLevel),
                ValueXSkillScalePattern = ScalePattern(scaled?.x_value_scale_pattern_id),
                ValueYSkillScalePattern = ScalePattern(scaled?.y_value_scale_pattern_id),
                HitSkillScalePattern = ScalePattern(scaled?.hit_scale_pattern_id),
                BreakPoint = effect.break_point,
                Triggers = Triggers(effect.trigger, SkillEffectTypeStringToEnum),
            };
        }
    }

    /// <summary>
    /// The caller chooses how battle_status is read, because a missing one must become NONE for the
    /// triggers of a passive skill but goes through the plain converter for those of an effect.
    /// Null and empty lists give null.
    /// </summary>
    ISkillTriggerData[]? Triggers(SkillTriggerDto[]? triggers, Func<string?, SkillEffectType> statusOf) =>
        triggers is { Length: > 0 }
            ?
            [
                .. triggers.Select(trigger => new SkillTriggerData
                {
                    Type = SkillTriggerStringToEnum(trigger.trigger_type),
                    Target = TriggerTargetStringToEnum(trigger.trigger_target),
                    Value = ConvertRateCommonSettings(trigger.value),
                    BattleStatus = statusOf(trigger.battle_status),
                }),
            ]
            : null;

    /// <summary>
    /// Each list is clamped to its own length, so they need not be equally long: at level 5 an
    /// x_value of three entries gives its third, while a hit list of one entry gives that one at
    /// any level. A missing or empty x_value or y_value gives 0.
    /// </summary>
    SKillEffectValue? ValuesAt(SkillValuesDto? values, int level) =>
        values is null
            ? null
            : new SKillEffectValue
            {
                ValueX = ConvertRateCommonSettings(GetValueForLevel(values.x_value, level)),
                ValueY = ConvertRateCommonSettings(GetValueForLevel(values.y_value, level)),
                IntValueX = GetValueForLevel(values.int_x_value, level),
                IntValueY = GetValueForLevel(values.int_y_value, level),
                Hit = GetValueForLevel(values.hit, level),
                Duration = GetValueForLevel(values.duration, level),
                MaxValue = GetValueForLevel(values.max_value, level),
            };

    /// <summary>
    /// Keeps the order of chain_set, one fraction for each entry; null when the table has no such
    /// pattern.
    /// </summary>
    double[]? ScalePattern(string? id) =>
        MasterMaps.SkillScalePatternMasterMap.SafeTryGetValue(id, out var pattern)
            ? [.. pattern.chain_set.Select(ConvertRateCommonSettings)]
            : null;

    /// <summary>
    /// SkillEffectTypeStringToEnum turns null into DAMAGE, so a missing status has to be caught
    /// before it. A text that is present but unknown still becomes DAMAGE.
    /// </summary>
    SkillEffectType StatusOrNone(string? status) => status is null ? SkillEffectType.NONE : SkillEffectTypeStringToEnum(status);

    // ---- enemies

    public IParameterData GetEnemyParameter(string enemyId, int level)
    {
        // An unknown enemy id fails here at the indexer; unlike the weapon lookup, this method has
        // no null result.
        var enemy = MasterMaps.EnemyMasterMap[enemyId];
        var rate = enemy.parameter_rate;
        // The rates of the enemy go in here together with the level, whereas speed and critical
        // are handed over as the enemy's own values.
        var param = Works.ParameterDataManager.GetParameter(
            enemy.base_parameter_id,
            level,
            rate.hp,
            rate.physical_attack,
            rate.physical_defense,
            rate.magic_attack,
            rate.magic_defense,
            enemy.speed,
            enemy.critical,
            0
        );
        // Flat bonuses are optional. They come after GetParameter, so the enemy's rates do not
        // scale them: an Hp of 1000 with an add.hp of 200 ends as 1200.
        if (enemy.add_parameter is not { } add)
            return param;
        // These lines change the object that GetParameter returned and then return that same
        // object; speed and critical get no bonus.
        param.Hp += add.hp;
        param.PhysicalAttack += add.physical_attack;
        param.PhysicalDefense += add.physical_defense;
        param.MagicAttack += add.magic_attack;
        param.MagicDefense += add.magic_defense;
        return param;
    }

    /// <summary>The skills of the first step that reaches the enemy's level; above all steps those of the last.</summary>
    public ISkillData[] CreateEnemySkillList(EnemyMasterResponseData enemyMaster, int enemyLevel)
    {
        if (enemyMaster.skills is not { Length: > 0 } steps)
            return [];
        // Array.Find takes the first match, so the steps must ascend for it to be the lowest that
        // reaches the level. OrderBy builds a new sequence and leaves the master row's order
        // alone.
        var ordered = steps.OrderBy(step => step.level).ToArray();
        // A step's level is the highest it serves. With steps 10, 20 and 30, level 10 takes step
        // 10, level 11 takes step 20, and level 35 matches none and falls back to step 30.
        var id = (Array.Find(ordered, step => step.level >= enemyLevel) ?? ordered[^1]).enemy_skill_id;
        // Each skill is read at the default level 1, whatever the enemy's level is. An id that no
        // skill table has gives null, which OfType drops, so the result can be shorter than the
        // row's list.
        return MasterMaps.EnemySkillMasterMap.SafeTryGetValue(id, out var row)
            ? [.. (row.skills ?? []).Select(skill => GetSkillDataFromMaster(skill.skill_id)).OfType<ISkillData>()]
            : [];
    }

    /// <summary>Draws a place of the list by its weights; when all are 0, each is as likely. -1 for an empty list.</summary>
    public int GetRouletteChoice(List<int> weights) => GetRouletteChoice(weights, static weight => weight);

    /// <summary>
    /// Draws with the BattleRandom that the caller passes, not with GameRandom as the integer
    /// overloads do, so the two kinds of draw do not share a sequence.
    /// </summary>
    public int GetRouletteChoice(List<double> weights, BattleRandom random) => BattleUtility.GetRouletteChoice(weights, random);

    /// <summary>Null when there is nothing to choose.</summary>
    public Dictionary<RandomChoiceKey, int>? GetRouletteChoice(List<Dictionary<RandomChoiceKey, int>> choices) =>
        choices.ElementAtOrDefault(GetRouletteChoice(choices, static choice => choice[RandomChoiceKey.PROBABILITY]));

    /// <summary>The place of one entry, drawn by weight; -1 when there are none.</summary>
    public int GetRouletteChoice<T>(IList<T> entries, Func<T, int> weightOf)
    {
        if (entries is not { Count: > 0 })
            return -1;
        // The weights are meant to be 0 or more; a negative one would shift the shares of the
        // entries after it. Their sum has to fit an int.
        var sum = 0;
        for (var i = 0; i < entries.Count; i++)
            sum += weightOf(entries[i]);
        // Weights 2, 3 and 5 give a sum of 10. A draw of 4 becomes 2 after the first entry and -1
        // after the second, so place 1 is chosen; 0 and 1 choose place 0, and 5 to 9 place 2.
        var rest = GameRandom.Range(0, sum);
        // The test is for below 0, not for 0 itself, so an entry of weight 0 is never chosen while
        // another has weight.
        for (var i = 0; i < entries.Count; i++)
            if ((rest -= weightOf(entries[i])) < 0)
                return i;
        // Reached when no subtraction went below 0, as with weights that are all 0; then the place
        // is drawn evenly.
        return GameRandom.Range(0, entries.Count);
    }

    // ---- rules that battles and menus share

    /// <summary>A weapon's passive skill works for characters of its element, and for those who can use all.</summary>
    public bool IsExecuteWeaponPassiveSkill(
        ISkillData? weaponPassiveSkill,
        ISkillData? characterPassiveSkill,
        Attribute weaponAttribute,
        Attribute characterAttribute
    ) =>
        weaponPassiveSkill is not null
        && (
            weaponAttribute == characterAttribute
            || characterPassiveSkill?.SkillEffects?.Any(effect => effect.Effect == SkillEffectType.ENABLE_ALL_PASSIVE) == true
        );

    /// <summary>
    /// Only hunts and labyrinths have a mode of their own; a battle type added later runs as NORMAL
    /// until it gets a case here.
    /// </summary>
    public InGameType GetInGameType(BattleType battleType) =>
        battleType switch
        {
            BattleType.HUNT => InGameType.HUNT,
            BattleType.LABYRINTH => InGameType.LABYRINTH,
            _ => InGameType.NORMAL,
        };

    /// <summary>
    /// TakeWhile stops at the first threshold above the rate, so the table must list them
    /// ascending. With thresholds 0, 1000 and 2000, a rate of 1500 gets the grade of 1000. A rate
    /// below the first step, or an unknown id, gives E.
    /// </summary>
    public HuntGrade GetHuntGrade(string huntMatchingRateRewardId, int huntRate) =>
        HuntThresholds(huntMatchingRateRewardId).TakeWhile(step => step.threshold <= huntRate).LastOrDefault() is { } reached
            ? HuntGradeStringToEnum(reached.grade)
            : HuntGrade.E;

    /// <summary>
    /// Returns null, not an empty array, when the id is unknown or has no steps. The steps keep the
    /// table's order.
    /// </summary>
    public BattleHuntRateThreshold[]? GetBattleHuntRateThresholds(string huntMatchingRateRewardId) =>
        HuntThresholds(huntMatchingRateRewardId) is { Length: > 0 } steps
            ?
            [
                .. steps.Select(step => new BattleHuntRateThreshold
                {
                    Threshold = step.threshold,
                    Grade = HuntGradeStringToEnum(step.grade),
                }),
            ]
            : null;

    /// <summary>
    /// Folds an unknown id and a row without thresholds into one empty array, so that neither
    /// caller needs a null check.
    /// </summary>
    static HuntMatchingRateRewardThresholdsMasterResponseData[] HuntThresholds(string id) =>
        MasterMaps.HuntMatchingRateRewardMasterMap.SafeTryGetValue(id, out var row) ? row.thresholds ?? [] : [];
}
