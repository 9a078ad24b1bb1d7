/*
 * Gives a start-wave command read-only access to seed and index.
 */
namespace Velto;

/// <inheritdoc cref="StartWaveEventData"/>
public interface IStartWaveEventData : ICommandData
{
    int RandomSeed { get; }
    int StartWaveIndex { get; }
}
