/*
 * Gives a break-expiry command read-only access to its character id.
 */
namespace Velto;

/// <inheritdoc cref="ExpireBreakCommandData"/>
public interface IExpireBreakCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
}
