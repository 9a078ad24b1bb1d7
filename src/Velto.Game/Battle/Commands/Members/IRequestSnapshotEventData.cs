/*
 * Lets a command read who wants the snapshot, without changing it.
 */
namespace Velto;

/// <inheritdoc cref="RequestSnapshotEventData"/>
public interface IRequestSnapshotEventData : ICommandData
{
    string RequestUserId { get; }
}
