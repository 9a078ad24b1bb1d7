/*
 * Builds the record that says who has finished loading a hunt; the caller names the member, the
 * battle supplies the sender.
 */
namespace Velto;

public sealed class HuntInitCompleteEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IHuntInitCompleteEventData, HuntInitCompleteEventCommand>(battleWork)
{
    public HuntInitCompleteEventData CreateCommandData(string initCompleteUserId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            InitCompleteUserId = initCompleteUserId,
        };
}
