using static Velto.SkillEffectType;

namespace Velto;

/// <summary>Which icon stands for which effect.</summary>
public class BuffIconSettings
{
    public static readonly BuffIconSettings Default = new();

    public readonly Sprite statusIconAttribute = Icon("attribute_up"),
        statusIconAttributeDown = Icon("attribute_down"),
        statusIconBlind = Icon("blind"),
        statusIconChargeSkillSeal = Icon("charge_seal"),
        statusIconConfusion = Icon("confusion"),
        statusIconCritical = Icon("critical_up"),
        statusIconCriticalDown = Icon("critical_down"),
        statusIconCurse = Icon("curse"),
        statusIconJammingResist = Icon("composure_up"),
        statusIconJammingResistDown = Icon("composure_down"),
        statusIconMagicAttack = Icon("magic_up"),
        statusIconMagicAttackDown = Icon("magic_down"),
        statusIconMagicDefense = Icon("ward_up"),
        statusIconMagicDefenseDown = Icon("ward_down"),
        statusIconParalysis = Icon("paralysis"),
        statusIconPhysicalAttack = Icon("attack_up"),
        statusIconPhysicalAttackDown = Icon("attack_down"),
        statusIconPhysicalDefence = Icon("defense_up"),
        statusIconPhysicalDefenceDown = Icon("defense_down"),
        statusIconPoison = Icon("poison"),
        statusIconResist = Icon("resist_up"),
        statusIconResistDown = Icon("resist_down"),
        statusIconSkill = Icon("skill_up"),
        statusIconSkillDown = Icon("skill_down"),
        statusIconSpecial = Icon("special_up"),
        statusIconSpecialDown = Icon("special_down"),
        statusIconSpeed = Icon("speed_up"),
        statusIconSpeedDown = Icon("speed_down"),
        statusIconSpecialSeal = Icon("special_seal"),
        statusIconReflectDamage = Icon("reflect"),
        statusIconReflectAttrDamage = Icon("reflect"),
        statusDamageResistUp = Icon("barrier"),
        statusRegene = Icon("regeneration"),
        parameterUp = Icon("all_up"),
        parameterDown = Icon("all_down"),
        statusIconAbsorptionDamage = Icon("absorb"),
        statusIconFaint = Icon("faint"),
        statusIconFrozen = Icon("frozen"),
        statusIconDebuffResistUp = Icon("firmness_up"),
        statusIconDebuffResistDown = Icon("firmness_down"),
        statusIconScoreBonusUp = Icon("score"),
        statusIconBurn = Icon("burn"),
        statusIconCharm = Icon("charm"),
        statusIconBreakIncrease = Icon("wobble"),
        statusIconChargeAndSpecialSeal = Icon("full_seal"),
        statusIconSwapSeal = Icon("swap_seal"),
        statusIconDizzy = Icon("dizzy"),
        statusIconDeathSentence = Icon("sentence"),
        statusIconEndure = Icon("endure");

    public readonly List<Sprite> statusIconNumList =
    [
        .. Enumerable.Range(1, BuffShapes.LEVELS).Select(static level => Icon($"level_{level}")),
    ];

    /// <summary>With the attribute to which the effect is bound, if any.</summary>
    public (Sprite? Sprite, Attribute Attribute) Resolve(SkillEffectType type)
    {
        return type switch
        {
            >= DARK_ATTRIBUTE_UP and <= WIND_ATTRIBUTE_UP => (statusIconAttribute, CountedFrom(DARK_ATTRIBUTE_UP)),
            >= DARK_ATTRIBUTE_DOWN and <= WIND_ATTRIBUTE_DOWN => (statusIconAttributeDown, CountedFrom(DARK_ATTRIBUTE_DOWN)),
            >= DARK_RESIST_UP and <= WIND_RESIST_UP => (statusIconResist, CountedFrom(DARK_RESIST_UP)),
            >= DARK_RESIST_DOWN and <= WIND_RESIST_DOWN => (statusIconResistDown, CountedFrom(DARK_RESIST_DOWN)),
            >= DARK_SKILL_UP and <= WIND_SKILL_UP => (statusIconSkill, CountedFrom(DARK_SKILL_UP)),
            >= DARK_SKILL_DOWN and <= WIND_SKILL_DOWN => (statusIconSkillDown, CountedFrom(DARK_SKILL_DOWN)),
            >= DARK_REFLECT_DAMAGE and <= WIND_REFLECT_DAMAGE => (statusIconReflectAttrDamage, CountedFrom(DARK_REFLECT_DAMAGE)),
            >= DARK_ABSORPTION_DAMAGE and <= WIND_ABSORPTION_DAMAGE => (statusIconAbsorptionDamage, CountedFrom(DARK_ABSORPTION_DAMAGE)),
            _ => (ResolveUnbound(type), Attribute.NONE),
        };

        // The six effects of a kind are in the order of the attributes.
        Attribute CountedFrom(SkillEffectType dark) => Attribute.DARK + (type - dark);
    }

    Sprite? ResolveUnbound(SkillEffectType type) =>
        type switch
        {
            BLIND => statusIconBlind,
            CHARGE_SKILL_SEAL => statusIconChargeSkillSeal,
            CONFUSION => statusIconConfusion,
            CRITICAL_UP => statusIconCritical,
            CRITICAL_DOWN => statusIconCriticalDown,
            CURSE => statusIconCurse,
            JAMMING_RESIST_UP
            or (>= BLIND_RESIST_UP and <= CURSE_RESIST_UP)
            or CHARGE_SKILL_SEAL_RESIST_UP
            or FAINT_RESIST_UP
            or FROZEN_RESIST_UP => statusIconJammingResist,
            JAMMING_RESIST_DOWN => statusIconJammingResistDown,
            MAGIC_ATTACK_UP or MAGIC_ATTACK_SKILL_UP or ADVERSITY_MAGIC_ATTACK_UP or PROSPERITY_MAGIC_ATTACK_UP => statusIconMagicAttack,
            MAGIC_ATTACK_DOWN => statusIconMagicAttackDown,
            MAGIC_DEFENSE_UP or ADVERSITY_MAGIC_DEFENSE_UP or PROSPERITY_MAGIC_DEFENSE_UP => statusIconMagicDefense,
            MAGIC_DEFENSE_DOWN => statusIconMagicDefenseDown,
            PARALYSIS => statusIconParalysis,
            PHYSICAL_ATTACK_UP or PHYSICAL_ATTACK_SKILL_UP or ADVERSITY_PHYSICAL_ATTACK_UP or PROSPERITY_PHYSICAL_ATTACK_UP =>
                statusIconPhysicalAttack,
            PHYSICAL_ATTACK_DOWN => statusIconPhysicalAttackDown,
            PHYSICAL_DEFENSE_UP or ADVERSITY_PHYSICAL_DEFENSE_UP or PROSPERITY_PHYSICAL_DEFENSE_UP => statusIconPhysicalDefence,
            PHYSICAL_DEFENSE_DOWN => statusIconPhysicalDefenceDown,
            POISON => statusIconPoison,
            SPECIAL_REGENERATION => statusIconSpecial,
            SPECIAL_DELAY => statusIconSpecialDown,
            SPEED_UP => statusIconSpeed,
            SPEED_DOWN => statusIconSpeedDown,
            SPECIAL_SEAL => statusIconSpecialSeal,
            REFLECT_DAMAGE => statusIconReflectDamage,
            DAMAGE_RESIST_UP => statusDamageResistUp,
            REGENERATION => statusRegene,
            PARAMETER_UP => parameterUp,
            PARAMETER_DOWN => parameterDown,
            FAINT => statusIconFaint,
            FROZEN => statusIconFrozen,
            DEBUFF_RESIST_UP => statusIconDebuffResistUp,
            DEBUFF_RESIST_DOWN => statusIconDebuffResistDown,
            SCORE_BONUS_UP => statusIconScoreBonusUp,
            BURN => statusIconBurn,
            CHARM => statusIconCharm,
            BREAK_INCREASE => statusIconBreakIncrease,
            CHARGE_AND_SPECIAL_SEAL => statusIconChargeAndSpecialSeal,
            CHARACTER_SWAP_SEAL => statusIconSwapSeal,
            DIZZY => statusIconDizzy,
            DEATH_SENTENCE => statusIconDeathSentence,
            ENDURE => statusIconEndure,
            _ => null,
        };

    static Sprite Icon(string name) => Sprite.Named($"buff_{name}");
}
