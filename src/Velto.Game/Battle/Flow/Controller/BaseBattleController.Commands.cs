/*
 * Takes battle commands from the queue of BattleWork one at a time and plays each through the
 * handler registered for its type. SetupCommandHandlers has to fill the table before the loop
 * runs, since a type without an entry is logged and passed over. The loop writes its log line,
 * looks the handler up and runs it through Play, which also finishes commands whose handler fails.
 * An ICommandEvent holds the queue until its whole routine has ended, other commands until
 * IsExecutedCommand is true. RetireBattle, ClearBattle and the ways out stop the loop.
 */
namespace Velto;

public abstract partial class BaseBattleController
{
    /// <summary>
    /// Keyed by the type that the command's data reports, not by the class of the command. Empty
    /// until SetupCommandHandlers has run.
    /// </summary>
    protected readonly Dictionary<CommandType, Func<ICommand, Routine>> _commandHandlers = [];
    protected Routine? _executeCommandLoop;

    // Far more than four players and their enemies give. Whoever floods the battle must not stop its picture.
    const int MOST_COMMANDS_A_FRAME = 30;

    /// <summary>
    /// Asked once, in SetupCommandHandlers. The table keeps delegates bound to the object returned
    /// then, so returning another one later changes nothing.
    /// </summary>
    protected abstract ICommandHandler? GetICommandHandler();

    /// <summary>
    /// Run it once for each controller: Handle adds with Dictionary.Add, which throws on a type
    /// that is already there. For the same reason an override that calls this one can't register a
    /// listed type again through Handle.
    /// </summary>
    protected virtual void SetupCommandHandlers()
    {
        // Without a handler object the table stays empty, and the loop then reports each command
        // as not found.
        if (GetICommandHandler() is not { } handler)
        {
            Log.Error(LogUtils.BattleMain("ICommandHandler is null"));
            return;
        }
        Handle<ICommand>(CommandType.EMPTY, handler.OnEmpty);
        Handle<ReadyWaveEventCommand>(CommandType.READY_WAVE, handler.OnReadyWaveEvent);
        Handle<StartWaveEventCommand>(CommandType.START_WAVE, handler.OnStartWaveEvent);
        Handle<ClearWaveEventCommand>(CommandType.CLEAR_WAVE, handler.OnClearWaveEvent);
        Handle<JoinUserEventCommand>(CommandType.JOIN_USER, handler.OnJoinUserEvent);
        Handle<ICommand>(CommandType.SNAPSHOT, handler.OnEmpty);
        Handle<JoinWaveEventCommand>(CommandType.JOIN_WAVE, handler.OnJoinWaveEvent);
        Handle<ContinueCommand>(CommandType.CHECK_CONTINUE_TOKEN, handler.OnContinue);
        Handle<RequestSnapshotEventCommand>(CommandType.REQUEST_SNAPSHOT, handler.OnRequestSnapshotEvent);
        Handle<MigrationHostEventCommand>(CommandType.MIGRATION_HOST, handler.OnMigrationHostEvent);
        Handle<MigrationHostCompleteEventCommand>(CommandType.MIGRATION_HOST_COMPLETE, handler.OnMigrationHostCompleteEvent);
        Handle<ActiveStartEventCommand>(CommandType.ACTIVE_START, handler.OnActiveStartEvent);
        Handle<EnemyDeadEventCommand>(CommandType.ENEMY_DEAD, handler.OnEnemyDeadEvent);
        Handle<MyCharacterDeadEventCommand>(CommandType.My_CHARACTER_DEAD, handler.OnMyCharacterDeadEvent);
        Handle<PreActionCommand>(CommandType.PRE_ACTION, handler.OnPreAction);
        Handle<ChainSkillCommand>(CommandType.CHAIN_SKILL, handler.OnChainSkill);
        Handle<ChargeSkillCommand>(CommandType.CHARGE_SKILL, handler.OnChargeSkill);
        Handle<SpecialSkillCommand>(CommandType.SPECIAL_SKILL, handler.OnSpecialSkill);
        Handle<CrossWaitCommand>(CommandType.CROSS_WAIT, handler.OnCrossWait);
        Handle<InGame.DefenseCommand>(CommandType.DEFENSE, handler.OnDefense);
        Handle<ChangeCharaCommand>(CommandType.CHANGE_CHARA, handler.OnChangeChara);
        Handle<ChangeTargetCommand>(CommandType.CHANGE_TARGET, handler.OnChangeTarget);
        Handle<ChangeTargetCharaCommand>(CommandType.CHANGE_TARGET_CHARA, handler.OnChangeTargetChara);
        Handle<EnemySkillCommand>(CommandType.ENEMY_SKILL, handler.OnEnemySkill);
        Handle<EnemySkillReserveCommand>(CommandType.ENEMY_SKILL_RESERVE, handler.OnEnemySkillReserve);
        Handle<EnemySkillReserveTargetCharaCommand>(CommandType.ENEMY_SKILL_RESERVE_TARGET_CHARA, handler.OnEnemySkillReserveTargetChara);
        Handle<ExpireBreakCommand>(CommandType.EXPIRE_BREAK, handler.OnExpireBreak);
        Handle<ExpireBuffCommand>(CommandType.EXPIRE_BUFF, handler.OnExpireBuff);
        Handle<ExpireComboCommand>(CommandType.EXPIRE_COMBO, handler.OnExpireCombo);
        Handle<PoisonCommand>(CommandType.POISON, handler.OnPoison);
        Handle<RegenerationCommand>(CommandType.REGENERATION, handler.OnRegeneration);
        Handle<SkillCompleteCommand>(CommandType.SKILL_COMPLETE, handler.OnSkillComplete);
        Handle<SpRegenerationStartCommand>(CommandType.SP_REGENERATION_START, handler.OnSpRegenerationStart);
        Handle<InGame.SpRegenerationCommand>(CommandType.SP_REGENERATION, handler.OnSpRegeneration);
    }

    /// <summary>
    /// The cast waits until a command arrives, so a T that doesn't fit the type compiles and
    /// registers, and fails only inside the try of Play.
    /// </summary>
    protected void Handle<T>(CommandType type, Func<T, Routine> routine)
        where T : ICommand => _commandHandlers.Add(type, command => routine((T)command));

    /// <summary>
    /// Null for a missing command, for one without data and for a type that was never registered,
    /// so callers need a single check.
    /// </summary>
    public Func<ICommand, Routine>? GetCommandHandler(ICommand? command) =>
        command?.CommandData is { } data ? _commandHandlers.GetValueOrDefault(data.GetCommandType()) : null;

    /// <summary>
    /// Stop a running loop before calling this again. The field holds one routine, so the earlier
    /// loop would go on out of reach of StopExecuteCommandLoop, and both would take from the same
    /// queue.
    /// </summary>
    public void StartExecuteCommandLoop()
    {
        Log.Info("[StartExecuteCommandLoop] START");
        _executeCommandLoop = Run(ExecuteCommandLoop());
        Log.Info("[StartExecuteCommandLoop] END");
    }

    public void StopExecuteCommandLoop()
    {
        Log.Info("[StopExecuteCommandLoop] START");
        // May be called with no loop running, as happens when leaving after RetireBattle has
        // already stopped it.
        _executeCommandLoop?.Stop();
        _executeCommandLoop = null;
        Log.Info("[StopExecuteCommandLoop] END");
    }

    public async Routine ExecuteCommandLoop()
    {
        var frame = Clock.Frame;
        var taken = 0;
        while (true)
        {
            // Counts passes within one frame and starts again at 1 in a new one. With the limit of
            // 30, the 31st pass in a frame makes taken 31 and waits, and the first pass of the
            // next frame sets it back to 1.
            taken = Clock.Frame == frame ? taken + 1 : 1;
            frame = Clock.Frame;
            // The limit is tested first, so a command over it is not dequeued and keeps its place
            // for the next frame. An empty queue waits a frame too, as does a command without
            // data, which is dropped.
            if (taken > MOST_COMMANDS_A_FRAME || BattleWork.DequeueCommand() is not { CommandData: not null } command)
            {
                await Wait.Frame;
                continue;
            }
            OutputCommandLog(command);
            var type = command.CommandData.GetCommandType();
            if (GetCommandHandler(command) is not { } handler)
                Log.Error("ExecuteCommands: not found command executor. commandType:" + type);
            else if (command is ICommandEvent)
            {
                await Play(handler, command);
                // Only a warning: the routine has ended by now, and the loop takes the next
                // command whatever the flags say.
                if (!command.IsExecuteDone || !command.IsDone)
                    Log.Warn(
                        $"[ExecuteCommandLoop] ICommandEvent type:{type} IsExecuteDone:{command.IsExecuteDone} IsDone:{command.IsDone}"
                    );
            }
            else
            {
                // Its presentation may go on while others begin; only the effects come one after the other.
                Run(Play(handler, command));
                // Polled once a frame, but a command that is already carried out at the first
                // check costs no frame, so several can pass in one.
                while (!IsExecutedCommand(command))
                    await Wait.Frame;
            }
        }
    }

    /// <summary>
    /// Decides when the command after a plain one may begin; ICommandEvent commands don't ask it.
    /// An override that never becomes true holds up the whole queue.
    /// </summary>
    protected virtual bool IsExecutedCommand(ICommand command) => command.IsExecuteDone;

    // Others have carried the command out, and its sender waits for it: what can't be shown is done without being seen.
    static async Routine Play(Func<ICommand, Routine> handler, ICommand command)
    {
        try
        {
            await handler(command);
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            Log.Error(LogUtils.BattleMain($"A command of type {command.CommandData.GetCommandType()} could not be shown"), fault);
            // The loop waits on IsExecuteDone, so a handler that failed before setting it would
            // block what follows. If the effect was already carried out, only the completion is
            // made up for, and the effect isn't applied twice.
            if (!command.IsExecuteDone)
                command.ExecuteAndComplete(null);
            else if (!command.IsDone)
                command.Complete(null);
        }
    }

    /// <summary>Waves and hosts: what the support asks for first when members disagree.</summary>
    public void OutputCommandLog(ICommand command)
    {
        // Called before the handler is looked up, so these types are logged even when nothing is
        // registered for them. Types without a case write nothing.
        var data = command.CommandData;
        switch (data.GetCommandType())
        {
            case CommandType.READY_WAVE:
                LogFramed($"[COMMAND:READY_WAVE] ReadyWaveIndex:{((IReadyWaveEventData)data).ReadyWaveIndex} {Origin(data)}");
                break;
            case CommandType.START_WAVE:
                LogFramed($"[COMMAND:START_WAVE] StartWaveIndex:{((IStartWaveEventData)data).StartWaveIndex} {Origin(data)}");
                break;
            case CommandType.CLEAR_WAVE:
                LogFramed($"[COMMAND:CLEAR_WAVE] ClearWaveIndex:{((IClearWaveEventData)data).ClearWaveIndex} {Origin(data)}");
                break;
            case CommandType.CHECK_CONTINUE_TOKEN:
                // Not the token: it is worth money.
                var userId = ((IContinueCommandData)data).ExecuteUserId;
                Log.Info(
                    $"[COMMAND:CHECK_CONTINUE_TOKEN] ExecuteUserId:{userId} battleId:{_battleId} mySelf:{userId == BattleWork.MyUserId}"
                );
                break;
            case CommandType.MIGRATION_HOST or CommandType.MIGRATION_HOST_COMPLETE:
                Log.Info($"[COMMAND:{data.GetCommandType()}] {Origin(data)}");
                break;
        }
    }

    /// <summary>
    /// With a SenderUserId equal to BattleWork.MyUserId the line reads mySelf:True, which tells the
    /// player's own commands from those of other members.
    /// </summary>
    string Origin(ICommandData data) =>
        $"battleId:{_battleId} mySelf:{data.SenderUserId == BattleWork.MyUserId} SenderUserId:{data.SenderUserId}";
}
