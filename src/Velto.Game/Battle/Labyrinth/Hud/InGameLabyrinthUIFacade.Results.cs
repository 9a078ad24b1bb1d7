namespace Velto;

// Nobody strikes a charge connect alone, so nobody is left out of its numbers.
public partial class InGameLabyrinthUIFacade
{
    const float ABOVE_STATUS = 20;

    public void ShowChargeConnectResultEffect(SkillResultData data)
    {
        if (data.results.IsNullOrEmpty())
            return;
        var buffs = new List<SkillEffectBuffDebufData>();
        foreach (var result in data.results)
        {
            if (result.TargetType != BattleTargetType.BATTLE_CHARACTR)
                continue;
            if (InGameView.World.GetInGameCharacter(result.TargetId).Live is not { } target)
            {
                Log.Error("targetChara is null, " + result.TargetId);
                continue;
            }
            var isRevival = result.SkillEffectType == SkillEffectType.REVIVE;
            if (ShowNumber(target, result) || isRevival)
                buffs.Add(new(target, result));
            if (SkillResultUtility.IsSkillResultTitleShowable(target, Container, out var at))
                ShowSkillResultEffectTitle(at, result, data, isExecuteTarget: false, target, target);
        }
        ShowBuffDebuffEffectTexts(buffs);
    }

    /// <returns>Whether there are buffs to tell of, too.</returns>
    bool ShowNumber(InGameCharacter target, ISkillResult result)
    {
        if (!IsFieldSkillResultNumberShowable(target, Container, out var at))
            return false;
        var number = new SkillEffectTargetData(target, null) { screenPos = at, state = SkillResultUtility.ResolveDamageState(result) };
        number.targetData.executor = SkillUserType.MY_USER;
        ShowFieldEffectText(number, result.ConversionHp, result.SkillType, isPlayerSkill: true);
        return target.IsOnField && result.AddActiveSkillBuffStatus.IsNotNullOrEmpty();
    }

    /// <summary>One after the other over each character. What several get alike is told over one of them: they stand close together.</summary>
    public override void ShowBuffDebuffEffectTexts(IList<SkillEffectBuffDebufData>? dataList)
    {
        if (dataList.IsNullOrEmpty())
            return;
        foreach (var entries in dataList.GroupBy(static entry => entry.TargetChara.BattleCharaId).DistinctBy(Told))
        {
            var user = entries.First().TargetChara.BelongUser;
            if (!SkillResultUtility.IsBuffDebuffEffectTextShowable(user, RootRectTr, out var at))
                at = _fieldUserStatusController.GetCharaStatusPosition(user.Id, entries.Key) + new Vector2(0, ABOVE_STATUS);
            ShowBuffTextsInTurn(entries, at, user.IsMyUser);
        }
    }

    static (string User, string Effects) Told(IEnumerable<SkillEffectBuffDebufData> entries)
    {
        var effects = entries.SelectMany(static entry =>
            (entry.AddBuffStatusList ?? []).Select(static buff => buff?.Effect).Append(entry.SkillResult.SkillEffectType)
        );
        return (entries.First().TargetChara.BelongUser.Id, string.Join(' ', effects));
    }
}
