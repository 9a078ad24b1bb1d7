/*
 * Carries the state of the battle to one member. The factory reads that state from the battle work
 * and adds the addressee and the id of the command that asked for it. Running the command changes
 * nothing in either step, so members it is not meant for can let it pass through their queue.
 */
namespace Velto;

/// <summary>The whole battle, for a member who asked for it.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SnapshotEventData : ISnapshotEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SNAPSHOT;

    public string Id { get; set; }
    public string RequestCommandId { get; set; }
    public string RequestUserId { get; set; }
    public string SenderUserId { get; set; }
    public BattleSnapshotDto Snapshot { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SnapshotEventData: Id={Id}, SenderUserId={SenderUserId}, RequestUserId={RequestUserId}, RequestCommandId={RequestCommandId}, Snapshot={Snapshot}]";
}

/// <inheritdoc cref="SnapshotEventData"/>
public interface ISnapshotEventData : ICommandData
{
    string RequestCommandId { get; }
    string RequestUserId { get; }
    BattleSnapshotDto Snapshot { get; }
}

public sealed class SnapshotEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISnapshotEventData, SnapshotEventCommand>(battleWork)
{
    /// <summary>
    /// The state is read when the record is made, not when it was asked for. Both ids are plain
    /// strings, so the compiler does not notice if they are swapped.
    /// </summary>
    public SnapshotEventData CreateCommandData(string requestUserId, string requestCommandId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            RequestUserId = requestUserId,
            RequestCommandId = requestCommandId,
            Snapshot = _battleWork.GetBattleSnapshotDto(false),
        };
}

/// <inheritdoc cref="SnapshotEventData"/>
public sealed class SnapshotEventCommand : BaseCommand<ISnapshotEventData>, ICommandEvent
{
    // Whoever asked for it has taken it out of the queue before its turn.
    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    /// <summary>
    /// Nothing was changed in the execute step, so nothing follows from it.
    /// </summary>
    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
