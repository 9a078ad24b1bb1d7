/*
 * Gives a regeneration command read-only access to its target's id.
 */
namespace Velto;

/// <inheritdoc cref="RegenerationCommandData"/>
public interface IRegenerationCommandData : ICommandData
{
    string TargetBattleCharacterId { get; }
}
