/*
 * Builds the record that announces a coming wave, with the local user as sender and an id and
 * random seed requested per call.
 */
namespace Velto;

public sealed class ReadyWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IReadyWaveEventData, ReadyWaveEventCommand>(battleWork)
{
    public ReadyWaveEventData CreateCommandData(int readyWaveIndex) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ReadyWaveIndex = readyWaveIndex,
            RandomSeed = CreateRandomSeed(),
        };
}
