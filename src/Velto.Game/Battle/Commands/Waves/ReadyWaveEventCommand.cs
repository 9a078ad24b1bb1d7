/*
 * Brings the battle into a new wave. The factory picks a random seed and stores it with the wave
 * index. The execute step sets state, index and targets from that data and sends a snapshot; the
 * complete step then sends the start event for the same wave.
 */
namespace Velto;

/// <summary>A wave is about to begin.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ReadyWaveEventData : IReadyWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.READY_WAVE;

    public CommandType CommandType { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public int ReadyWaveIndex { get; set; }
    public string SenderUserId { get; set; }

    /// <summary>
    /// Returns the constant, not the settable CommandType property.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ReadyWaveEventData: Id={Id}, CommandType={CommandType}, SenderUserId={SenderUserId}, ReadyWaveIndex={ReadyWaveIndex}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="ReadyWaveEventData"/>
public interface IReadyWaveEventData : ICommandData
{
    int RandomSeed { get; }
    int ReadyWaveIndex { get; }
}

public sealed class ReadyWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IReadyWaveEventData, ReadyWaveEventCommand>(battleWork)
{
    public ReadyWaveEventData CreateCommandData(int readyWaveIndex) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ReadyWaveIndex = readyWaveIndex,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="ReadyWaveEventData"/>
public sealed class ReadyWaveEventCommand : BaseCommand<IReadyWaveEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Must be checked before the state is overwritten below. A battle coming from CLEAR_WAVE
        // skips this block, so the clock is not initialised again between waves.
        if (BattleWork.BattleProgressState is BattleProgressState.SETUP or BattleProgressState.BATTLE_READY)
        {
            BattleDateTime.Init();
            BattleWork.ExecuteWaveStart(null);
        }
        BattleWork.SetBattleProgressState(BattleProgressState.START_WAVE);
        BattleWork.SetCurrentWaveIndex(ExtendCommandData.ReadyWaveIndex);
        // The seed comes from the data, so machines that execute the same command work from the
        // same number.
        BattleWork.SetTargetting(ExtendCommandData.RandomSeed);
        // Sent last, when state, index and targets already belong to the new wave.
        BattleWork.SendSnapshotToServer(true);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        // Relies on the execute step having stored the index: with ReadyWaveIndex 2, that wave is
        // the one started here.
        BattleWork.SendStartWaveEvent(BattleWork.CurrentWaveIndex);
        onComplete(null);
    }
}
