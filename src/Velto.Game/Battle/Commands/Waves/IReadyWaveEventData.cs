/*
 * Gives a ready command read-only access to seed and index.
 */
namespace Velto;

/// <inheritdoc cref="ReadyWaveEventData"/>
public interface IReadyWaveEventData : ICommandData
{
    int RandomSeed { get; }
    int ReadyWaveIndex { get; }
}
