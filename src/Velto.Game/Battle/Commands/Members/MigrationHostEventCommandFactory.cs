/*
 * Makes the record that opens a change of host, naming the local user as sender.
 */
namespace Velto;

public sealed class MigrationHostEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IMigrationHostEventData, MigrationHostEventCommand>(battleWork)
{
    public MigrationHostEventData CreateCommandData() => new() { Id = CreateCommandGuid(), SenderUserId = _battleWork.MyUserId };
}
