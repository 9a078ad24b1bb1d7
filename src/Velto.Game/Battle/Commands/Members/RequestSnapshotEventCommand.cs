/*
 * Answers a member who wants the state of the battle. The factory names the local user as both
 * sender and asker. When the command runs, members other than the asker call SendSnapshot in the
 * execute step, and the complete step has nothing left to do. The answer travels as a record of
 * its own.
 */
namespace Velto;

/// <summary>A member asks the host for the whole battle.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class RequestSnapshotEventData : IRequestSnapshotEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.REQUEST_SNAPSHOT;

    public string Id { get; set; }
    public string RequestUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[RequestSnapshotEventData: Id={Id}, SenderUserId={SenderUserId}, RequestUserId={RequestUserId}]";
}

/// <inheritdoc cref="RequestSnapshotEventData"/>
public interface IRequestSnapshotEventData : ICommandData
{
    string RequestUserId { get; }
}

public sealed class RequestSnapshotEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IRequestSnapshotEventData, RequestSnapshotEventCommand>(battleWork)
{
    public RequestSnapshotEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            RequestUserId = _battleWork.MyUserId,
        };
}

/// <inheritdoc cref="RequestSnapshotEventData"/>
public sealed class RequestSnapshotEventCommand : BaseCommand<IRequestSnapshotEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // The asker runs his own request too and must not answer himself. The Id of the request
        // goes along, since a snapshot record names the command it answers.
        if (ExtendCommandData.RequestUserId != BattleWork.MyBattleUser.Id)
            BattleWork.SendSnapshot(ExtendCommandData.RequestUserId, ExtendCommandData.Id);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
