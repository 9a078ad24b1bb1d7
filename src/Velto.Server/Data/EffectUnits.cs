using static Velto.SkillEffectType;

namespace Velto.Server;

/// <summary>What the numbers of a skill's effect mean. The battle reads some as shares and some as whole points, and the wrong one does next to nothing.</summary>
/// <param name="Value">How strong it is.</param>
/// <param name="Other">What grows besides, or how likely it is.</param>
/// <param name="Measures">Whose strength decides, the usual one first: "by" names another.</param>
readonly record struct EffectUnits(EffectUnits.Unit Value, EffectUnits.Unit Other, string[] Measures)
{
    public enum Unit
    {
        /// <summary>No rule reads a number.</summary>
        None,

        /// <summary>"25%".</summary>
        Share,

        /// <summary>"25", which travels as a rate: of speed, of seconds.</summary>
        Points,

        /// <summary>"25", which travels as it is: of health, of chances.</summary>
        Whole,
    }

    static readonly string[] Attacks = ["physical_attack", "magic_attack"],
        Defenses = ["magic_defense", "physical_defense"];

    public static EffectUnits Of(SkillEffectType effect) => new(ValueOf(effect), OtherOf(effect), MeasuresOf(effect));

    static Unit ValueOf(SkillEffectType effect) =>
        effect switch
        {
            TRUE_DAMAGE or POISON or BURN or GAIN_SP => Unit.Whole,
            JAMMING_RESIST_UP or JAMMING_RESIST_DOWN or DEBUFF_RESIST_UP or DEBUFF_RESIST_DOWN => Unit.Whole,
            >= BLIND_RESIST_UP and <= BREAK_INCREASE_RESIST_UP => Unit.Whole,
            SPEED_UP or SPEED_DOWN or BREAK_UP or ENDURE or HATE_UP or COMBO_UP or KP_CHARGE => Unit.Points,
            >= PHYSICAL_ATTACK_COOLDOWN_REDUCE and <= WIND_COOLDOWN_REDUCE => Unit.Points,
            BUFF_CLEANSE or >= DEBUFF_INCREASE => Unit.Points,
            FAINT or FROZEN => Unit.Share, // by so much more the helpless are hurt
            >= BLIND and <= BREAK_INCREASE => Unit.None,
            CLEANSE or DEBUFF_CLEANSE or PIERCING or ACTIVE_SKILL or ENABLE_ALL_PASSIVE => Unit.None,
            _ => Unit.Share,
        };

    static Unit OtherOf(SkillEffectType effect) =>
        effect is ADVERSITY_ATTACK or CRISIS_ATTACK or COMBO_ATTACK or DRAIN_ATTACK or HATE_UP or COMBO_UP or PIERCING or DRAIN
            ? Unit.Share
            : Unit.None;

    static string[] MeasuresOf(SkillEffectType effect) =>
        effect switch
        {
            HEAL or REGENERATION => Defenses,
            MAXIMUM_HP_ATTACK or CURRENT_HP_ATTACK or TRUE_DAMAGE => [],
            >= DAMAGE and <= PENETRATE_ATTACK => Attacks,
            _ => [],
        };
}
