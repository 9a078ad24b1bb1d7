namespace Velto;

// Nobody strikes a charge connect alone, so nobody is left out of its numbers.
public partial class InGameLabyrinthUIFacade
{
    const float ABOVE_STATUS = 20,
        TOLD_SECONDS = 1.5f;

    readonly List<(string UserId, SkillEffectType Effect, double Time)> _told = [];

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

    /// <summary>
    /// Those of a party stand too close for texts side by side. So each text waits for the one before, whoever it is about,
    /// and what several get alike is told over one of them.
    /// </summary>
    public override void ShowBuffDebuffEffectTexts(IList<SkillEffectBuffDebufData>? dataList)
    {
        if (dataList.IsNullOrEmpty())
            return;
        foreach (var entries in dataList.GroupBy(static entry => entry.TargetChara.BattleCharaId))
        {
            var user = entries.First().TargetChara.BelongUser;
            if (!SkillResultUtility.IsBuffDebuffEffectTextShowable(user, RootRectTr, out var at))
                at = _fieldUserStatusController.GetCharaStatusPosition(user.Id, entries.Key) + new Vector2(0, ABOVE_STATUS);
            foreach (var told in EffectsToTell(entries))
                if (told is { } effect && TakeTurn(user.Id, effect) is { } delay)
                    ShowBuffText(at, effect, user.IsMyUser, delay);
        }
    }

    /// <returns>In how many seconds it is told; null when it has just been.</returns>
    float? TakeTurn(string userId, SkillEffectType effect)
    {
        var now = Clock.Now;
        _told.RemoveAll(each => each.Time < now - TOLD_SECONDS);
        if (_told.Exists(each => each.UserId == userId && each.Effect == effect))
            return null;
        var last = _told.FindLastIndex(each => each.UserId == userId);
        var time = last < 0 ? now : Math.Max(now, _told[last].Time + BuffTextInterval);
        _told.Add((userId, effect, time));
        return (float)(time - now);
    }
}
