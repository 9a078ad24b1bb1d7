/*
 * Makes the join record for the local user, who is both its sender and the one who joins.
 */
namespace Velto;

public sealed class JoinUserEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IJoinUserEventData, JoinUserEventCommand>(battleWork)
{
    public JoinUserEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            JoinUserId = _battleWork.MyUserId,
        };
}
