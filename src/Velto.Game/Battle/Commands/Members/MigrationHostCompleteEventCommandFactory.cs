/*
 * Makes the record that ends a change of host, with the local user as its sender.
 */
namespace Velto;

public sealed class MigrationHostCompleteEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IMigrationHostCompleteEventData, MigrationHostCompleteEventCommand>(battleWork)
{
    public MigrationHostCompleteEventData CreateCommandData() => new() { Id = CreateCommandGuid(), SenderUserId = _battleWork.MyUserId };
}
