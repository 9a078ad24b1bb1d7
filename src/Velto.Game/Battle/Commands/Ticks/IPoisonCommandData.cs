/*
 * Gives a poison command read-only access to its target's id.
 */
namespace Velto;

/// <inheritdoc cref="PoisonCommandData"/>
public interface IPoisonCommandData : ICommandData
{
    string TargetBattleCharacterId { get; }
}
