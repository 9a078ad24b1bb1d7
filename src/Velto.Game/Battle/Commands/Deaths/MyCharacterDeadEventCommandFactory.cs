/*
 * Builds the report that a player's character died; the caller gives the character's id, the
 * battle gives the sender's.
 */
namespace Velto;

public sealed class MyCharacterDeadEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IMyCharacterDeadEventData, MyCharacterDeadEventCommand>(battleWork)
{
    public MyCharacterDeadEventData CreateCommandData(string deadCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            DeadCharacterId = deadCharacterId,
        };
}
