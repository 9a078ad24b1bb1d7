/*
 * Gives an SP start command read-only access to its character.
 */
namespace Velto;

/// <inheritdoc cref="SpRegenerationStartCommandData"/>
public interface ISpRegenerationStartCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
}
