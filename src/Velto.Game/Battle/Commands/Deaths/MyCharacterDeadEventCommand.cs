namespace Velto;

/// <inheritdoc cref="MyCharacterDeadEventData"/>
public sealed class MyCharacterDeadEventCommand : BaseCommand<IMyCharacterDeadEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        if (players.GetBattleCharacter(ExtendCommandData.DeadCharacterId) is { } character && character.IsAlive())
        {
            character.Death();
            if (players.CrossWaitCharacters.Contains(character))
                BattleWork.CrossWait(character, character != players.CrossWaitParentBattleCharacter, true);
            Log.Error(
                $"character is not dead ! characterId : {character.Id} senderUserId : {ExtendCommandData.SenderUserId} myUserId : {BattleWork.MyUserId}"
            );
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
