namespace Velto;

/// <inheritdoc cref="ContinueCommandData"/>
public sealed class ContinueCommand : BaseCommand<IContinueCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        foreach (var user in players.BattleUsers)
            if (user.IsHelper || user.Id == ExtendCommandData.ExecuteUserId)
                user.ExecuteContinue();
        if (BattleWork.IsHost && !BattleWork.IsOver())
            BattleWork.UpdateSnapshot(
                BattleWork.BattleId,
                players,
                BattleWork.GetBattleSnapshotDto(false),
                () => BattleWork.SetBattleEnd(BattleEndState.OTHER, 0),
                false
            );
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
