namespace Velto;

// Special skills: their staging tells of each blow, and of its end.
public partial class InGameSkillResultView
{
    /// <summary>Without its fighter it only completes.</summary>
    public virtual void ShowSpecialSkillResult(SpecialSkillInfo info, Action<SpecialSkillInfo>? onHit, Action<SpecialSkillInfo>? onComplete)
    {
        if (World.GetInGameCharacter(info.ExecuteBattheCharaId).Live is not { } chara)
        {
            onComplete?.Invoke(info);
            return;
        }
        chara.BelongUser.LookAtTargetUser();
        chara.RegisterSpecialSkillAction(
            info,
            () => onHit?.Invoke(info),
            Complete,
            (index, assetId) => OnSpecialSkillHit(info, index, assetId)
        );

        void Complete()
        {
            ShowSpecialSkillResultEffect(info, chara);
            onComplete?.Invoke(info);
        }
    }

    /// <param name="assetId">The effect of this blow; none where the staging has no blows of its own.</param>
    public void OnSpecialSkillHit(SpecialSkillInfo info, int index, string? assetId)
    {
        var data = ResultsOf(info);
        if (data.results is not [_, ..] || World.GetInGameCharacter(info.ExecuteBattheCharaId).Live is not { } chara)
            return;
        if (!SkillResultUtility.IsManyDamageSkill(info.SkillData))
            ShowBlowOfOneDamage(data, chara, index, assetId);
        else if (!ShowOneOfManyDamages(data, chara, index, assetId))
            return;
        ExecuteDamageAnimation(data.results, data.executeBattleCharaId, NO_GEAR);
        UI.SetDisplayImageEnabled(true);
    }

    // The damage is dealt once, however many blows the staging makes of it: only the last of them tells its number.
    static void ShowBlowOfOneDamage(SkillResultData data, InGameCharacter chara, int index, string? assetId)
    {
        foreach (var result in data.results)
            if (Hurts(result) && World.GetInGameCharacter(result.TargetId) is { IsOnField: true } target && target != chara)
                Effects.ShowSpecialSkillHitEffect(data, result, assetId);
        if (index < chara.SpecialBlowCount - 1)
            return;
        UI.ShowSkillResultEffect(data);
        Effects.PlaySkillEffect(new(data.skillData, data.results, chara));
    }

    bool ShowOneOfManyDamages(SkillResultData data, InGameCharacter chara, int index, string? assetId)
    {
        if (string.IsNullOrEmpty(assetId))
            return false;
        var hits = SkillResultUtility.IsPartyManyDamageSkill(data.skillData)
            ? GetPartyManyDamageSkillResults(data, chara)
            : [.. data.results.Where(IsPlainDamage)];
        if (hits.GetSafeValue(index) is not { } hit)
        {
            Log.Warn($"[必殺技演出中表示] Spsg setting miss : results.isNullOrEmpty() = {hits.Count == 0} result = True");
            return false;
        }
        UI.ShowSpecialSkillEffect(data, hit);
        Effects.ShowSpecialSkillHitEffect(data, hit, assetId);
        return true;
    }

    /// <summary>Of a skill that hits everybody many times, the blows on the one whom the fighter faces.</summary>
    public virtual List<ISkillResult> GetPartyManyDamageSkillResults(SkillResultData data, InGameCharacter executeChara)
    {
        var facedId = executeChara.BelongUser.TargetUser.Live?.ActiveCharacter.Live?.BattleCharaId;
        return [.. data.results.Where(result => IsPlainDamage(result) && result.TargetId == facedId)];
    }

    protected static bool IsPlainDamage(ISkillResult result) =>
        result is { TargetType: BattleTargetType.BATTLE_CHARACTR, SkillEffectType: SkillEffectType.DAMAGE };

    /// <summary>At its end: the totals of a skill of many blows, and all else that it did.</summary>
    public void ShowSpecialSkillResultEffect(SpecialSkillInfo info, InGameCharacter chara)
    {
        if (!SkillResultUtility.IsManyDamageSkill(info.SkillData))
            return;
        var data = ResultsOf(info);
        UI.SetDisplayImageEnabled(true); // a staging that could not be loaded had no blow to do it
        UI.ShowSpecialSkillResult(data);
        Effects.PlaySkillEffect(new(data.skillData, data.results, chara, disableHitEffect: true));
    }

    static SkillResultData ResultsOf(SpecialSkillInfo info) =>
        new(info.ExecuteBattheCharaId, info.CommandResult?.SkillResults ?? [], info.SkillData);
}
