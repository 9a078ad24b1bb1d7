/*
 * Holds the start of a wave's fight from end to end: the record that is sent, the factory that
 * fills it for the local user, and the command that carries it out. When the command runs, it
 * moves the battle into BATTLE, clears what the characters were doing and starts the status check.
 */
namespace Velto;

/// <summary>The fight of a wave begins.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class StartWaveEventData : IStartWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.START_WAVE;

    public CommandType CommandType { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }
    public int StartWaveIndex { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[StartWaveEventData: Id={Id}, CommandType={CommandType}, SenderUserId={SenderUserId}, StartWaveIndex={StartWaveIndex}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="StartWaveEventData"/>
public interface IStartWaveEventData : ICommandData
{
    int RandomSeed { get; }
    int StartWaveIndex { get; }
}

public sealed class StartWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IStartWaveEventData, StartWaveEventCommand>(battleWork)
{
    public StartWaveEventData CreateCommandData(int startWaveIndex) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            StartWaveIndex = startWaveIndex,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="StartWaveEventData"/>
public sealed class StartWaveEventCommand : BaseCommand<IStartWaveEventData>, ICommandEvent
{
    /// <summary>
    /// Works on BattleWork alone and reads neither the index nor the seed of the record. No step
    /// here reports a failure, so the error is null.
    /// </summary>
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SetBattleProgressState(BattleProgressState.BATTLE);
        // Players and current enemies go back to IDLE, so that no action state from before the
        // fight lasts into it.
        BattleWork.ResetBattleActionState();
        BattleWork.ResetChainSkillGear();
        BattleWork.StartBattleStatusCheck();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
