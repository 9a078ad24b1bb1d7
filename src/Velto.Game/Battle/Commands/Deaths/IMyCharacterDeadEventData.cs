/*
 * Read-only view of the record that names a dead character.
 */
namespace Velto;

/// <inheritdoc cref="MyCharacterDeadEventData"/>
public interface IMyCharacterDeadEventData : ICommandData
{
    string DeadCharacterId { get; }
}
