namespace Velto.InGame;

// Who uses a skill is marked by it until his command is complete, which other skills and the computer ask for.
public abstract partial class BaseCommandHandler
{
    /// <returns>To be disposed of with its presentation, which may fail, or end with the battle, before the blow has landed.</returns>
    protected IDisposable BeginBlow(ISkillResult[] results)
    {
        var blows = VMHelper.BlowsUnderWay; // at the end of the battle nobody is there to ask for them
        blows.Add(results);
        return Disposable.Create(() => blows.Remove(results));
    }

    // When it lands: deaths and the end of the wave wait for it.
    protected void EndBlow(ISkillResult[] results)
    {
        if (VMHelper.BlowsUnderWay.Remove(results))
            VMHelper.SyncBattleComboVM();
    }

    bool IsBlowUnderWay(string targetId)
    {
        foreach (var blow in VMHelper.BlowsUnderWay)
        foreach (var result in blow)
            if (result.TargetId == targetId)
                return true;
        return false;
    }

    public virtual async Routine OnChainSkill(ChainSkillCommand command)
    {
        var info = CreateChainSkillInfo(command);
        await ExecuteCommand(command);
        await ExecuteChainSkill(info);
        await CompleteCommand(command);
    }

    public virtual async Routine OnChargeSkill(ChargeSkillCommand command)
    {
        var info = CreateChargeSkillInfo(command);
        await ExecuteCommand(command);
        await ExecuteChargeSkill(info);
        await CompleteCommand(command);
    }

    public async Routine ExecuteChainSkill(ChainSkillInfo? info)
    {
        if (info?.CommandResult is not { } result || BattleWork.GetBattleCharacter(info.ExecuteBattheCharaId) is not { } character)
            return;
        character.ChangeBattleActionState(BattleActionState.CHAIN_SKILL);
        using var blow = BeginBlow(result.SkillResults);
        await ExecuteLastAttack(character.Id, result.SkillResults);
        var shown = VMHelper.SkillResultVM;
        await Strike(info, character, shown.ChainSkillInfos, About(info, shown.ChainSkillHit), About(info, shown.ChainSkillComplete), Land);
        if (character.IsPlayer())
            await LogChainSkill(character, result);

        void Land(ChainSkillInfo landed)
        {
            EndBlow(result.SkillResults);
            VMSyncOnChainSkillHit(landed);
        }
    }

    public async Routine ExecuteChargeSkill(ChargeSkillInfo? info)
    {
        if (info?.CommandResult is not { } result || BattleWork.GetBattleCharacter(info.ExecuteBattheCharaId) is not { } character)
            return;
        if (character.BattleUser.IsMyUser && (character.IsConfusion || character.IsCharm))
        {
            VMHelper.ChargeSkillSetVM.ConfusionSkillData = info.SkillData;
            VMHelper.ChargeSkillSetVM.ConfusionSkillData = null;
        }
        character.ChangeBattleActionState(BattleActionState.CHARGE_SKILL);
        using var blow = BeginBlow(result.SkillResults);
        await ExecuteLastAttack(character.Id, result.SkillResults);
        var shown = VMHelper.SkillResultVM;
        await Strike(
            info,
            character,
            shown.ChargeSkillInfos,
            About(info, shown.ChargeSkillHit),
            About(info, shown.ChargeSkillComplete),
            Land
        );
        if (character.IsPlayer())
            await LogChargeSkill(character, result);

        void Land(ChargeSkillInfo landed)
        {
            EndBlow(result.SkillResults);
            VMSyncOnChargeSkillHit(landed);
        }
    }

    /// <summary>False when the skill felled nobody who still stands.</summary>
    protected async Routine<bool> ExecuteLastAttack(string? battleCharaId, ISkillResult[] results)
    {
        if (CreateLastAttackSkillInfo(battleCharaId, results) is not { } blow)
            return false;
        await Present(blow, VMHelper.SkillResultVM.LastAttackSkillInfos, VMHelper.SkillResultVM.LastAttackComplete);
        return true;
    }

    /// <summary>Shows a skill and mirrors its results once, at its hit. An enemy is done by then: his next command says when he is ready.</summary>
    protected static async Routine Strike<TInfo, THit, TComplete>(
        TInfo info,
        BattleCharacter? character,
        ObservableList<TInfo> shown,
        Observable<THit> hit,
        Observable<TComplete> complete,
        Action<TInfo> mirror
    )
        where TInfo : class
    {
        var hasHit = false;
        var isComplete = false;
        var endsAtHit = character?.IsEnemy() == true;
        using (hit.Subscribe(_ => Hit()))
        using (complete.Subscribe(_ => isComplete = true))
        {
            shown.Add(info);
            await Wait.Until(() => isComplete || endsAtHit && hasHit);
        }
        Hit();
        shown.Remove(info);

        void Hit()
        {
            if (hasHit)
                return;
            hasHit = true;
            mirror(info);
        }
    }

    public virtual void VMSyncOnChainSkillHit(ChainSkillInfo info) => Mirror(info.CommandResult!.SkillResults);

    public virtual void VMSyncOnChargeSkillHit(ChargeSkillInfo info) => Mirror(info.CommandResult!.SkillResults);

    protected void Mirror(ISkillResult[] results)
    {
        VMHelper.UpdateBattleCharaVMAfterSkillResult(results);
        VMHelper.UpdateBattleUserVMAfterSkillResult(results);
    }

    // ---- before a skill, and instead of one

    public virtual Routine OnPreAction(PreActionCommand command) => ExecutePreActionCommand(command);

    public async Routine ExecutePreActionCommand(PreActionCommand command)
    {
        var data = command.ExtendCommandData;
        var shown = VMHelper.FindBattleCharaVM(data.ExecuteCharacterId);
        var pose = (BattleActionState)data.ExecuteActionState switch
        {
            BattleActionState.CHAIN_SKILL => shown?.IsChainPreActionProperty,
            BattleActionState.CHARGE_SKILL => shown?.IsChargePreActionProperty,
            BattleActionState.SPECIAL_SKILL => shown?.IsSpPreActionProperty,
            _ => null,
        };
        pose?.Value = true;
        await ExecuteAndCompleteCommand(command);
        pose?.Value = false;
    }

    public virtual async Routine OnDefense(DefenseCommand command)
    {
        var info = CreateDefenseInfo(command);
        await ExecuteAndCompleteCommand(command);
        await ExecuteDefense(info);
    }

    public Routine ExecuteDefense(DefenseInfo? info) =>
        info is null ? Routine.Done : Present(info, VMHelper.DefenseVM.DefenseInfos, VMHelper.DefenseVM.DefenseComplete);

    // ---- enemies

    public virtual async Routine OnEnemySkill(EnemySkillCommand command)
    {
        await ExecuteEnemySkill(command);
        await CompleteCommand(command);
    }

    /// <summary>Executes the command whatever is missing: the loop waits for that.</summary>
    public virtual async Routine ExecuteEnemySkill(EnemySkillCommand command)
    {
        var data = command.ExtendCommandData;
        var enemy = BattleWork.GetBattleCharacter(data.ExecuteCharacterId);
        var isDefense = data.ExecuteSkillIndex == VeltoConfig.INGAME_ENEMY_AI_DEFENSE_SKILL_INDEX;
        var result = isDefense ? null : command.GetEnemySkillResult();
        if (enemy is not null && result is { SkillType: SkillType.SPECIAL })
        {
            await ExecuteEnemySpecialSkill(CreateEnemySpecialSkillInfo(enemy, result), command);
            return;
        }
        await ExecuteCommand(command);
        if (enemy is null)
            return;
        if (isDefense)
            await ExecuteDefense(new() { ExecuteBattheCharaId = enemy.Id, State = DefenseState.EXECUTE });
        else if (result is { SkillType: SkillType.CHAIN })
            await ExecuteChainSkill(CreateEnemyChainSkillInfo(enemy, result));
        else if (result is { SkillType: SkillType.CHARGE })
            await ExecuteChargeSkill(CreateEnemyChargeSkillInfo(enemy, result, data.ExecuteSkillIndex));
    }

    public virtual async Routine OnEnemySkillReserve(EnemySkillReserveCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecuteEnemySkillReserve(command);
    }

    public virtual async Routine OnEnemySkillReserveTargetChara(EnemySkillReserveTargetCharaCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        ExecuteEnemySkillReserve(command);
    }

    public void ExecuteEnemySkillReserve(EnemySkillReserveCommand command) => Announce(command.ExtendCommandData.ExecuteCharacterId);

    public void ExecuteEnemySkillReserve(EnemySkillReserveTargetCharaCommand command) =>
        Announce(command.ExtendCommandData.ExecuteCharacterId);

    void Announce(string enemyId)
    {
        if (BattleWork.GetBattleCharacter(enemyId)?.ReserveEnemySkillInfo is { } reserved && reserved.IsReserved())
            VMHelper.FindBattleCharaVM(enemyId)?.ReserveEnemySkill = reserved;
    }
}
