/*
 * Gives a buff-expiry command read-only access to character and buffs.
 */
namespace Velto;

/// <inheritdoc cref="ExpireBuffCommandData"/>
public interface IExpireBuffCommandData : ICommandData
{
    string BattleCharacterId { get; }
    string[] BuffIds { get; }
}
