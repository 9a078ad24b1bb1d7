using System.Reflection;

namespace Velto;

// Every member counts the same, since all see the same results.
public partial class BattleHuntWork
{
    // What a row says beside these is the worth of an effect, by its name.
    static readonly string[] NoEffects =
    [
        "hunt_score_rate_id",
        "damage",
        "break_point",
        "heal",
        "death",
        "annihilation",
        "motion_speed_up",
    ];
    static readonly FieldInfo[] Effects =
    [
        .. typeof(HuntScoreRateMasterResponseData).GetFields().Where(static field => !NoEffects.Contains(field.Name)),
    ];

    HuntScoreRateData? _huntScoreRateData;

    public HuntScoreRateData? HuntScoreRateData => _huntScoreRateData ??= GetHuntScoreRateData();

    public HuntScoreRateData? GetHuntScoreRateData()
    {
        if (BattleData is null)
            return null;
        var id = BattleData.QuestData?.HuntScoreRateId;
        if (!ServiceContainer.VeltoMasterToDictionaryManager.HuntScoreRateMasterMap.SafeTryGetValue(id, out var row))
        {
            Log.Error($"[GetHuntScoreRateData] HuntScoreRateMasterが取得できない HuntScoreRateId : {id}");
            return new();
        }
        return new()
        {
            DamageScoreRate = GameState.Utility.ConvertFloatRateCommonSettings(row.damage),
            HealScoreRate = GameState.Utility.ConvertFloatRateCommonSettings(row.heal),
            BreakPointScoreRate = row.break_point,
            DeathScoreRate = row.death,
            AnnihilationScoreRate = row.annihilation,
            SkillEffectTypeScoreRate = Effects.ToDictionary(
                static field => Enum.Parse<SkillEffectType>(field.Name, true),
                field => GameState.Utility.ConvertFloatRateCommonSettings((int)field.GetValue(row)!)
            ),
        };
    }

    public void OnApplyCharacterSkillResult(
        BattleCharacter executeCharacter,
        ISkillResult skillResult,
        int beforeHp,
        int afterHp,
        bool isBreak
    ) => AddBattleScore(executeCharacter, skillResult, beforeHp, afterHp, isBreak);

    /// <summary>For deeds. Who falls loses some.</summary>
    public void AddBattleScore(BattleCharacter executeCharacter, ISkillResult skillResult, int beforeHp, int afterHp, bool isBreak)
    {
        if (HuntScoreRateData is null)
            return;
        var target = GetSkillResultTargetCharacter(skillResult);
        if (!executeCharacter.IsEnemy())
            executeCharacter.BattleUser.AddBattleScore(
                GetBattleScoreBySkillResult(executeCharacter, skillResult, target)
                    + GetBattleScoreByHeal(executeCharacter, afterHp - beforeHp, target)
                    + (isBreak ? GetBattleScoreByBreak() : 0)
            );
        if (target is not null && beforeHp != 0 && afterHp == 0)
            LoseBattleScore(target);
    }

    /// <summary>He has fallen, by a blow, by poison or by his own fire.</summary>
    public void LoseBattleScore(BattleCharacter fallen)
    {
        if (!fallen.IsEnemy())
            fallen.BattleUser.AddBattleScore(GetBattleScoreByDeath(fallen) + GetBattleScoreByAnnihilation(fallen));
    }

    public int GetBattleScoreBySkillResult(BattleCharacter executeCharater, ISkillResult skillResult, BattleCharacter? targetChara)
    {
        if (
            HuntScoreRateData is not { } rates
            || skillResult.IsMiss
            || (targetChara ?? GetSkillResultTargetCharacter(skillResult)) is not { } target
        )
            return 0;
        // Who burns, or is confused, hurts his own side.
        var isDamage = skillResult.ConversionHp < 0 && target.IsEnemy();
        var score = isDamage ? (int)MathF.Ceiling(-(skillResult.ConversionHp * rates.DamageScoreRate)) : 0;
        if (rates.SkillEffectTypeScoreRate is not { } effects)
            return score;
        var type = skillResult.SkillEffectType;
        // What helps oneself is no help to others.
        var isForOthers = executeCharater.BattleUser.Id != target.BattleUser.Id;
        if (skillResult.AddActiveSkillBuffStatus is not { Length: > 0 } added)
            return score
                + (
                    Category(type) == SkillEffectCategory.NEGATIVE
                    || Category(type) == SkillEffectCategory.HEAL && type != SkillEffectType.HEAL && isForOthers
                        ? (int)MathF.Ceiling(Rate(type))
                        : 0
                );
        if (type is SkillEffectType.DAMAGE or SkillEffectType.HEAL)
            return score;
        foreach (var buff in added)
            score += Category(buff.Effect) switch
            {
                SkillEffectCategory.JAMMING => (int)MathF.Ceiling(buff.Duration * Rate(buff.Effect)),
                SkillEffectCategory.DEBUFF => Worth(buff),
                SkillEffectCategory.HEAL or SkillEffectCategory.BUFF when isForOthers => Worth(buff),
                _ => 0,
            };
        return score;

        static SkillEffectCategory Category(SkillEffectType effect) => BattleUtility.GetSkillEffectCategory(effect);
        float Rate(SkillEffectType effect) => effects.GetValueOrDefault(effect);
        int Worth(IBuffStatus buff) =>
            (int)Math.Ceiling((buff.BaseValueX == 0 ? buff.BaseIntValueX : buff.BaseValueX) * (buff.Duration * Rate(buff.Effect)));
    }

    public int GetBattleScoreByHeal(BattleCharacter executeCharater, int healHp, BattleCharacter? targetChara) =>
        healHp < 1 || targetChara is null || executeCharater.BattleUser.Id == targetChara.BattleUser.Id
            ? 0
            : (int)MathF.Ceiling(healHp * (HuntScoreRateData?.HealScoreRate ?? 0));

    public int GetBattleScoreByBreak() => (int)(HuntScoreRateData?.BreakPointScoreRate ?? 0);

    public int GetBattleScoreByDeath(BattleCharacter? deadCharacter) =>
        deadCharacter is null ? 0 : (int)(HuntScoreRateData?.DeathScoreRate ?? 0);

    public int GetBattleScoreByAnnihilation(BattleCharacter? deadCharacter) =>
        deadCharacter?.BattleUser.IsDead == true ? (int)(HuntScoreRateData?.AnnihilationScoreRate ?? 0) : 0;
}
