/*
 * Gives a join command read-only access to the joining user.
 */
namespace Velto;

/// <inheritdoc cref="JoinWaveEventData"/>
public interface IJoinWaveEventData : ICommandData
{
    string JoinUserId { get; }
}
