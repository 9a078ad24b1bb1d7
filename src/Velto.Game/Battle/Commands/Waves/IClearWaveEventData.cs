/*
 * Gives a wave-clear command read-only access to scores, index, time.
 */
namespace Velto;

/// <inheritdoc cref="ClearWaveEventData"/>
public interface IClearWaveEventData : ICommandData
{
    Dictionary<string, int>? BattleScores { get; }
    int ClearWaveIndex { get; }
    float ElapsedTime { get; }
}
