/*
 * Lets a command read a snapshot, its addressee and the request behind it.
 */
namespace Velto;

/// <inheritdoc cref="SnapshotEventData"/>
public interface ISnapshotEventData : ICommandData
{
    string RequestCommandId { get; }
    string RequestUserId { get; }
    BattleSnapshotDto Snapshot { get; }
}
