/*
 * Makes a snapshot record from the battle as it stands at the call, addressed to the given user
 * and tied to the command that asked for it.
 */
namespace Velto;

public sealed class SnapshotEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISnapshotEventData, SnapshotEventCommand>(battleWork)
{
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
