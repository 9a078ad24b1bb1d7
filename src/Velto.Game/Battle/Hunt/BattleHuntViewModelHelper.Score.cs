namespace Velto;

// The rules have long added the points. They are shown when the deed that earned them is seen.
public partial class BattleHuntViewModelHelper
{
    /// <summary>As a hunt is found: equal scores share the better placing.</summary>
    public void SyncHuntScore()
    {
        foreach (var user in PlayerParty.BattleUsers)
            if (FindBattleUserVM(user.Id) is { } userVM)
                Put(userVM.HuntScoreProperty, user.BattleScore);
            else
                Log.Error("Invalid BattleUserVM is NULL : UserID = " + user.Id);
        PlaceWithTies(ByScore());
    }

    /// <summary>Somebody's skill has struck.</summary>
    public void UpdateHuntScore(string executorId, ISkillResult[] skillResults)
    {
        if (BattleWork.GetBattleUser(executorId) is not { } executor || FindBattleUserVM(executorId) is not { } executorVM)
        {
            Log.Error("Executor(Executor's BattleUserViewModel) is NULL : Executor BattleUser ID = " + executorId);
            return;
        }
        if (executor.IsEnemy())
            return;
        Put(executorVM.HuntScoreProperty, executor.BattleScore);
        var order = ByScore();
        PlaceWithTies(order);
        MarkNeighbours(order);
        Run(UpdateDiffHuntScore(executor, skillResults));
    }

    BattleUserViewModel[] ByScore() => [.. PlayerPartyVM.BattleUsers.OrderByDescending(static user => user.HuntScore)];

    static void PlaceWithTies(BattleUserViewModel[] order)
    {
        var place = 0;
        for (var i = 0; i < order.Length; i++)
        {
            if (i > 0 && order[i].HuntScore != order[i - 1].HuntScore)
                place = i;
            Put(order[i].HuntScoreRankProperty, place);
        }
    }

    /// <summary>Tells the player whether the next one above is in reach or the next one below is at his heels; the first counts more.</summary>
    void MarkNeighbours(BattleUserViewModel[] order)
    {
        if (BattleHuntWork is not { } work || Array.FindIndex(order, static user => user.IsMyUser) is not (>= 0 and var mine))
            return;
        var near = order.Sum(static user => (long)user.HuntScore) * work.GetNearHuntScore() / 100f;
        var me = order[mine];
        var isNearUpper = mine > 0 && order[mine - 1].HuntScore != 0 && order[mine - 1].HuntScore - me.HuntScore < near;
        var hasLower = mine + 1 < order.Length && me.HuntScore != 0;
        Put(me.IsNearUpperHuntScoreProperty, isNearUpper);
        Put(me.IsNearLowerHuntScoreProperty, hasLower && !isNearUpper && me.HuntScore - order[mine + 1].HuntScore < near);
    }

    // ---- what the player's own deeds have brought, one after the other

    Routine ShowDiff(BattleHuntDiffScore diff) =>
        WaitUntilExecuteVMCommand(() => HuntMyScoreVM.HuntDiffScore = diff, HuntMyScoreVM.NextHuntDiffScore);

    public async Routine UpdateDiffHuntScore(BattleUser executor, ISkillResult[] skillResults)
    {
        if (!executor.IsMyUser || BattleHuntWork is not { } work)
            return;
        // Worked out at once: the next blow may find another one in front.
        var gains = GainsOf(work, executor.ActiveBattleCharacter, skillResults);
        foreach (var gain in gains)
            await ShowDiff(gain);
        var total = gains.Sum(static gain => gain.diffScore);
        if (total >= 1 && gains.Count >= 2)
            await ShowDiff(new() { isAllScore = true, diffScore = total });
        await Wait.Frame;
    }

    static List<BattleHuntDiffScore> GainsOf(BattleHuntWork work, BattleCharacter executor, ISkillResult[] skillResults)
    {
        var gains = new List<BattleHuntDiffScore>();
        foreach (var result in skillResults)
        {
            if (result.SkillEffectType == SkillEffectType.NONE)
                continue;
            var target = work.GetSkillResultTargetCharacter(result);
            var points =
                work.GetBattleScoreBySkillResult(executor, result, target)
                + work.GetBattleScoreByHeal(executor, result.ConversionHp, target);
            if (points >= 1)
                gains.Add(new() { effectType = result.SkillEffectType, diffScore = points });
            if (result.IsBreak)
                gains.Add(new() { isBreak = true, diffScore = work.GetBattleScoreByBreak() });
        }
        return gains;
    }

    // ---- deaths

    public override void OnDeadComplete(string battleCharaId)
    {
        base.OnDeadComplete(battleCharaId);
        if (BattleWork.GetBattleCharacter(battleCharaId) is not { BattleUser: var user } character)
            return;
        if (!user.IsEnemy() && FindBattleUserVM(user.Id) is { } userVM)
            Put(userVM.HuntScoreProperty, user.BattleScore);
        PlaceWithTies(ByScore());
        Run(UpdateDiffHuntScoreWithDead(character, user));
    }

    public async Routine UpdateDiffHuntScoreWithDead(BattleCharacter battleChara, BattleUser battleUser)
    {
        if (!battleUser.IsMyUser || BattleHuntWork is not { } work)
            return;
        // Worked out at once: he is up again before the first has been read.
        var isOut = battleUser.IsDead;
        var annihilation = work.GetBattleScoreByAnnihilation(battleChara);
        await ShowDiff(new() { isDead = true, diffScore = work.GetBattleScoreByDeath(battleChara) });
        if (isOut)
            await ShowDiff(new() { isAllCharaDead = true, diffScore = annihilation });
    }

    // ---- the last stretch

    /// <summary>A boss of the last wave is nearly beaten: nobody knows any more who wins.</summary>
    bool IsLastStretch =>
        BattleHuntWork is { } work && work.IsLastWave() && EnemyParty.GetBattleCharacters(true).Any(enemy => IsNearlyBeaten(work, enemy));

    static bool IsNearlyBeaten(BattleHuntWork work, BattleCharacter enemy) =>
        enemy.IsEnemyBoss() && 100f * enemy.Hp / enemy.Param.Hp < work.GetBattleScoreHideBossHpPercent();

    public override void UpdateBattleCharaVMAfterSkillResult(BattleCharacter? battleChara, ISkillResult? result)
    {
        base.UpdateBattleCharaVMAfterSkillResult(battleChara, result);
        if (battleChara?.IsEnemy() != true || !IsLastStretch)
            return;
        foreach (var userVM in PlayerPartyVM.BattleUsers)
            Put(userVM.IsHuntScoreRankVisibleProperty, false);
    }
}
