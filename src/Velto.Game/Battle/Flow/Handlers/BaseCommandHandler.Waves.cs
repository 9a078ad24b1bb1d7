/*
 * Leads the battle from wave to wave and shows who joins or falls. Ready stops the main loop and
 * brings the views up to date, start plays the opening and sends this member's active start, and
 * that event starts the loop again. Clear stops it, waits until the enemies have been seen to
 * fall, and then has the next ones built or ends the battle. EnemyPartyVM.IsCreate links the
 * waves: clear lowers it, and the next ready waits for it.
 */
namespace Velto.InGame;

// These hold the command loop to their end. Until the start-up is complete they show nothing: it shows the wave that it finds.
public abstract partial class BaseCommandHandler
{
    public virtual async Routine OnReadyWaveEvent(ReadyWaveEventCommand command)
    {
        if (BattleWork.IsOutOfPlace(command.CommandData))
        {
            // The wave has been announced already, perhaps by a host who is gone.
            if (BattleWork.BattleProgressState == BattleProgressState.START_WAVE)
                BattleWork.SendStartWaveEvent(BattleWork.CurrentWaveIndex);
            // A command out of place is neither executed nor completed here.
            return;
        }
        Controller.StopBattleMainLoop();
        MemoryUtils.GCCollect("[BattleMainCommandHandler:OnReadyWaveEvent]", inBackground: true);
        await ExecuteCommand(command);
        // OnClearWaveEvent starts building the enemies without awaiting it, so the wave is held
        // here until they exist.
        await Wait.Until(() => VMHelper.EnemyPartyVM.IsCreate);
        // IsCreate doesn't tell which wave was built, so a party that isn't the current wave's is
        // set up again, this time awaited.
        if (!VMHelper.IsCurrentWaveShown)
            await VMHelper.SetupEnemyPartyVM(null);
        if (BattleWork.PlayerParty.GetBattleUser(command.CommandData.SenderUserId) is { IsActive: false } sender)
        {
            VMHelper.SyncBattleUserVMNonActiveCheck(sender.Id);
            VMHelper.SyncBattleCharaVMByUserId(sender.Id);
        }
        VMHelper.SyncBattleUserVM();
        VMHelper.SyncBattleCharaVM();
        VMHelper.SyncWaveVM();
        await CompleteCommand(command);
    }

    public virtual async Routine OnStartWaveEvent(StartWaveEventCommand command)
    {
        if (BattleWork.IsOutOfPlace(command.CommandData))
            return;
        // The opening is awaited before the command executes, so the rules start the wave only
        // when it has been shown.
        if (Controller.IsCompleteStartup)
            await Controller.ChangeBattleState(BattleState.WAVE_START);
        await ExecuteAndCompleteCommand(command);
        // Read again because start-up may have finished during the awaits; the wave then goes on
        // to WAVE_BATTLE without its opening.
        if (!Controller.IsCompleteStartup)
            return;
        await Controller.ChangeBattleState(BattleState.WAVE_BATTLE);
        BattleWork.SendActiveStartEvent();
    }

    public virtual async Routine OnActiveStartEvent(ActiveStartEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        var isMine = command.ExtendCommandData.ActiveStartUserId == BattleWork.MyUserId;
        // Another member's event is carried out but doesn't start the loop here, nor does one's
        // own if the progress state is no longer BATTLE.
        if (!isMine || BattleWork.BattleProgressState != BattleProgressState.BATTLE)
            return;
        await BeginFight();
        // He fell together with the last enemy, when no command was taken any more, or he came in lying down.
        if (BattleWork.MyBattleUser.IsDead)
            Controller.StartWaitContinueBattle();
    }

    /// <summary>This member is ready, and his wave runs.</summary>
    protected virtual Routine BeginFight()
    {
        Controller.StartBattleMainLoop();
        return Routine.Done;
    }

    public virtual async Routine OnClearWaveEvent(ClearWaveEventCommand command)
    {
        if (BattleWork.IsOutOfPlace(command.CommandData))
        {
            if (BattleWork.BattleProgressState == BattleProgressState.CLEAR_WAVE)
                BattleWork.SendReadyWaveEvent(BattleWork.CurrentWaveIndex);
            return;
        }
        var index = command.ExtendCommandData.ClearWaveIndex;
        BattleWork.CheckEnemyIsAllDead(index);
        Controller.StopBattleMainLoop();
        await Wait.Until(() => !Controller.IsEntering);
        // Read once, after the entering has ended, and kept, so that the wait, the cheer and the
        // ending below agree even if start-up completes in between.
        var isShown = Controller.IsCompleteStartup;
        if (isShown)
            await Wait.Until(HaveAllEnemiesFallen);
        // Lowered before the next set-up begins; otherwise OnReadyWaveEvent could take the beaten
        // enemies for the new ones.
        VMHelper.EnemyPartyVM.IsCreate = false;
        VMHelper.SyncBattleRewardVM();
        await ExecuteAndCompleteCommand(command);
        CancelCrossWaits();
        await EndFight();

        if (!BattleWork.IsLastWave(index))
            await BringNextEnemies(isShown);
        else if (isShown)
            Controller.Run(Controller.ClearBattle(false));
    }

    /// <summary>The wave is won, and nobody has cheered yet.</summary>
    protected virtual Routine EndFight() => Routine.Done;

    /// <summary>
    /// Polled until true. The views aren't synced while a special skill or a blow is under way, so
    /// nobody falls too early. If the third of three still stands, the loop returns false at index
    /// 2; an empty list counts as fallen.
    /// </summary>
    bool HaveAllEnemiesFallen()
    {
        if (IsExecutingSpecialSkill || VMHelper.BlowsUnderWay.Count > 0)
            return false;
        VMHelper.SyncBattleCharaVM();
        var enemies = VMHelper.EnemyPartyVM.BattleUsers;
        for (var i = 0; i < enemies.Count; i++)
            if (!enemies[i].IsAllCharacterDead)
                return false;
        return true;
    }

    // They are built while the winners cheer; the next wave waits for them.
    Routine BringNextEnemies(bool isShown)
    {
        var cheer = isShown ? Controller.ChangeBattleState(BattleState.WAVE_RESULT) : Routine.Done;
        Run(VMHelper.SetupEnemyPartyVM(null));
        return cheer;
    }

    // ---- who comes, and who falls

    public virtual async Routine OnJoinUserEvent(JoinUserEventCommand command)
    {
        await ExecuteAndCompleteCommand(command);
        var userId = command.ExtendCommandData.JoinUserId;
        // The player's own view exists already, so only others are set up.
        if (userId != VMHelper.MyBattleUser.Id)
            await VMHelper.SetupJoinUserVM(userId);
    }

    /// <summary>
    /// The enemy party is picked when the handler is called, before its waits, so a change of wave
    /// meanwhile doesn't redirect the search.
    /// </summary>
    public virtual Routine OnEnemyDeadEvent(EnemyDeadEventCommand command) =>
        OnDeadEvent(command, BattleWork.CurrentEnemyParty, command.ExtendCommandData.DeadEnemyCharacterId);

    public virtual Routine OnMyCharacterDeadEvent(MyCharacterDeadEventCommand command) =>
        OnDeadEvent(command, BattleWork.PlayerParty, command.ExtendCommandData.DeadCharacterId);

    /// <summary>In a shared battle somebody may have taken his seat meanwhile.</summary>
    protected virtual void MissDead(string characterId) { }

    async Routine OnDeadEvent(ICommand command, BattleParty party, string characterId)
    {
        await ExecuteAndCompleteCommand(command);
        await Wait.Until(() => !IsExecutingSpecialSkill && !IsBlowUnderWay(characterId));
        // Looked up after the wait, not before, since he may have left the party by then.
        if (party.GetBattleCharacter(characterId) is not { } dead)
        {
            MissDead(characterId);
            return;
        }
        VMHelper.SyncBattleUserVM(dead.BattleUser);
        VMHelper.SyncBattleCharaVM(dead);
    }
}
