namespace Velto;

/// <inheritdoc cref="HuntContinueCommandData"/>
public sealed class HuntContinueCommand : BaseCommand<IHuntContinueCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.PlayerParty.GetBattleUser(ExtendCommandData.ExecuteUserId) is { IsAlive: false } user)
        {
            user.ExecuteContinue();
            if (BattleWork.IsHost && !BattleWork.IsOver())
                BattleWork.SendSnapshotToServer(true);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
