/*
 * Builds the record that starts a wave's fight, with the local user as sender and an id and random
 * seed requested per call.
 */
namespace Velto;

public sealed class StartWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IStartWaveEventData, StartWaveEventCommand>(battleWork)
{
    public StartWaveEventData CreateCommandData(int startWaveIndex) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            StartWaveIndex = startWaveIndex,
            RandomSeed = CreateRandomSeed(),
        };
}
