namespace Velto;

/// <inheritdoc cref="CrossWaitCommandData"/>
public sealed class CrossWaitCommand : BaseCommand<ICrossWaitCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character)
        {
            if (ExtendCommandData.IsCancel)
                character.BattleUser.BattleParty.CancelCrossWait(character);
            else
                character.BattleUser.BattleParty.AddCrossWait(character, ExtendCommandData.IsChild);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
