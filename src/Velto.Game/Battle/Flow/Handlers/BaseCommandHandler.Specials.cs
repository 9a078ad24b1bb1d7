/*
 * Keeps the list of players who are shown waiting for a shared special skill, then presents that
 * skill, for players or for an enemy. A cross-wait command is carried out first; its record then
 * joins the shown list, leaves it or is reported as failed, depending on the cancel flag and the
 * character's action state. A join that fills the party's count can send the special skill from
 * here. OnSpecialSkill executes that command, clears the waiting list, plays the strikes side by
 * side and completes the command last. IsExecutingSpecialSkill stays true throughout, and the
 * handlers for cleared waves and deaths wait for it.
 */
namespace Velto.InGame;

// Players wait for each other, one command each, and then strike together by one more.
public abstract partial class BaseCommandHandler
{
    ObservableList<CrossWaitInfo> ShownCrossWaits => VMHelper.PlayerPartyVM.CrossWaitInfos;

    public virtual async Routine OnCrossWait(CrossWaitCommand command)
    {
        // The record is made before the command runs, so ExecuteCrossWait goes by the action state
        // and the party's counts as well, which it reads afterwards.
        var info = CreateCrossWaitInfo(command);
        await ExecuteAndCompleteCommand(command);
        ExecuteCrossWait(command, info);
    }

    public void ExecuteCrossWait(CrossWaitCommand command, CrossWaitInfo info)
    {
        var id = command.ExtendCommandData.ExecuteCharacterId;
        if (BattleWork.PlayerParty.GetBattleCharacter(id) is not { } character)
        {
            Log.Error("ExecuteCrossWait : executeBattleChara is NULL : BattleCharaId = " + id);
            return;
        }
        // The cancel flag is tested first, so a cancelling record never joins, whatever state the
        // character is in.
        if (info.IsCancel)
            LeaveCrossWait(info);
        else if (character.ActionState is BattleActionState.CROSS_WAIT_CHILD or BattleActionState.CROSS_WAIT_PARENT)
            JoinCrossWait(info);
        else if (character.ActionState != BattleActionState.SPECIAL_SKILL)
        {
            // Reached when the command left the character in neither waiting state. The id is
            // taken out again at once, so the list works as a signal to those who observe it and
            // holds no lasting state.
            VMHelper.CrossVM.FailedCrossWaitCharacters.Add(id);
            VMHelper.CrossVM.FailedCrossWaitCharacters.RemoveAll();
        }
    }

    CrossWaitInfo? ShownCrossWait(string characterId) =>
        ShownCrossWaits.FirstOrDefault(waiting => waiting.ExecuteBattleCharaId == characterId);

    void JoinCrossWait(CrossWaitInfo info)
    {
        // Of two who begin to wait at once, the rules make the second join the first.
        info.IsChild = BattleWork.PlayerParty.CrossWaitParentBattleCharacter?.Id != info.ExecuteBattleCharaId;
        // A repeated command keeps the record already shown, so one character doesn't appear
        // twice.
        if (ShownCrossWait(info.ExecuteBattleCharaId) is null)
            ShownCrossWaits.Add(info);
        if (IsAutoExecuteSpSkill())
            BattleWork.SpecialSkill(SpecialSkillState.EXECUTE);
    }

    // The rules know whether all have left with him; his own word may be out of date.
    void LeaveCrossWait(CrossWaitInfo info)
    {
        if (BattleWork.PlayerParty.CrossWaitCount == 0)
            CancelCrossWaits();
        else if (ShownCrossWait(info.ExecuteBattleCharaId) is { } waiting)
            CancelCrossWait(waiting);
        else
            Log.Warn("Cross待機していないユーザを削除しようとしています : " + info.ExecuteBattleCharaId);
    }

    protected void CancelCrossWaits()
    {
        // Each pass removes the last record, so the loop ends with an empty list, and each record
        // is marked as cancelled on its way out.
        while (ShownCrossWaits is [.., var last])
            CancelCrossWait(last);
    }

    void CancelCrossWait(CrossWaitInfo waiting)
    {
        // Set before the removal, so an observer of the list can tell a cancelled wait from one
        // that ends in the strike, where RemoveAll leaves the flag alone.
        waiting.IsCancel = true;
        ShownCrossWaits.Remove(waiting);
    }

    /// <summary>When all are there, nobody waits any longer.</summary>
    public virtual bool IsAutoExecuteSpSkill()
    {
        var party = BattleWork.PlayerParty;
        // In a shared battle only the client of the parent's user passes, so the members don't all
        // send the same strike; solo mode needs no such choice. The sending flag keeps a further
        // join from sending it again.
        return party.CrossWaitCount == VeltoConfig.INGAME_FINAL_CROSS_COUNT
            && (party.CrossWaitParentBattleUserId == BattleWork.MyUserId || BattleWork.IsSoloMode)
            && !party.IsSpecialSkillSending;
    }

    // ---- the strike

    public virtual async Routine OnSpecialSkill(SpecialSkillCommand command)
    {
        IsExecutingSpecialSkill = true;
        try
        {
            BattleWork.PlayerParty.SetSpecialSkillExecuting();
            var infos = CreateSpecialSkillInfos(command);
            if (await ExecuteCommand(command))
            {
                BeginSpecialSkill();
                await ExecuteSpecialSkill(infos);
            }
            else
                OnFailSpecialSkillCommand();
            // Completed after a failure too, so what follows from the command is sent either way;
            // after a success it waits for the presentation.
            await CompleteCommand(command);
        }
        finally
        {
            // Reset even when something throws, since OnDeadEvent and HaveAllEnemiesFallen would
            // otherwise wait for ever.
            IsExecutingSpecialSkill = false;
        }
    }

    /// <summary>All who have waited strike now.</summary>
    protected virtual void BeginSpecialSkill() { }

    public void OnFailSpecialSkillCommand() => ShownCrossWaits.RemoveAll();

    public async Routine ExecuteSpecialSkill(SpecialSkillInfo[]? infos)
    {
        ShownCrossWaits.RemoveAll();
        if (infos is not { Length: > 0 })
            return;
        // ConvertAll starts all strikes before the first is awaited, so they overlap: strikes of 2
        // and 3 seconds take about 3 together, not 5.
        foreach (var strike in Array.ConvertAll(infos, info => Run(ExecuteSpecialSkill(info))))
            await strike;
        VMSyncOnSpecialSkillExecute(infos);
        // The first record whose last attack returns true ends the search; records without a
        // result are passed over.
        foreach (var info in infos)
            if (info.CommandResult is { } result && await ExecuteLastAttack(info.ExecuteBattheCharaId, result.SkillResults))
                return;
    }

    public async Routine ExecuteSpecialSkill(SpecialSkillInfo? info)
    {
        if (info?.CommandResult is not { } result || BattleWork.GetBattleCharacter(info.ExecuteBattheCharaId) is not { } character)
            return;
        character.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
        using var blow = BeginBlow(result.SkillResults);
        var shown = VMHelper.SkillResultVM;
        await Strike(
            info,
            character,
            shown.SpecialSkillInfos,
            About(info, shown.SpecialSkillHit),
            About(info, shown.SpecialSkillComplete),
            _ => EndBlow(result.SkillResults)
        );
        await LogSpecialSkill(character, result.SkillResults);
    }

    /// <summary>
    /// Gathers all results into a single Mirror call; a record without a result adds nothing, so
    /// records with 3 results and none give 3.
    /// </summary>
    public virtual void VMSyncOnSpecialSkillExecute(SpecialSkillInfo[] infos) =>
        Mirror([.. infos.SelectMany(static info => info.CommandResult?.SkillResults ?? [])]);

    /// <summary>It takes effect when it strikes; until then no other command is taken.</summary>
    public virtual async Routine ExecuteEnemySpecialSkill(SpecialSkillInfo? info, EnemySkillCommand command)
    {
        // With nothing to show, the command is still executed, so the rules don't depend on the
        // view.
        if (info?.CommandResult is not { } result || BattleWork.GetBattleCharacter(info.ExecuteBattheCharaId) is not { } enemy)
        {
            await ExecuteCommand(command);
            return;
        }
        enemy.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
        var shown = VMHelper.SkillResultVM;
        var hasHit = false;
        var isComplete = false;
        // Both subscriptions stand before the record is added below, because a view may answer
        // during Add, and a missed answer would leave the waits hanging.
        using (About(info, shown.SpecialSkillHit).Subscribe(_ => hasHit = true))
        using (About(info, shown.SpecialSkillComplete).Subscribe(_ => isComplete = true))
        {
            // What it does to whom is settled now.
            VMHelper.OperationVM.IsTooLateToGuard = BattleWork.GetMyActiveBattleCharacter().ActionState != BattleActionState.DEFENSE;
            shown.SpecialSkillInfos.Add(info);
            // One who is missing or can't act ends without a hit.
            await Wait.Until(() => hasHit || isComplete);
            VMHelper.OperationVM.IsTooLateToGuard = false;
            // Executed only now, so the damage falls together with the hit. This method doesn't
            // complete the command.
            await ExecuteCommand(command);
            Mirror(result.SkillResults);
            await Wait.Until(() => isComplete);
        }
        shown.SpecialSkillInfos.Remove(info);
    }
}
