namespace Velto;

public partial class WorkUtility
{
    // ---- skills: five tables of nearly the same shape, read into one form first

    readonly record struct Values(
        List<int> X,
        List<int> Y,
        List<int> IntX,
        List<int> IntY,
        List<int> Hit,
        List<int> Duration,
        List<int> Max
    );

    readonly record struct Trigger(string Type, string Target, int Value, string Status);

    readonly record struct Restriction(string Type, string Target, string Range, int Value, string Status);

    readonly record struct Effect(
        string Type,
        string Target,
        string Range,
        string Dependence,
        int BreakPoint,
        Values? True,
        Values? False,
        IEnumerable<Trigger>? Triggers
    )
    {
        public string XPattern { get; init; } = "";
        public string YPattern { get; init; } = "";
        public string HitPattern { get; init; } = "";
        public string Id { get; init; } = "";
        public List<string> Ids { get; init; } = [];
        public bool Once { get; init; }
    }

    /// <summary>The skill of that id from whichever table has it; null for an unknown one.</summary>
    public SkillData? GetSkillDataFromMaster(string? skillId, int skillLevel = 1) =>
        skillId is null ? null
        : MasterMaps.SkillChainMasterMap.ContainsKey(skillId) ? GetSkillChainDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillChargeMasterMap.ContainsKey(skillId) ? GetSkillChargeDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillSpecialMasterMap.ContainsKey(skillId) ? GetSkillSpecialDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillPassiveMasterMap.ContainsKey(skillId) ? GetSkillPassiveDataFromMaster(skillId, skillLevel)
        : MasterMaps.SkillEnemyMasterMap.ContainsKey(skillId) ? GetSkillEnemyDataFromMaster(skillId, skillLevel)
        : null;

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
            AiRuleData = row.ai is { } ai ? AiRule(Read(ai.restriction), ai.trigger is { } trigger ? Read(trigger) : null) : null,
            SkillEffects = Effects(
                skillId,
                skillLevel,
                row.effects?.Select(e => new Effect(
                    e.effect_type,
                    e.effect_target,
                    e.range,
                    e.dependence,
                    e.break_point,
                    Read(e.trigger_true),
                    Read(e.trigger_false),
                    e.trigger?.Select(Read)
                )
                {
                    XPattern = e.x_value_scale_pattern_id,
                    YPattern = e.y_value_scale_pattern_id,
                    HitPattern = e.hit_scale_pattern_id,
                })
            ),
        };
    }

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
            AiRuleData = row.ai is { } ai ? AiRule(Read(ai.restriction), ai.trigger is { } trigger ? Read(trigger) : null) : null,
            SkillEffects = Effects(
                skillId,
                skillLevel,
                row.effects?.Select(e => new Effect(
                    e.effect_type,
                    e.effect_target,
                    e.range,
                    e.dependence,
                    e.break_point,
                    Read(e.trigger_true),
                    Read(e.trigger_false),
                    e.trigger?.Select(Read)
                ))
            ),
        };
    }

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
            SkillEffects = Effects(
                skillId,
                skillLevel,
                row.effects?.Select(e => new Effect(
                    e.effect_type,
                    e.effect_target,
                    e.range,
                    e.dependence,
                    e.break_point,
                    Read(e.trigger_true),
                    Read(e.trigger_false),
                    e.trigger?.Select(Read)
                )
                {
                    XPattern = e.x_value_scale_pattern_id,
                    YPattern = e.y_value_scale_pattern_id,
                    HitPattern = e.hit_scale_pattern_id,
                })
            ),
        };
    }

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
            Triggers = row.trigger is { Length: > 0 } triggers
                ?
                [
                    .. triggers.Select(t => new SkillTriggerData
                    {
                        Type = SkillTriggerStringToEnum(t.trigger_type),
                        Target = TriggerTargetStringToEnum(t.trigger_target),
                        Value = ConvertRateCommonSettings(t.value),
                        BattleStatus = StatusOrNone(t.battle_status),
                    }),
                ]
                : null,
            SkillEffects = Effects(
                skillId,
                skillLevel,
                row.effects?.Select(e => new Effect(
                    e.effect_type,
                    e.effect_target,
                    e.range,
                    e.dependence,
                    e.break_point,
                    Read(e.trigger_true),
                    Read(e.trigger_false),
                    e.trigger?.Select(Read)
                )
                {
                    Id = e.id,
                    Ids = e.ids,
                    Once = e.once,
                })
            ),
        };
    }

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
            AiRuleData = row.ai is { } ai ? AiRule(Read(ai.restriction), ai.trigger is { } trigger ? Read(trigger) : null) : null,
            SkillEffects = Effects(
                skillId,
                skillLevel,
                row.effects?.Select(e => new Effect(
                    e.effect_type,
                    e.effect_target,
                    e.range,
                    e.dependence,
                    e.break_point,
                    Read(e.trigger_true),
                    Read(e.trigger_false),
                    e.trigger?.Select(Read)
                )
                {
                    XPattern = e.x_value_scale_pattern_id,
                    YPattern = e.y_value_scale_pattern_id,
                    HitPattern = e.hit_scale_pattern_id,
                })
            ),
        };
    }

    /// <summary>The entry of a level, counted from 1; beyond the ends the nearest one.</summary>
    public T? GetValueForLevel<T>(IList<T> values, int level) =>
        values is { Count: > 0 } ? values[Math.Clamp(level - 1, 0, values.Count - 1)] : default;

    SkillAiRuleData AiRule(Restriction? restriction, Trigger? trigger) =>
        new()
        {
            Restriction = restriction is { } r
                ? new SkillAiRestrictionData
                {
                    Type = AiRestrictionStringToEnum(r.Type),
                    Target = EffectTargetStringToEnum(r.Target),
                    Range = EffectRangeStringToEnum(r.Range),
                    Value = ConvertRateCommonSettings(r.Value),
                    BattleStatus = StatusOrNone(r.Status),
                }
                : null,
            Trigger = trigger is { } t
                ? new SkillAiTriggerData
                {
                    Type = NpcAiTriggerStringToEnum(t.Type),
                    Target = TriggerTargetStringToEnum(t.Target),
                    Value = ConvertRateCommonSettings(t.Value),
                    BattleStatus = StatusOrNone(t.Status),
                }
                : null,
        };

    ISkillEffectData[]? Effects(string skillId, int skillLevel, IEnumerable<Effect>? effects)
    {
        ISkillEffectData[] made =
        [
            .. effects?.Select(
                (effect, index) =>
                    new SkillEffectData
                    {
                        SkillId = skillId,
                        SkillLevel = skillLevel,
                        SkillEffectIndex = index,
                        Id = effect.Id,
                        Once = effect.Once,
                        Ids = effect.Ids is { Count: > 0 } ids ? [.. ids] : null,
                        Effect = SkillEffectTypeStringToEnum(effect.Type),
                        Target = EffectTargetStringToEnum(effect.Target),
                        Range = EffectRangeStringToEnum(effect.Range),
                        Dependence = SkillDependenceStringToEnum(effect.Dependence),
                        TriggerTrueValue = ValuesAt(effect.True, skillLevel),
                        TriggerFalseValue = ValuesAt(effect.False, skillLevel),
                        ValueXSkillScalePattern = ScalePattern(effect.XPattern),
                        ValueYSkillScalePattern = ScalePattern(effect.YPattern),
                        HitSkillScalePattern = ScalePattern(effect.HitPattern),
                        BreakPoint = effect.BreakPoint,
                        Triggers = effect
                            .Triggers?.Select(trigger => new SkillTriggerData
                            {
                                Type = SkillTriggerStringToEnum(trigger.Type),
                                Target = TriggerTargetStringToEnum(trigger.Target),
                                Value = ConvertRateCommonSettings(trigger.Value),
                                BattleStatus = SkillEffectTypeStringToEnum(trigger.Status),
                            })
                            .ToArray()
                            is { Length: > 0 } triggers
                            ? triggers
                            : null,
                    }
            )
                ?? [],
        ];
        return made.Length > 0 ? made : null;
    }

    SKillEffectValue? ValuesAt(Values? values, int level) =>
        values is not { } v
            ? null
            : new SKillEffectValue
            {
                ValueX = ConvertRateCommonSettings(GetValueForLevel(v.X, level)),
                ValueY = ConvertRateCommonSettings(GetValueForLevel(v.Y, level)),
                IntValueX = GetValueForLevel(v.IntX, level),
                IntValueY = GetValueForLevel(v.IntY, level),
                Hit = GetValueForLevel(v.Hit, level),
                Duration = GetValueForLevel(v.Duration, level),
                MaxValue = GetValueForLevel(v.Max, level),
            };

    double[]? ScalePattern(string id) =>
        MasterMaps.SkillScalePatternMasterMap.SafeTryGetValue(id, out var pattern)
            ? [.. pattern.chain_set.Select(ConvertRateCommonSettings)]
            : null;

    SkillEffectType StatusOrNone(string? status) => status is null ? SkillEffectType.NONE : SkillEffectTypeStringToEnum(status);

    // The five tables have classes of their own for the same things.

    static Values? Read(SkillChainTriggerTrueMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Values? Read(SkillChainTriggerFalseMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Trigger Read(SkillChainTriggerMasterResponseData t) => new(t.trigger_type, t.trigger_target, t.value, t.battle_status);

    static Restriction? Read(SkillChainRestrictionMasterResponseData? r) =>
        r is null ? null : new(r.restriction_type, r.target, r.range, r.value, r.battle_status);

    static Values? Read(SkillChargeTriggerTrueMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Values? Read(SkillChargeTriggerFalseMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Trigger Read(SkillChargeTriggerMasterResponseData t) => new(t.trigger_type, t.trigger_target, t.value, t.battle_status);

    static Restriction? Read(SkillChargeRestrictionMasterResponseData? r) =>
        r is null ? null : new(r.restriction_type, r.target, r.range, r.value, r.battle_status);

    static Values? Read(SkillSpecialTriggerTrueMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Values? Read(SkillSpecialTriggerFalseMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Trigger Read(SkillSpecialTriggerMasterResponseData t) => new(t.trigger_type, t.trigger_target, t.value, t.battle_status);

    static Values? Read(SkillPassiveTriggerTrueMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Values? Read(SkillPassiveTriggerFalseMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Trigger Read(SkillPassiveTriggerMasterResponseData t) => new(t.trigger_type, t.trigger_target, t.value, t.battle_status);

    static Values? Read(SkillEnemyTriggerTrueMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Values? Read(SkillEnemyTriggerFalseMasterResponseData? v) =>
        v is null ? null : new(v.x_value, v.y_value, v.int_x_value, v.int_y_value, v.hit, v.duration, v.max_value);

    static Trigger Read(SkillEnemyTriggerMasterResponseData t) => new(t.trigger_type, t.trigger_target, t.value, t.battle_status);

    static Restriction? Read(SkillEnemyRestrictionMasterResponseData? r) =>
        r is null ? null : new(r.restriction_type, r.target, r.range, r.value, r.battle_status);

    // ---- enemies

    public IParameterData GetEnemyParameter(string enemyId, int level)
    {
        var enemy = MasterMaps.EnemyMasterMap[enemyId];
        var rate = enemy.parameter_rate;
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
        if (enemy.add_parameter is not { } add)
            return param;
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
        var ordered = steps.OrderBy(step => step.level).ToArray();
        var id = (Array.Find(ordered, step => step.level >= enemyLevel) ?? ordered[^1]).enemy_skill_id;
        return MasterMaps.EnemySkillMasterMap.SafeTryGetValue(id, out var row)
            ? [.. (row.skills ?? []).Select(skill => GetSkillDataFromMaster(skill.skill_id)).OfType<ISkillData>()]
            : [];
    }

    /// <summary>Draws a place of the list by its weights; when all are 0, each is as likely. -1 for an empty list.</summary>
    public int GetRouletteChoice(List<int> weights) => GetRouletteChoice(weights, static weight => weight);

    public int GetRouletteChoice(List<double> weights, BattleRandom random) => BattleUtility.GetRouletteChoice(weights, random);

    /// <summary>Null when there is nothing to choose.</summary>
    public Dictionary<RandomChoiceKey, int>? GetRouletteChoice(List<Dictionary<RandomChoiceKey, int>> choices) =>
        choices.ElementAtOrDefault(GetRouletteChoice(choices, static choice => choice[RandomChoiceKey.PROBABILITY]));

    /// <summary>The place of one entry, drawn by weight; -1 when there are none.</summary>
    public int GetRouletteChoice<T>(IList<T> entries, Func<T, int> weightOf)
    {
        if (entries is not { Count: > 0 })
            return -1;
        var sum = 0;
        for (var i = 0; i < entries.Count; i++)
            sum += weightOf(entries[i]);
        var rest = GameRandom.Range(0, sum);
        for (var i = 0; i < entries.Count; i++)
            if ((rest -= weightOf(entries[i])) < 0)
                return i;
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

    public InGameType GetInGameType(BattleType battleType) =>
        battleType switch
        {
            BattleType.HUNT => InGameType.HUNT,
            BattleType.LABYRINTH => InGameType.LABYRINTH,
            _ => InGameType.NORMAL,
        };

    public HuntGrade GetHuntGrade(string huntMatchingRateRewardId, int huntRate) =>
        HuntThresholds(huntMatchingRateRewardId).TakeWhile(step => step.threshold <= huntRate).LastOrDefault() is { } reached
            ? HuntGradeStringToEnum(reached.grade)
            : HuntGrade.E;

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

    static HuntMatchingRateRewardThresholdsMasterResponseData[] HuntThresholds(string id) =>
        MasterMaps.HuntMatchingRateRewardMasterMap.SafeTryGetValue(id, out var row) ? row.thresholds ?? [] : [];
}
