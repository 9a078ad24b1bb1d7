namespace Velto;

public abstract partial class BaseBattleAi
{
    /// <summary>Whether there is any sense in waiting for a character's command.</summary>
    protected bool IsGone(BattleCharacter character) => _isStopAi || character.IsDead() || character.IsCanNotAct();

    async Routine ExecuteAiSkill(BattleCharacter battleChara, AiExecuteSkill decision)
    {
        if (decision.IsCrossWait)
            await ExecuteCrossWait(battleChara);
        else if (decision.IsReserve)
            await Until(battleChara, done => Reserve(battleChara, decision, done));
        else if (decision.IsDefense)
            await ExecuteDefense(battleChara, decision);
        else if (decision.IsDefenseCancel)
            await ExecuteDefenseCancel(battleChara, true);
        else if (decision.IsChangeCharacter)
            await ExecuteChangeCharacter(decision);
        else if (decision.IsSpRegenerationStart)
            await Until(battleChara, done => SpRegenerationStartDelegate(battleChara, null, done));
        else if (decision.IsSpRegenerationEnd)
            await ExecuteSpRegenerationEnd(battleChara);
        else
            await ExecuteSkill(battleChara, decision);
        if (decision.IsUpdateChargeSkillCooldownTime)
            battleChara.UseEnemyChargeSkill();
        await Wait.Seconds(VeltoConfig.INGAME_AI_EXEC_AFTER_WAIT_SEC);
    }

    /// <summary>Sends something and waits until it has been carried out, as long as the character can still act.</summary>
    protected async Routine Until(BattleCharacter character, Action<Action> send)
    {
        var isDone = false;
        send(() => isDone = true);
        await Wait.Until(() => isDone || IsGone(character));
    }

    protected virtual void Reserve(BattleCharacter battleChara, AiExecuteSkill decision, Action onExecuted) =>
        EnemySKillReserveDelegate(
            battleChara,
            decision.ExecPatternIndex,
            decision.ExecuteSkillIndexes[0],
            decision.TargetBattleUser,
            decision.ReserveTime,
            decision.ExecuteTime,
            null,
            onExecuted
        );

    async Routine ExecuteDefense(BattleCharacter battleChara, AiExecuteSkill decision)
    {
        await Until(battleChara, done => DefenseDelegate(battleChara, DefenseState.EXECUTE, null, done));
        if (decision.DefenseMilliSec == 0)
            return;
        await Wait.Seconds(decision.DefenseMilliSec / 1000f);
        DefenseDelegate(battleChara, DefenseState.CANCEL, null, null);
    }

    protected async Routine ExecuteDefenseCancel(BattleCharacter battleChara, bool isWait)
    {
        if (isWait)
            await Wait.Seconds(VeltoConfig.INGAME_AI_DEFENSE_CANCEL_WAIT_SEC);
        await Until(battleChara, done => DefenseDelegate(battleChara, DefenseState.CANCEL, null, done));
    }

    protected Routine ExecuteSpRegenerationEnd(BattleCharacter battleChara) =>
        Until(battleChara, done => SpRegenerationEndDelegate(battleChara, null, done));

    async Routine ExecuteChangeCharacter(AiExecuteSkill decision)
    {
        var isDone = false;
        ChangeCharacterDelegate(decision.ChangeActiveCharacter.Id, true, null, () => isDone = true);
        await Wait.Until(() => isDone || _isStopAi);
        await Wait.Seconds(VeltoConfig.INGAME_AI_CHARA_CHANGE_AFTER_WAIT_SEC);
    }

    async Routine ExecuteCrossWait(BattleCharacter battleChara)
    {
        var isDone = false;
        CrossWaitDelegate(
            battleChara,
            true,
            false,
            null,
            () =>
            {
                _crossWaitSendingCharacterIdSet.Remove(battleChara.Id);
                isDone = true;
            }
        );
        await Wait.Until(() => isDone || IsGone(battleChara) || battleChara.IsSpecialSeal);
    }

    // ---- skills, one after the other

    async Routine ExecuteSkill(BattleCharacter battleChara, AiExecuteSkill decision)
    {
        if (!HasTarget(battleChara, decision))
            return;
        if (IsOtherTarget(battleChara, decision))
        {
            var isTurned = false;
            Retarget(battleChara, decision, () => isTurned = true);
            await Wait.Until(() => isTurned || IsGone(battleChara) || IsTakenOver(battleChara));
            if (!isTurned)
                return;
            await Wait.Seconds(VeltoConfig.INGAME_AI_TARGET_CHANGE_INTERVAL);
        }
        foreach (var skill in decision.ExecuteSkills ?? [])
        {
            var isBlocked = battleChara.IsEnemy() && skill.SkillType == SkillType.CHAIN;
            if (isBlocked && !battleChara.ReserveEnemySkillInfo.CanChainSkill())
                return;
            await PreActionExecute(battleChara, decision);
            if (IsGone(battleChara))
                return;
            var isDone = false;
            if (battleChara.IsEnemy())
                EnemySKill(battleChara, skill, decision.ExecPatternIndex, () => isDone = true);
            else
            {
                if (skill.SkillType == SkillType.CHAIN && (battleChara.Kp < skill.Kp || !IsTargetAlive(decision)))
                    return;
                PlayerSkill(battleChara, skill, () => isDone = true);
            }
            await Wait.Until(() =>
                isDone
                || IsGone(battleChara)
                || isBlocked && !battleChara.ReserveEnemySkillInfo.CanChainSkill()
                || IsInterrupted(battleChara)
            );
            if (!isDone)
                return;
            await Wait.Seconds(PauseAfterSkill(battleChara));
        }
    }

    /// <summary>The player has switched auto play off: his character is his again.</summary>
    protected static bool IsTakenOver(BattleCharacter character) => character.BattleUser is { IsMyUser: true, IsAuto: false };

    // In most battles users are aimed at, in the labyrinth characters.
    protected abstract bool HasTarget(BattleCharacter battleChara, AiExecuteSkill decision);

    protected virtual bool IsOtherTarget(BattleCharacter battleChara, AiExecuteSkill decision) =>
        decision.TargetBattleUser is { } target && target.Id != battleChara.BattleUser.TargettingBattleUser?.Id;

    protected virtual void Retarget(BattleCharacter battleChara, AiExecuteSkill decision, Action onExecuted) =>
        EnemyRetargettingDelegate(battleChara, decision.TargetBattleUser!, onExecuted);

    protected virtual bool IsTargetAlive(AiExecuteSkill decision) => decision.TargetBattleUser?.ActiveBattleCharacter.IsDead() == false;

    protected virtual bool IsInterrupted(BattleCharacter battleChara) => IsTakenOver(battleChara);

    protected virtual float PauseAfterSkill(BattleCharacter battleChara) => VeltoConfig.INGAME_AI_EXEC_INTERVAL;

    /// <summary>An enemy winds up, so that players can see it coming.</summary>
    async Routine PreActionExecute(BattleCharacter battleChara, AiExecuteSkill decision)
    {
        if (!battleChara.IsEnemy())
            return;
        await Until(battleChara, done => PreActionDelegate(battleChara.Id, decision.BattleActionState, null, done));
        if (IsGone(battleChara))
            return;
        var wait = decision.BattleActionState switch
        {
            BattleActionState.CHAIN_SKILL => VeltoConfig.INGAME_AI_CHAIN_PRE_ACTION_INTERVAL,
            BattleActionState.CHARGE_SKILL => VeltoConfig.INGAME_AI_CHARGE_PRE_ACTION_INTERVAL,
            BattleActionState.SPECIAL_SKILL => VeltoConfig.INGAME_AI_SP_PRE_ACTION_INTERVAL,
            _ => 0,
        };
        if (wait > 0)
            await Wait.Seconds(wait);
    }

    void PlayerSkill(BattleCharacter battleChara, ISkillData skill, Action onComplete)
    {
        if (skill.SkillType == SkillType.CHAIN)
            ChainSkillDelegate(battleChara, false, battleChara.CurrentSkillGear, true, null, onComplete);
        else if (skill.SkillType == SkillType.CHARGE)
            ChargeSkillDelegate(
                battleChara,
                Math.Max(0, Array.FindIndex(battleChara.ChargeSkill, slot => slot.SkillData == skill)),
                true,
                null,
                onComplete
            );
        else
            onComplete(); // nothing to wait for
    }

    void EnemySKill(BattleCharacter battleChara, ISkillData skillData, int aiPatternIndex, Action onComplete)
    {
        var index = BattleUtility.EnemyJammingSkillIdToIndex(skillData.SkillId);
        // This very one: skills are equal by their id, and it may have the same at two levels.
        if (index == 0)
            index = Math.Max(0, Array.FindIndex(battleChara.EnemySkillSets, skill => skill == skillData));
        EnemySkillDelegate(battleChara, index, aiPatternIndex, null, onComplete);
    }
}
