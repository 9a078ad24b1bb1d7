using Velto.InGame;

namespace Velto;

/// <summary>Leads a battle from its start through its commands to its end, with a picture or without one.</summary>
/// <remarks>Here: taking one command after the other. What each does: Commands. The beginning: Start. The player's hands: Player. The end: End.</remarks>
public partial class BattleFlow : BaseCommandHandler, ICommandHandler
{
    Routine? _executeCommandLoop;

    public IBattleShow Show { get; private set; } = null!;

    /// <summary>The start-up shows the first wave itself.</summary>
    public bool IsCompleteStartup { get; private set; }

    public BattleFlow Init(IBattleWork battleWork, IBattleShow show)
    {
        (BattleWork, Show) = (battleWork, show);
        return this;
    }

    protected override bool IsSeenStanding(BattleCharacter character) => Show.IsSeenStanding(character);

    void StartExecuteCommandLoop() => _executeCommandLoop = Run(ExecuteCommandLoop());

    public void StopExecuteCommandLoop()
    {
        _executeCommandLoop?.Stop();
        _executeCommandLoop = null;
    }

    async Routine ExecuteCommandLoop()
    {
        while (true)
        {
            if (BattleWork.DequeueCommand() is not { CommandData: not null } command)
            {
                await Wait.Frame;
                continue;
            }
            Note(command);
            var routine = Handle(this, command);
            if (command is ICommandEvent)
            {
                await routine;
                if (!command.IsExecuteDone || !command.IsDone)
                    VeltoLogger.Warning(
                        $"[ExecuteCommandLoop] ICommandEvent type:{command.CommandData.GetCommandType()} IsExecuteDone:{command.IsExecuteDone} IsDone:{command.IsDone}"
                    );
                continue;
            }
            // Its presentation may go on while others begin; only the effects come one after the other.
            Run(routine);
            if (!command.IsExecuteDone)
                await Executed(command);
            if (IsContinueWait && BattleWork.MyBattleUser.IsAlive)
                StopWaitContinueBattle();
        }
    }

    /// <summary>Waves and hosts: what the support asks for first when members disagree.</summary>
    void Note(ICommand command)
    {
        var data = command.CommandData;
        if (
            data.GetCommandType()
            is CommandType.READY_WAVE
                or CommandType.START_WAVE
                or CommandType.CLEAR_WAVE
                or CommandType.MIGRATION_HOST
                or CommandType.MIGRATION_HOST_COMPLETE
        )
            VeltoLogger.Info(
                $"[COMMAND:{data.GetCommandType()}] {data} battleId:{BattleWork.BattleId} mySelf:{data.SenderUserId == BattleWork.MyUserId}"
            );
        // Not the whole record: the token is worth money.
        else if (data is IContinueCommandData { ExecuteUserId: var userId })
            VeltoLogger.Info(
                $"[COMMAND:CHECK_CONTINUE_TOKEN] ExecuteUserId:{userId} battleId:{BattleWork.BattleId} mySelf:{userId == BattleWork.MyUserId}"
            );
    }
}
