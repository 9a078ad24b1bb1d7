namespace Velto;

/// <inheritdoc cref="ChangeCharaCommandData"/>
public sealed class ChangeCharaCommand : BaseCommand<IChangeCharaCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Of two changes that crossed each other only the first counts, for all members alike.
        if (
            BattleWork.PlayerParty.GetBattleUser(ExtendCommandData.TargetBattleUserId) is { } user
            && user.ActiveBattleCharacter.Id == ExtendCommandData.BeforeBattleCharacterId
            && user.GetCharacter(ExtendCommandData.TargetBattleCharacterId) is { } target
            && BattleWork.ExecuteSwapActiveCharacter(user, target) is { } change
        )
        {
            BattleWork.ApplySwapCharacterResult(change, ExtendCommandData.IsAuto);
            BattleWork.ChangeCharaAfterTask(user, user.GetCharacter(ExtendCommandData.BeforeBattleCharacterId)!);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
