namespace Velto;

/// <inheritdoc cref="ChangeTargetCommandData"/>
public sealed class ChangeTargetCommand : BaseCommand<IChangeTargetCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (
            BattleWork.GetBattleUser(ExtendCommandData.ExecuteBattleUserId) is { } user
            && user.BattleParty.GetOtherBattleParty().GetBattleUser(ExtendCommandData.TargetBattleUserId) is { } target
        )
            user.SetTargettingBattleUser(target);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
