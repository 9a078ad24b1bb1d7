namespace Velto;

/// <inheritdoc cref="ChangeTargetCharaCommandData"/>
public sealed class ChangeTargetCharaCommand : BaseCommand<IChangeTargetCharaCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (
            BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteBattleCharacterId) is { } character
            && character.BattleUser.BattleParty.GetOtherBattleParty().GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId)
                is { } target
        )
            character.SetTargettingBattleCharacter(target);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
