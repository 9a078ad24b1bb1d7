/*
 * Brings the death of a player's character to members whose battle still has it alive. The factory
 * records the character's id; the command looks it up in the player party, lets it die and then
 * settles its part in a cross wait. Where it is already dead, nothing changes.
 */
namespace Velto;

/// <summary>A character of a player died for one member: it must for all.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class MyCharacterDeadEventData : IMyCharacterDeadEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.My_CHARACTER_DEAD;

    public string DeadCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[MyCharacterDeadEventData: Id={Id}, SenderUserId={SenderUserId}, DeadCharacterId={DeadCharacterId}]";
}

/// <inheritdoc cref="MyCharacterDeadEventData"/>
public interface IMyCharacterDeadEventData : ICommandData
{
    string DeadCharacterId { get; }
}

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

/// <inheritdoc cref="MyCharacterDeadEventData"/>
public sealed class MyCharacterDeadEventCommand : BaseCommand<IMyCharacterDeadEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        // An id that is not in the party and a character already dead here both go straight to
        // onComplete, so a repeated report does no harm.
        if (players.GetBattleCharacter(ExtendCommandData.DeadCharacterId) is { } character && character.IsAlive())
        {
            character.Death();
            // A dead character cannot stay in the wait. The second argument is false for the
            // parent of the wait and true for the others in it.
            if (players.CrossWaitCharacters.Contains(character))
                BattleWork.CrossWait(character, character != players.CrossWaitParentBattleCharacter, true);
            // Logged because this member still had the character alive when the report came; the
            // command reports success all the same.
            Log.Error(
                $"character is not dead ! characterId : {character.Id} senderUserId : {ExtendCommandData.SenderUserId} myUserId : {BattleWork.MyUserId}"
            );
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
