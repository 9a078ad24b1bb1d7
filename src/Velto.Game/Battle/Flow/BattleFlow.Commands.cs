#nullable disable
namespace Velto;

public partial class BattleFlow
{
    /// <summary>While players' special skills are shown, the dead stand a little longer.</summary>
    public bool IsExecutingSpecialSkill { get; private set; }

    // Whatever is missing, a command is always executed and completed: the others wait for it.
    Routine Handle(ICommand command) => command switch
    {
        ReadyWaveEventCommand ready => OnReadyWaveEvent(ready),
        StartWaveEventCommand start => OnStartWaveEvent(start),
        ClearWaveEventCommand clear => OnClearWaveEvent(clear),
        ActiveStartEventCommand active => OnActiveStartEvent(active),
        JoinUserEventCommand join => OnJoinUserEvent(join),
        EnemyDeadEventCommand or MyCharacterDeadEventCommand => OnDeadEvent(command),
        SkillCompleteCommand => OnSkillComplete(command),
        ChainSkillCommand chain => OnSkill(chain, BattleActionState.CHAIN_SKILL, chain.ExtendCommandData.ExecuteCharacterId, chain.GetChainSkillResult()),
        ChargeSkillCommand charge => OnSkill(charge, BattleActionState.CHARGE_SKILL, charge.ExtendCommandData.ExecuteCharacterId, charge.GetChargeSkillResult()),
        SpecialSkillCommand special => OnSpecialSkill(special),
        EnemySkillCommand enemy => OnEnemySkill(enemy),
        CrossWaitCommand wait => OnCrossWait(wait),
        ContinueCommand go => OnContinue(go, go.ExtendCommandData.ExecuteUserId, true),
        HuntContinueCommand go => OnContinue(go, go.ExtendCommandData.ExecuteUserId, false),
        _ => OnOther(command),
    };

    async Routine OnOther(ICommand command)
    {
        await ExecuteAndCompleteCommand(command);
        await Show.Done(command);
    }

    // ---- waves

    async Routine OnReadyWaveEvent(ReadyWaveEventCommand command)
    {
        var state = BattleWork.BattleProgressState;
        if (state is BattleProgressState.BATTLE or BattleProgressState.START_WAVE or BattleProgressState.WAVE_ENEMY_DEAD or BattleProgressState.BATTLE_RESULT)
        {
            // Too late: the wave has been announced already, perhaps by a host who is gone.
            if (state != BattleProgressState.BATTLE) BattleWork.SendStartWaveEvent(command.ExtendCommandData.ReadyWaveIndex);
            return;
        }
        StopBattleMainLoop();
        await ExecuteCommand(command);
        await Show.EnemiesCame();
        await CompleteCommand(command);
    }

    async Routine OnStartWaveEvent(StartWaveEventCommand command)
    {
        if (BattleWork.BattleProgressState == BattleProgressState.BATTLE) return;
        if (IsCompleteStartup) await Show.State(BattleState.WAVE_START);
        await ExecuteAndCompleteCommand(command);
        if (!IsCompleteStartup) return;
        await Show.State(BattleState.WAVE_BATTLE);
        BattleWork.SendActiveStartEvent();
        // In a hunt and in the labyrinth the player stays who he is.
        if (BattleWork is not (BattleHuntWork or BattleLabyrinthWork)) ForceAutoMode();
    }

    async Routine OnActiveStartEvent(ActiveStartEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        if (command.ExtendCommandData.ActiveStartUserId != BattleWork.MyUserId) return;
        if (BattleWork is BattleLabyrinthWork { IsTutorialMode: true } labyrinth)
        {
            await Show.Lesson(labyrinth.LabyrinthPlayCount);
            labyrinth.SetIsTutorial(false);
            labyrinth.StartAi();
        }
        StartBattleMainLoop();
        BattleWork.TryExecuteChargeConnect();
    }

    async Routine OnClearWaveEvent(ClearWaveEventCommand command)
    {
        var index = command.ExtendCommandData.ClearWaveIndex;
        if (index < BattleWork.CurrentWaveIndex)
        {
            if (BattleWork.BattleProgressState != BattleProgressState.BATTLE_RESULT) BattleWork.SendReadyWaveEvent(BattleWork.CurrentWaveIndex);
            return;
        }
        BattleWork.CheckEnemyIsAllDead(index);
        StopBattleMainLoop();
        await Show.EnemiesGone();
        await ExecuteAndCompleteCommand(command);
        if (BattleWork.IsLastWave(index)) Run(ClearBattle(false));
        else await Show.State(BattleState.WAVE_RESULT);
    }

    void StartBattleMainLoop()
    {
        BattleDateTime.StartTime();
        BattleWork.BattleMainStart();
        Show.Runs(true);
    }

    void StopBattleMainLoop()
    {
        BattleDateTime.StopTime();
        Show.Runs(false);
    }

    async Routine OnJoinUserEvent(JoinUserEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        if (command.ExtendCommandData.JoinUserId != BattleWork.MyUserId) await Show.UserCame(command.ExtendCommandData.JoinUserId);
    }

    async Routine OnDeadEvent(ICommand command)
    {
        await ExecuteAndCompleteCommand(command);
        // He looks at the next one by himself.
        if (command is EnemyDeadEventCommand dead && BattleWork.MyBattleUser.TargettingBattleUser is not { IsAlive: true }) BattleWork.AutoChangePlayerTarget(dead.ExtendCommandData.DeadEnemyCharacterId);
        if (IsExecutingSpecialSkill) await Wait.Until(() => !IsExecutingSpecialSkill);
        await Show.Done(command);
        if (BattleWork.MyBattleUser.IsDead && !IsContinueWait && !(BattleWork.IsLastWave() && BattleWork.CurrentEnemyParty.IsDead())) StartWaitContinueBattle();
    }

    async Routine OnSkillComplete(ICommand command)
    {
        await OnOther(command);
        if (BattleWork.BattleProgressState == BattleProgressState.BATTLE) BattleWork.TryExecuteChargeConnect();
    }

    // ---- skills: who uses one is marked by it until his command is complete, which other skills ask for

    async Routine OnSkill(ICommand command, BattleActionState state, string characterId, IBattleSkillResult result)
    {
        await ExecuteCommand(command);
        if (result is not null && BattleWork.GetBattleCharacter(characterId) is { } character)
        {
            character.ChangeBattleActionState(state);
            await Show.Strike(command, character, result);
            // An enemy goes on by itself: his next command says when he is ready.
            if (character.IsPlayer()) await Show.Finish(command, character, result);
        }
        await CompleteCommand(command);
    }

    async Routine OnEnemySkill(EnemySkillCommand command)
    {
        var data = command.ExtendCommandData;
        var character = BattleWork.GetBattleCharacter(data.ExecuteCharacterId);
        var result = character is null ? null : command.GetEnemySkillResult();
        if (result is { IsDefneseExecute: false, SkillType: SkillType.CHAIN or SkillType.CHARGE })
        {
            await OnSkill(command, result.SkillType == SkillType.CHAIN ? BattleActionState.CHAIN_SKILL : BattleActionState.CHARGE_SKILL, data.ExecuteCharacterId, result);
            return;
        }
        var isSpecial = result is { IsDefneseExecute: false, SkillType: SkillType.SPECIAL };
        if (isSpecial)
        {
            // It takes effect when it strikes; until then nothing else happens.
            character.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
            await Show.Strike(command, character, result);
        }
        await ExecuteCommand(command);
        if (isSpecial) await Show.Finish(command, character, result);
        else await Show.Done(command);
        await CompleteCommand(command);
    }

    async Routine OnSpecialSkill(SpecialSkillCommand command)
    {
        IsExecutingSpecialSkill = true;
        try
        {
            BattleWork.PlayerParty.SetSpecialSkillExecuting();
            var characters = BattleWork.PlayerParty.CrossWaitCharacters;
            if (await ExecuteCommand(command))
            {
                foreach (var character in characters) character.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
                await Show.Cross(command, characters);
            }
            else Show.CrossFailed();
            await CompleteCommand(command);
        }
        finally { IsExecutingSpecialSkill = false; }
    }

    async Routine OnCrossWait(CrossWaitCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        await Show.Done(command);
        if (!command.ExtendCommandData.IsCancel && IsAutoExecuteSpSkill()) BattleWork.SpecialSkill(SpecialSkillState.EXECUTE);
    }

    /// <summary>When all are there, nobody waits any longer.</summary>
    bool IsAutoExecuteSpSkill()
    {
        var party = BattleWork.PlayerParty;
        return party.CrossWaitCount == VeltoConfig.INGAME_FINAL_CROSS_COUNT && (party.CrossWaitParentBattleUserId == BattleWork.MyUserId || BattleWork.IsSoloMode) && !party.IsSpecialSkillSending;
    }

    // ---- going on after a defeat

    async Routine OnContinue(ICommand command, string userId, bool isWaiting)
    {
        var user = BattleWork.GetBattleUser(userId);
        if (user is not null)
        {
            user.IsContinue = isWaiting;
            await Show.Continue(user, false);
        }
        await ExecuteAndCompleteCommand(command);
        if (user is null) return;
        user.IsContinue = false;
        await Show.Continue(user, true);
    }
}
