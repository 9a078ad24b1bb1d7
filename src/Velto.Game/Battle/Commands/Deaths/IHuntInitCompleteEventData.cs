/*
 * Read-only view of the record that names the loaded member.
 */
namespace Velto;

/// <inheritdoc cref="HuntInitCompleteEventData"/>
public interface IHuntInitCompleteEventData : ICommandData
{
    string InitCompleteUserId { get; }
}
