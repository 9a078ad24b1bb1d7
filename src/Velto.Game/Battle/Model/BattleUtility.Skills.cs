/*
 * Holds the rules for skills that need little or no state: translating between ids and numbers,
 * sorting effects into categories, comparing attributes, and the draws for confusion and charm.
 * The draws go through IsOccurred with the BattleRandom of the caller, so their number and order
 * matter to whatever is drawn afterwards.
 */
namespace Velto;

public static partial class BattleUtility
{
    // In ascending order.
    static readonly SkillEffectType[] Effects = Enum.GetValues<SkillEffectType>();

    // The skills of an enemy that is confused or charmed have numbers of their own, below its real ones.
    // csharpier-ignore
    static readonly (string Id, int Index)[] EnemyJammingSkills =
    [
        (VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_PHYSICAL_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CONFUSION_CHAIN_PHYSICAL_SKILL_INDEX),
        (VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_MAGIC_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CONFUSION_CHAIN_MAGIC_SKILL_INDEX),
        (VeltoConfig.INGAME_CONFUSION_ENEMY_CHARGE_PHYSICAL_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CONFUSION_CHARGE_PHYSICAL_SKILL_INDEX),
        (VeltoConfig.INGAME_CONFUSION_ENEMY_CHARGE_MAGIC_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CONFUSION_CHARGE_MAGIC_SKILL_INDEX),
        (VeltoConfig.INGAME_CHARM_ENEMY_CHAIN_PHYSICAL_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CHARM_CHAIN_PHYSICAL_SKILL_INDEX),
        (VeltoConfig.INGAME_CHARM_ENEMY_CHAIN_MAGIC_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CHARM_CHAIN_MAGIC_SKILL_INDEX),
        (VeltoConfig.INGAME_CHARM_ENEMY_CHARGE_PHYSICAL_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CHARM_CHARGE_PHYSICAL_SKILL_INDEX),
        (VeltoConfig.INGAME_CHARM_ENEMY_CHARGE_MAGIC_SKILL_ID, VeltoConfig.INGAME_ENEMY_AI_CHARM_CHARGE_MAGIC_SKILL_INDEX),
    ];

    /// <summary>
    /// An id that is not in the table gives 0, because Array.Find then returns an empty pair; the
    /// way back gives null for an unknown number.
    /// </summary>
    public static int EnemyJammingSkillIdToIndex(string skillId) => Array.Find(EnemyJammingSkills, skill => skill.Id == skillId).Index;

    public static string? EnemyJammingSkillIndexToId(int skillIndex) =>
        Array.Find(EnemyJammingSkills, skill => skill.Index == skillIndex).Id;

    /// <summary>
    /// The cases are tried from the top, so each needs only its upper bound: 1000 is still DAMAGE,
    /// 1001 already JAMMING. Keep them ascending.
    /// </summary>
    public static SkillEffectCategory GetSkillEffectCategory(SkillEffectType effect) =>
        (int)effect switch
        {
            <= 0 => SkillEffectCategory.NONE,
            <= 1000 => SkillEffectCategory.DAMAGE,
            <= 2000 => SkillEffectCategory.JAMMING,
            <= 3000 => SkillEffectCategory.DEBUFF,
            <= 4000 => SkillEffectCategory.BUFF,
            <= 5000 => SkillEffectCategory.HEAL,
            _ => SkillEffectCategory.NEGATIVE,
        };

    /// <summary>
    /// Takes the category's own number as the start of a band of 1000: a category numbered 1001
    /// would collect the effects from 1001 to 2000. The result ascends like Effects.
    /// </summary>
    public static List<SkillEffectType> GetSkillEffectTypeList(SkillEffectCategory category) =>
        [.. Array.FindAll(Effects, effect => (int)effect >= (int)category && (int)effect < (int)category + 1000)];

    /// <summary>
    /// The advantage is asked first, so it wins if both questions should be answered with yes.
    /// </summary>
    public static AttributeEffectResult GetAttributeEffectResult(Attribute attribute, Attribute other, BattleCharacter executeCharacter) =>
        attribute.IsStrongAttribute(other, executeCharacter.IsPlayer()) ? AttributeEffectResult.WIN
        : attribute.IsWeakAttribute(other, executeCharacter.IsEnemy()) ? AttributeEffectResult.LOSE
        : AttributeEffectResult.NONE;

    /// <summary>Whether a confused fighter loses himself this time. Only the confused draw.</summary>
    public static bool IsConfusionSkill(BattleCharacter executeCharacter, BattleRandom random) =>
        executeCharacter.IsConfusion && IsOccurred(VeltoConfig.INGAME_CONFUSION_HIT_RATE, random);

    /// <summary>
    /// Only the charmed draw. Members who disagree about IsCharm would use up different numbers of
    /// draws and get different results from then on.
    /// </summary>
    public static bool IsCharmSkill(BattleCharacter executeCharacter, BattleRandom random) =>
        executeCharacter.IsCharm && IsOccurred(VeltoConfig.INGAME_CHARM_HIT_RATE, random);

    /// <summary>
    /// Gives 0 when the user, the info or the entry is missing, so callers can add it without a
    /// check.
    /// </summary>
    public static double GetWarpMaterialBonus(BattleUser? user, WarpMaterialEffectType type) =>
        user?.WarpMaterialInfo?.GetValueOrDefault(type) ?? 0;

    /// <summary>
    /// Neither rounds nor limits: 25 of 400 is 100, and 150 of 400 is 600.
    /// </summary>
    public static double PercentageToValue(double percentage, double maxValue) => percentage / 100 * maxValue;

    /// <summary>The value of a step; beyond the last one that of the last.</summary>
    public static T? GetPatternToIndex<T>(int index, T[]? pattern) =>
        pattern is { Length: > 0 } ? pattern[Math.Clamp(index, 0, pattern.Length - 1)] : default;

    /// <summary>A single one is given without a draw.</summary>
    public static T? RandomSelect<T>(IEnumerable<T>? candidates, BattleRandom random) =>
        (candidates as IList<T> ?? candidates?.ToArray()).RandomSelect(random);
}
