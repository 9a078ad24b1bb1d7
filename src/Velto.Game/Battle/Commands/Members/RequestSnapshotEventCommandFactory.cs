/*
 * Makes a request for a snapshot in which the local user is both the sender and the one to be
 * answered.
 */
namespace Velto;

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
