/*
 * Lets a command read who joins, without a way to change it.
 */
namespace Velto;

/// <inheritdoc cref="JoinUserEventData"/>
public interface IJoinUserEventData : ICommandData
{
    string JoinUserId { get; }
}
