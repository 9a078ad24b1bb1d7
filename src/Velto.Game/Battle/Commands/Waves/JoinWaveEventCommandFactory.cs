/*
 * Builds join data that names the local user both as sender and as the one who joins.
 */
namespace Velto;

public sealed class JoinWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IJoinWaveEventData, JoinWaveEventCommand>(battleWork)
{
    public JoinWaveEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            JoinUserId = _battleWork.MyUserId,
        };
}
