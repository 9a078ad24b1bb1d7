/*
 * Turns characters, skills and skill effects into the names under which effects and settings are
 * loaded and played. The first group picks a character's skills and sorts them into attack or
 * skill motions. The second builds setting names from skeleton, weapon, motion and rarity, which
 * the loaders turn into bundle names or pool keys. The TryGet methods name the effect shown on a
 * target, and pass their result through Named, so false always comes with a null name. The class
 * keeps no changing state of its own, but some methods log an error when they can't give a proper
 * answer.
 */
using System.Diagnostics.CodeAnalysis;
using static Velto.EffectDefine;

namespace Velto;

/// <summary>The names of the effects and settings that a character and its skills show. What has no name is null.</summary>
public static class CharaEffectUtil
{
    /// <summary>
    /// These words become part of setting names as well as being compared in code, so changing one
    /// changes which settings are asked for.
    /// </summary>
    public const string ATTACK = "attack",
        SKILL = "skill";
    const string WEAPON_AURA_PREFIX = "ef_pr_aura_";

    // csharpier-ignore
    public static readonly string[] CHARA_DEFAULT_SET =
    [
        EF_DEAD_00, EF_CHARACHANGE_00, EF_GUARD_00, EF_GUARD_01, EF_GUARD_10, EF_SMOKE_00, EF_SKILL_FLASH_KIRA, EF_ALIVE_00, EF_CHAIN_SKILL_FINAL, EF_SKILLMOVE_02, EF_UI_SKILLFLASH_01,
    ];
    public static readonly string[] ENEMY_CHARA_DEFAULT_SET = [EF_MONSTER_MOVE];
    public static readonly string[] BOSS_CHARA_DEFAULT_SET = [EF_BREAK, EF_BOSS_SP_HIT, EF_BOSS_AURA + "0", EF_BOSS_AURA + "1"];

    // ---- skills

    /// <summary>A player's list has one entry, which may be null.</summary>
    public static ISkillData[]? ResolveSpecialSkill(CharaCreateInfo info) =>
        info.IsEnemy ? EnemySkills(info, SkillType.SPECIAL) : [info.specialSkill];

    /// <summary>
    /// Gives null when the character has no list at all. An enemy with skills but none of type
    /// CHAIN gives an empty array, which ChainSkillEffectLoader treats like null.
    /// </summary>
    public static ISkillData[]? ResolveChainSkills(CharaCreateInfo info) =>
        info.IsEnemy ? EnemySkills(info, SkillType.CHAIN) : info.chainSkills?.Select(static slot => slot.SkillData).ToArray();

    /// <summary>
    /// A player without charge skills gives null even if skillFlash is set. Otherwise skillFlash is
    /// appended and null entries are dropped: slots A and null with a skillFlash F give A, F.
    /// </summary>
    public static ISkillData[]? ResolveChargeSkills(CharaCreateInfo info) =>
        info.IsEnemy
            ? info.enemySkillSets is [_, ..]
                ? EnemySkills(info, SkillType.CHARGE)
                : null
            : info.chargeSkills is [_, ..] slots
                // The idea of this battle takes the place of one of them.
                ? [.. slots.Select(static slot => slot.SkillData).Append(info.skillFlash).OfType<ISkillData>()]
                : null;

    /// <summary>
    /// Keeps the order of the enemy's sets; null stays null, and no match gives an empty array.
    /// </summary>
    static ISkillData[]? EnemySkills(CharaCreateInfo info, SkillType type) =>
        info.enemySkillSets?.Where(skill => skill.SkillType == type).ToArray();

    /// <summary>
    /// SELF stands for the attribute of the character who uses the skill; other values pass
    /// unchanged.
    /// </summary>
    public static Attribute ResolveSkillAttribute(Attribute skillAttr, Attribute charaAttr) =>
        skillAttr == Attribute.SELF ? charaAttr : skillAttr;

    /// <summary>
    /// A special skill goes by the rarity of its character, so an SSR character's special counts as
    /// SSR whatever the skill's own rarity is.
    /// </summary>
    public static Rarity ResolveSkillRarity(SkillType skillType, Rarity skillRarity, Rarity charaRarity) =>
        skillType == SkillType.SPECIAL ? charaRarity : skillRarity;

    /// <summary>
    /// The first damaging effect decides. Null entries and effects without damage are skipped, and
    /// if none is left, or the list is null, the result is PHYSICAL_ATTACK.
    /// </summary>
    public static SkillDependence ResolveDamageSkillDependence(IEnumerable<ISkillEffectData?>? effects, string? skillId)
    {
        SkillDependence? first = null;
        var isMixed = false;
        foreach (var effect in effects ?? [])
        {
            if (effect is null || !IsDamage(effect.Effect))
                continue;
            // Set before the comparison below, so the first damaging effect never counts as mixed
            // with itself. A later one that differs causes the log entry but doesn't change the
            // result.
            first ??= effect.Dependence;
            isMixed |= effect.Dependence != first;
        }
        if (isMixed)
            Log.Error(LogUtils.Effect($"物理依存と魔法依存が混在しています. SkillId = {skillId}"));
        return first ?? SkillDependence.PHYSICAL_ATTACK;
    }

    /// <summary>
    /// One damaging effect is enough for ATTACK: a heal and a damage effect together give ATTACK,
    /// the heal alone SKILL. A null or empty list gives null, so the skill has no motion at all.
    /// </summary>
    public static string? ResolveMotionType(IReadOnlyList<ISkillEffectData?>? effects) =>
        effects is not [_, ..] ? null
        : effects.Any(IsDamage) ? ATTACK
        : SKILL;

    /// <summary>
    /// Skills that are null or have no effects resolve to null and so ask for neither this setting
    /// nor the attack one.
    /// </summary>
    public static bool IsRequireSkillChargeSetting(IEnumerable<ISkillData?> skills) =>
        skills.Any(static skill => ResolveMotionType(skill?.SkillEffects) == SKILL);

    public static bool IsRequireAttackChargeSetting(IEnumerable<ISkillData?> skills) =>
        skills.Any(static skill => ResolveMotionType(skill?.SkillEffects) == ATTACK);

    public static bool IsRequireChangeStatusEffect(SkillEffectCategory category) =>
        category is SkillEffectCategory.JAMMING or SkillEffectCategory.DEBUFF or SkillEffectCategory.BUFF;

    /// <summary>
    /// "and" binds before "or", so this is the range of absorption types plus two single types. The
    /// range follows the enum's numeric order: a member put between its ends would count as healing
    /// too.
    /// </summary>
    public static bool IsRequireHealEffect(SkillEffectType effectType) =>
        effectType
            is >= SkillEffectType.DARK_ABSORPTION_DAMAGE
                and <= SkillEffectType.WIND_ABSORPTION_DAMAGE
                or SkillEffectType.DRAIN_ATTACK
                or SkillEffectType.REGENERATION;

    static bool IsDamage(ISkillEffectData? effect) => effect is not null && IsDamage(effect.Effect);

    static bool IsDamage(SkillEffectType effectType) => BattleUtility.GetSkillEffectCategory(effectType) == SkillEffectCategory.DAMAGE;

    // ---- words

    public static string? ResolveWeaponCategoryStr(string? weaponAssetId) =>
        string.IsNullOrEmpty(weaponAssetId) ? CharacterDefine.WEAPON_GLOVE : ABInfoResolver.GetPropCategoryName(weaponAssetId);

    /// <summary>
    /// The asset names say "ground" where the enum says EARTH; the other attributes use their own
    /// name in lower case.
    /// </summary>
    public static string AttributeEnumToString(Attribute attr) => attr == Attribute.EARTH ? "ground" : Word(attr);

    /// <summary>
    /// Makes enum member names part of asset names, SSR becoming "ssr", so renaming a member
    /// changes the asset that is looked for. The invariant culture keeps the result the same on
    /// devices in any language.
    /// </summary>
    static string Word(Enum member) => member.ToString().ToLowerInvariant();

    /// <summary>
    /// An enemy that isn't humanoid is known by its skeleton alone. Others add the weapon: skeleton
    /// "x" with SWORD gives "x_sword".
    /// </summary>
    static string BodyAndWeapon(CharaCreateInfo info) =>
        info.IsEnemy && !CharacterDefine.IsHumanoidSkeleton(info.skeletonType)
            ? info.skeletonType
            : $"{info.skeletonType}_{Word(info.AttackWeaponCategory)}";

    // ---- settings

    public static string? ResolveSpsgName(ISkillData? spSkill, CharaCreateInfo info)
    {
        // A player without a special skill has a null entry in the list, so this case ends without
        // a log entry.
        if (spSkill is null)
            return null;
        // An effect asset named on an enemy's skill goes before every name built below, even for a
        // humanoid enemy.
        if (info.IsEnemy && !string.IsNullOrEmpty(spSkill.EffectAssetId))
            return spSkill.EffectAssetId;
        // Humanoid enemies and SSR players have a setting of their own, found by charaMasterId.
        // The others share one by body, weapon, motion and rarity.
        if (info.IsEnemy ? CharacterDefine.IsHumanoidSkeleton(info.skeletonType) : info.rarity == Rarity.SSR)
            return EFFECT_SETTING_PREFIX + info.charaMasterId;
        // Checked before the name is built, since an enemy that gets here is named by its
        // skeleton, and the name would lack that part.
        if (info.IsEnemy && string.IsNullOrEmpty(info.skeletonType))
            return Refuse(LogUtils.Error($"SkeletonType is missing : CharaMasterID = {info.charaMasterId}"));
        // A player of rarity R with skeleton "x", a SWORD and a damaging skill gives the prefix
        // and "x_sword_sp_attack_r". An enemy with skeleton "y" and a healing skill gives
        // "y_sp_skill_1".
        return ResolveMotionType(spSkill.SkillEffects) is { } motionType
            ? $"{EFFECT_SETTING_PREFIX}{BodyAndWeapon(info)}_sp_{motionType}_{(info.IsEnemy ? "1" : Word(info.rarity))}"
            : Refuse($"必殺技スキルのSkillEffectが存在しません : SkillId = {spSkill.SkillId}");
    }

    /// <summary>
    /// Has no part for the single character or its rarity, so characters with the same body and
    /// weapon share one setting.
    /// </summary>
    public static string ResolveChainSgName(CharaCreateInfo info) => CHAIN_EFFECT_SETTING_PREFIX + BodyAndWeapon(info);

    /// <param name="motionType"><see cref="ATTACK"/> or <see cref="SKILL"/>.</param>
    public static string ResolveChargeSgName(CharaCreateInfo info, string motionType) =>
        $"{CHARGE_EFFECT_SETTING_PREFIX}{BodyAndWeapon(info)}_{motionType}";

    /// <summary>
    /// Gives each motion at most once, SKILL before ATTACK: three attacks and a heal still give two
    /// names. Null or no skills give null, but skills that all lack effects give an empty list.
    /// </summary>
    public static List<string>? ResolveChargeSgNames(IReadOnlyList<ISkillData?>? chargeSkills, CharaCreateInfo info)
    {
        if (chargeSkills is not [_, ..])
            return null;
        var names = new List<string>();
        if (IsRequireSkillChargeSetting(chargeSkills))
            names.Add(ResolveChargeSgName(info, SKILL));
        if (IsRequireAttackChargeSetting(chargeSkills))
            names.Add(ResolveChargeSgName(info, ATTACK));
        return names;
    }

    // ---- effects on the one who acts

    public static string? ResolveWeaponAuraEffect(string? weaponAssetId, Attribute attr) =>
        ResolveWeaponCategoryStr(weaponAssetId) is { Length: > 0 } category
            ? EffectColorUtils.GetAttrEffectTemplateName(WEAPON_AURA_PREFIX + category, attr, EffectLv.NONE)
            : Refuse(LogUtils.Effect($"WeaponAssetIDからCategory文字列を取得できませんでした : WeaponAssetID = {weaponAssetId}"));

    /// <summary>
    /// An enemy's effect takes its attribute's colour only when the motion is an attack. For
    /// players the set depends on rarity alone, and motionType isn't read.
    /// </summary>
    public static List<string> ResolveBeforeSpecialSkillEffectSet(CharaCreateInfo info, string? motionType) =>
        info switch
        {
            { IsEnemy: true } =>
            [
                EffectColorUtils.GetAttrEffectTemplateName(
                    EF_MONSTER_SKILLMOVE,
                    motionType == ATTACK ? info.attribute : Attribute.NONE,
                    EffectLv.NONE
                )!,
            ],
            { rarity: Rarity.SSR } => [EF_SPATTACK_10, EF_SPSPACE_01, EF_SPSPACE_00],
            { rarity: Rarity.SR } => [EF_SPATTACK_10, EF_SPSPACE_00],
            { rarity: Rarity.R } => [EF_SPATTACK_00, EF_SPSPACE_00],
            _ => [EF_SPSPACE_00],
        };

    // ---- effects on the one who is hit or helped

    public static bool TryGetHitAssetName(
        SkillEffectType effectType,
        EffectLv efLv,
        Attribute attr,
        SkillDependence dep,
        [NotNullWhen(true)] out string? name
    ) =>
        IsMagic(dep)
            ? TryGetHitAssetName(effectType, efLv, attr, out name)
            : Named(
                IsDamage(effectType) && Enum.IsDefined(dep) ? EffectColorUtils.GetAttrEffectTemplateName(EF_HIT, attr, efLv) : null,
                out name
            );

    /// <summary>The hit of a spell.</summary>
    public static bool TryGetHitAssetName(
        SkillEffectType effectType,
        EffectLv efLv,
        Attribute attr,
        [NotNullWhen(true)] out string? name
    ) => Named(IsDamage(effectType) ? $"{EF_HIT}_{AttributeEnumToString(attr)}_0{GetEffectLvKey(efLv)}" : null, out name);

    /// <summary>
    /// Seals have a suffix as well, so a type such as SPECIAL_SEAL gets a name both here ("06") and
    /// from TryGetSealAssetName, and the two can differ.
    /// </summary>
    public static bool TryGetStatusButAssetName(SkillEffectType effectType, [NotNullWhen(true)] out string? name) =>
        Named(ResolveStatusButSuffix(effectType) is { } suffix ? EF_STATUS_BUT_PREFIX + suffix : null, out name);

    /// <summary>
    /// Depends on the numeric order of the enum: the types from SPECIAL_SEAL to CHARACTER_SWAP_SEAL
    /// share one effect.
    /// </summary>
    public static bool TryGetSealAssetName(SkillEffectType effectType, [NotNullWhen(true)] out string? name) =>
        Named(effectType is >= SkillEffectType.SPECIAL_SEAL and <= SkillEffectType.CHARACTER_SWAP_SEAL ? EF_STATUS_BUT_05 : null, out name);

    /// <summary>
    /// Doesn't check whether the type raises or lowers anything: up and down share the same
    /// suffixes, and the caller chooses between the two methods. LV_2 gives EF_STATUS_UP and "_20",
    /// LV_3 ends in "_21".
    /// </summary>
    public static bool TryGetStatusUpAssetName(SkillEffectType effectType, EffectLv lv, [NotNullWhen(true)] out string? name) =>
        Named(ResolveStatusChangeSuffix(effectType, lv) is { } suffix ? $"{EF_STATUS_UP}_{suffix}" : null, out name);

    public static bool TryGetStatusDownAssetName(SkillEffectType effectType, EffectLv lv, [NotNullWhen(true)] out string? name) =>
        Named(ResolveStatusChangeSuffix(effectType, lv) is { } suffix ? $"{EF_STATUS_DOWN}_{suffix}" : null, out name);

    /// <summary>
    /// Only HEAL has an effect for each level. Absorption, drain and regeneration share the
    /// fallback, whatever efLv is.
    /// </summary>
    public static bool TryGetHealAssetName(SkillEffectType effectType, EffectLv efLv, [NotNullWhen(true)] out string? name) =>
        Named(
            effectType == SkillEffectType.HEAL ? $"{EF_HEAL}_0{GetEffectLvKey(efLv)}"
                : IsRequireHealEffect(effectType) ? FALLBACK_EF_HEAL
                : null,
            out name
        );

    public static bool TryGetStatusClearAssetName(SkillEffectType effectType, [NotNullWhen(true)] out string? name) =>
        Named(effectType == SkillEffectType.CLEANSE ? EF_STATUS_CLEAR_00 : null, out name);

    public static bool TryGetRevivalAssetName(SkillEffectType effectType, [NotNullWhen(true)] out string? name) =>
        Named(effectType == SkillEffectType.REVIVE ? EF_ALIVE_00 : null, out name);

    /// <summary>
    /// The range follows the enum's numeric order, and isLoop picks between the lasting effect and
    /// the single one.
    /// </summary>
    public static bool TryGetReflectAssetName(SkillEffectType effectType, bool isLoop, [NotNullWhen(true)] out string? name) =>
        Named(
            effectType is >= SkillEffectType.REFLECT_DAMAGE and <= SkillEffectType.WIND_REFLECT_DAMAGE
                ? isLoop
                    ? EF_REFLECT_LOOP
                    : EF_REFLECT
                : null,
            out name
        );

    static string? ResolveStatusButSuffix(SkillEffectType effectType) =>
        effectType switch
        {
            SkillEffectType.POISON => "00",
            SkillEffectType.PARALYSIS => "01",
            SkillEffectType.BLIND => "02",
            SkillEffectType.CONFUSION => "03",
            SkillEffectType.CURSE => "04",
            SkillEffectType.CHARGE_AND_SPECIAL_SEAL or SkillEffectType.CHARACTER_SWAP_SEAL => "05",
            SkillEffectType.SPECIAL_SEAL => "06",
            SkillEffectType.CHARGE_SKILL_SEAL => "07",
            SkillEffectType.FAINT => "08",
            SkillEffectType.FROZEN => "09",
            SkillEffectType.BURN => "10",
            SkillEffectType.CHARM => "11",
            _ => null,
        };

    /// <summary>
    /// Null for types outside jamming, debuff and buff, and for levels other than the three named,
    /// so the TryGet methods above then return false.
    /// </summary>
    static string? ResolveStatusChangeSuffix(SkillEffectType effectType, EffectLv lv) =>
        !IsRequireChangeStatusEffect(BattleUtility.GetSkillEffectCategory(effectType))
            ? null
            : lv switch
            {
                EffectLv.LV_3 => "21",
                EffectLv.LV_1 or EffectLv.LV_2 => "20",
                _ => null,
            };

    /// <summary>
    /// Assigns and tests in one step, which lets each TryGet method be a single expression and
    /// keeps the promise of NotNullWhen.
    /// </summary>
    static bool Named(string? found, [NotNullWhen(true)] out string? name) => (name = found) is not null;

    /// <summary>
    /// Logs and gives null as a value, so that a failure can stand in a branch of a conditional
    /// expression.
    /// </summary>
    static string? Refuse(string why)
    {
        Log.Error(why);
        return null;
    }
}
