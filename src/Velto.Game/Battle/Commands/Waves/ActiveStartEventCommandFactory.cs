/*
 * Builds start data that names the local user both as sender and as the one who starts.
 */
namespace Velto;

public sealed class ActiveStartEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IActiveStartEventData, ActiveStartEventCommand>(battleWork)
{
    public ActiveStartEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ActiveStartUserId = _battleWork.MyUserId,
        };
}
