/*
 * Routes each battle command by its type to a method that leads it through its two steps, execute
 * and complete, and tells Show what to display before, between or after them. Types without an arm
 * of their own go to OnEmpty. Wave commands form a cycle of ready, start, active start and clear,
 * and the battle clock runs from active start until clear. Two flags tie the handlers together:
 * IsExecutingSpecialSkill holds deaths back while a special skill is shown, and IsContinueWait
 * keeps the player from being asked twice whether to go on.
 */
using Velto.InGame;

namespace Velto;

public partial class BattleFlow
{
    // Each mode may lead some of them in its own way. Whatever is missing, a command is always executed and completed: the others wait for it.
    Routine Handle(ICommandHandler handler, ICommand command) =>
        command switch
        {
            PreActionCommand preAction => handler.OnPreAction(preAction),
            SkillCompleteCommand complete => handler.OnSkillComplete(complete),
            JoinUserEventCommand join => handler.OnJoinUserEvent(join),
            JoinWaveEventCommand join => handler.OnJoinWaveEvent(join),
            RequestSnapshotEventCommand request => handler.OnRequestSnapshotEvent(request),
            MigrationHostEventCommand migration => handler.OnMigrationHostEvent(migration),
            MigrationHostCompleteEventCommand migration => handler.OnMigrationHostCompleteEvent(migration),
            ContinueCommand go => handler.OnContinue(go),
            ReadyWaveEventCommand ready => handler.OnReadyWaveEvent(ready),
            StartWaveEventCommand start => handler.OnStartWaveEvent(start),
            ClearWaveEventCommand clear => handler.OnClearWaveEvent(clear),
            ChainSkillCommand chain => handler.OnChainSkill(chain),
            ChargeSkillCommand charge => handler.OnChargeSkill(charge),
            SpecialSkillCommand special => handler.OnSpecialSkill(special),
            InGame.SpRegenerationCommand regeneration => handler.OnSpRegeneration(regeneration),
            SpRegenerationStartCommand regeneration => handler.OnSpRegenerationStart(regeneration),
            CrossWaitCommand wait => handler.OnCrossWait(wait),
            InGame.DefenseCommand defense => handler.OnDefense(defense),
            ChangeCharaCommand change => handler.OnChangeChara(change),
            ChangeTargetCommand change => handler.OnChangeTarget(change),
            ChangeTargetCharaCommand change => handler.OnChangeTargetChara(change),
            EnemySkillCommand enemy => handler.OnEnemySkill(enemy),
            EnemySkillReserveCommand reserve => handler.OnEnemySkillReserve(reserve),
            EnemySkillReserveTargetCharaCommand reserve => handler.OnEnemySkillReserveTargetChara(reserve),
            ExpireBreakCommand expired => handler.OnExpireBreak(expired),
            ExpireBuffCommand expired => handler.OnExpireBuff(expired),
            ExpireComboCommand expired => handler.OnExpireCombo(expired),
            PoisonCommand poison => handler.OnPoison(poison),
            RegenerationCommand regeneration => handler.OnRegeneration(regeneration),
            ActiveStartEventCommand active => handler.OnActiveStartEvent(active),
            EnemyDeadEventCommand dead => handler.OnEnemyDeadEvent(dead),
            MyCharacterDeadEventCommand dead => handler.OnMyCharacterDeadEvent(dead),
            HuntContinueCommand go => OnContinue(go, go.ExtendCommandData.ExecuteUserId, false),
            _ => handler.OnEmpty(command),
        };

    /// <summary>
    /// Show.Done comes after both steps, so the screen is told only when the battle has changed and
    /// what follows has been sent.
    /// </summary>
    public async Routine OnEmpty(ICommand command)
    {
        await ExecuteAndCompleteCommand(command);
        await Show.Done(command);
    }

    // ---- waves

    public async Routine OnReadyWaveEvent(ReadyWaveEventCommand command)
    {
        if (BattleWork.IsOutOfPlace(command.CommandData))
        {
            // The wave has been announced already, perhaps by a host who is gone.
            if (BattleWork.BattleProgressState == BattleProgressState.START_WAVE)
                BattleWork.SendStartWaveEvent(BattleWork.CurrentWaveIndex);
            // Neither step is run for a command out of place; at most the start event is sent
            // again.
            return;
        }
        // The clock stops before the enemies change. CompleteCommand sends what follows, so it
        // waits for Show.EnemiesCame; completed earlier, the next event could go out while they
        // are still arriving.
        StopBattleMainLoop();
        await ExecuteCommand(command);
        await Show.EnemiesCame();
        await CompleteCommand(command);
    }

    public async Routine OnStartWaveEvent(StartWaveEventCommand command)
    {
        if (BattleWork.IsOutOfPlace(command.CommandData))
            return;
        if (IsCompleteStartup)
            await Show.State(BattleState.WAVE_START);
        await ExecuteAndCompleteCommand(command);
        // During Startup only the two steps run here: Startup itself shows the wave states and
        // sends the active start event, and both would otherwise happen twice.
        if (!IsCompleteStartup)
            return;
        await Show.State(BattleState.WAVE_BATTLE);
        BattleWork.SendActiveStartEvent();
        // In a hunt, in the labyrinth and in lessons the player stays who he is.
        if (BattleWork is not (BattleHuntWork or BattleLabyrinthWork) && Lesson == TutorialProgress.NONE)
            ForceAutoMode();
    }

    public async Routine OnActiveStartEvent(ActiveStartEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        // The event of another user is executed too, but must not start the loop on this machine.
        if (
            command.ExtendCommandData.ActiveStartUserId != BattleWork.MyUserId
            || BattleWork.BattleProgressState != BattleProgressState.BATTLE
        )
            return;
        if (BattleWork.IsTutorialMode)
        {
            // The labyrinth picks its lesson by play count, other battles by the wave index, which
            // counts from 0: the second wave asks for lesson 1. The main loop is started only
            // after the lesson, so that reading costs no battle time.
            var labyrinth = BattleWork as BattleLabyrinthWork;
            await Show.Lesson(labyrinth?.LabyrinthPlayCount ?? BattleWork.CurrentWaveIndex);
            labyrinth?.SetIsTutorial(false);
            BattleWork.StartAi();
        }
        StartBattleMainLoop();
        BattleWork.TryExecuteChargeConnect();
        // He fell together with the last enemy, when no command was taken any more, or he came in lying down.
        if (BattleWork.MyBattleUser.IsDead && !IsContinueWait)
            StartWaitContinueBattle();
    }

    public async Routine OnClearWaveEvent(ClearWaveEventCommand command)
    {
        var index = command.ExtendCommandData.ClearWaveIndex;
        if (BattleWork.IsOutOfPlace(command.CommandData))
        {
            // A late clear event is not executed, but while the state is still CLEAR_WAVE the
            // ready event is sent again, so that the cycle can go on.
            if (BattleWork.BattleProgressState == BattleProgressState.CLEAR_WAVE)
                BattleWork.SendReadyWaveEvent(BattleWork.CurrentWaveIndex);
            return;
        }
        BattleWork.CheckEnemyIsAllDead(index);
        StopBattleMainLoop();
        await Show.EnemiesGone();
        await ExecuteAndCompleteCommand(command);
        // Asked with the index of the cleared wave, not the current one. ClearBattle is started
        // but not awaited, so this handler returns while the result is still being asked for;
        // ClearBattle later stops the command loop itself.
        if (BattleWork.IsLastWave(index))
            Run(ClearBattle(false));
        else
            await Show.State(BattleState.WAVE_RESULT);
    }

    void StartBattleMainLoop()
    {
        BattleDateTime.StartTime();
        BattleWork.BattleMainStart();
        Show.Runs(true);
    }

    /// <summary>
    /// A clear event stops the loop and the ready event of the next wave stops it again, with no
    /// start in between, so a second stop must change nothing.
    /// </summary>
    void StopBattleMainLoop()
    {
        BattleDateTime.StopTime();
        Show.Runs(false);
    }

    public async Routine OnJoinUserEvent(JoinUserEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        if (command.ExtendCommandData.JoinUserId != BattleWork.MyUserId)
            await Show.UserCame(command.ExtendCommandData.JoinUserId);
    }

    public Routine OnEnemyDeadEvent(EnemyDeadEventCommand command) => OnDeadEvent(command);

    public Routine OnMyCharacterDeadEvent(MyCharacterDeadEventCommand command) => OnDeadEvent(command);

    /// <summary>
    /// Shared by both kinds of death. Only an enemy's death can move the player's target, and
    /// outside the labyrinth only if he has no target or a dead one.
    /// </summary>
    async Routine OnDeadEvent(ICommand command)
    {
        await ExecuteAndCompleteCommand(command);
        // He looks at the next one by himself. In the labyrinth each character has an opponent of his own.
        if (
            command is EnemyDeadEventCommand dead
            && (BattleWork is BattleLabyrinthWork || BattleWork.MyBattleUser.TargettingBattleUser is not { IsAlive: true })
        )
            BattleWork.AutoChangePlayerTarget(dead.ExtendCommandData.DeadEnemyCharacterId);
        // The battle already counts him as dead; only the showing of it waits until OnSpecialSkill
        // lowers the flag.
        if (IsExecutingSpecialSkill)
            await Wait.Until(() => !IsExecutingSpecialSkill);
        await Show.Done(command);
        // Asked after Show.Done, so the question follows the fall. If he dies in wave 3 of 3 and
        // all enemies are dead too, the battle is won and he isn't asked; in wave 2 of 3 he is.
        if (BattleWork.MyBattleUser.IsDead && !IsContinueWait && !(BattleWork.IsLastWave() && BattleWork.CurrentEnemyParty.IsDead()))
            StartWaitContinueBattle();
    }

    public async Routine OnSkillComplete(SkillCompleteCommand command)
    {
        await OnEmpty(command);
        // The command carries the type of the finished skill as a number, hence the cast. After a
        // chain skill nothing more is tried.
        if (
            command.ExtendCommandData.ExecuteCommandType == (int)CommandType.CHARGE_SKILL
            && BattleWork.BattleProgressState == BattleProgressState.BATTLE
        )
            BattleWork.TryExecuteChargeConnect();
    }

    // ---- skills: who uses one is marked by it until his command is complete, which other skills ask for

    public Routine OnChainSkill(ChainSkillCommand command) =>
        OnSkill(command, BattleActionState.CHAIN_SKILL, command.ExtendCommandData.ExecuteCharacterId, command.GetChainSkillResult());

    /// <summary>
    /// The result is an argument, so it is worked out before OnSkill executes the command.
    /// </summary>
    public Routine OnChargeSkill(ChargeSkillCommand command) =>
        OnSkill(command, BattleActionState.CHARGE_SKILL, command.ExtendCommandData.ExecuteCharacterId, command.GetChargeSkillResult());

    /// <summary>
    /// Without a result or a character nothing is shown, but both steps still run. The answer of
    /// ExecuteCommand isn't looked at: the strike is shown even when the command reported an error.
    /// </summary>
    async Routine OnSkill(ICommand command, BattleActionState state, string characterId, IBattleSkillResult? result)
    {
        await ExecuteCommand(command);
        if (result is not null && BattleWork.GetBattleCharacter(characterId) is { } character)
        {
            character.ChangeBattleActionState(state);
            await Show.Strike(command, character, result);
            // An enemy goes on by itself: his next command says when he is ready.
            if (character.IsPlayer())
                await Show.Finish(command, character, result);
        }
        await CompleteCommand(command);
    }

    public async Routine OnEnemySkill(EnemySkillCommand command)
    {
        var data = command.ExtendCommandData;
        var character = BattleWork.GetBattleCharacter(data.ExecuteCharacterId);
        var result = character is null ? null : command.GetEnemySkillResult();
        // Undefended chain and charge skills go the same way as a player's. A missing result, a
        // defended skill and all other types but SPECIAL only get Show.Done between the two steps.
        if (result is { IsDefneseExecute: false, SkillType: SkillType.CHAIN or SkillType.CHARGE })
        {
            await OnSkill(
                command,
                result.SkillType == SkillType.CHAIN ? BattleActionState.CHAIN_SKILL : BattleActionState.CHARGE_SKILL,
                data.ExecuteCharacterId,
                result
            );
            // OnSkill has completed the command already; going on would call Complete a second
            // time.
            return;
        }
        var isSpecial = result is { IsDefneseExecute: false, SkillType: SkillType.SPECIAL };
        if (isSpecial)
        {
            // It takes effect when it strikes; until then nothing else happens.
            character!.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
            await Show.Strike(command, character, result!);
        }
        // For a special skill the strike has been shown by now, while OnSkill executes first and
        // shows the strike afterwards.
        await ExecuteCommand(command);
        // isSpecial implies a result, and a result is only asked for when the character was found,
        // so neither can be null here.
        if (isSpecial)
            await Show.Finish(command, character!, result!);
        else
            await Show.Done(command);
        await CompleteCommand(command);
    }

    public async Routine OnSpecialSkill(SpecialSkillCommand command)
    {
        IsExecutingSpecialSkill = true;
        // Deaths wait for this flag to fall, so it is lowered in the finally block: were it left
        // up after an exception, OnDeadEvent would wait for ever.
        try
        {
            BattleWork.PlayerParty.SetSpecialSkillExecuting();
            // The waiting characters and their infos are read before the command is executed,
            // because both come from the list of those who still wait.
            var characters = BattleWork.PlayerParty.CrossWaitCharacters;
            var infos = CreateSpecialSkillInfos(command);
            // A failed command shows no skill, but it is completed all the same.
            if (await ExecuteCommand(command))
            {
                foreach (var character in characters)
                    character.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
                await Show.Cross(command, infos);
            }
            else
                Show.CrossFailed();
            await CompleteCommand(command);
        }
        finally
        {
            IsExecutingSpecialSkill = false;
        }
    }

    public async Routine OnCrossWait(CrossWaitCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        await Show.Done(command);
        // Checked after the execute step, so that the one who has just begun to wait is counted. A
        // cancel never sets the skill off.
        if (!command.ExtendCommandData.IsCancel && IsAutoExecuteSpSkill())
            BattleWork.SpecialSkill(SpecialSkillState.EXECUTE);
    }

    /// <summary>When all are there, nobody waits any longer.</summary>
    bool IsAutoExecuteSpSkill()
    {
        var party = BattleWork.PlayerParty;
        // Each machine handles the wait command, but with several users only that of the one who
        // began to wait may send the skill; otherwise it would be sent once per machine.
        // IsSpecialSkillSending stops a second sending.
        return party.CrossWaitCount == VeltoConfig.INGAME_FINAL_CROSS_COUNT
            && (party.CrossWaitParentBattleUserId == BattleWork.MyUserId || BattleWork.IsSoloMode)
            && !party.IsSpecialSkillSending;
    }

    // ---- going on after a defeat

    public Routine OnContinue(ContinueCommand command) => OnContinue(command, command.ExtendCommandData.ExecuteUserId, true);

    /// <summary>
    /// A ContinueCommand passes true for isWaiting and a hunt's passes false, so in a hunt
    /// IsContinue stays false throughout. An unknown user is not shown, but the command still takes
    /// both steps.
    /// </summary>
    async Routine OnContinue(ICommand command, string userId, bool isWaiting)
    {
        var user = BattleWork.GetBattleUser(userId);
        if (user is not null)
        {
            user.IsContinue = isWaiting;
            await Show.Continue(user, false);
        }
        await ExecuteAndCompleteCommand(command);
        if (user is null)
            return;
        user.IsContinue = false;
        await Show.Continue(user, true);
    }
}
