namespace Velto;

/// <inheritdoc cref="ClearWaveEventData"/>
public sealed class ClearWaveEventCommand : BaseCommand<IClearWaveEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        BattleWork.SetBattleProgressState(BattleProgressState.CLEAR_WAVE);
        players.CrossWaitEnd();
        foreach (var character in players.GetBattleCharacters(false))
            character.Buff.ClearDeletedIds();
        BattleWork.SpRegenerationEnd();
        BattleWork.ResetBattleActionState();
        foreach (var user in players.BattleUsers)
            user.EndWave();
        foreach (var character in players.GetBattleCharacters(true))
            character.ResetFlagByClearWave();
        BattleWork.SyncElapsedTime(ExtendCommandData.ElapsedTime);
        foreach (var user in players.BattleUsers)
            if (ExtendCommandData.BattleScores?.TryGetValue(user.Id, out var score) == true)
                user.SetBattleScore(score);

        if (BattleWork.IsLastWave(ExtendCommandData.ClearWaveIndex))
            BattleWork.SetBattleProgressState(BattleProgressState.BATTLE_RESULT);
        else
        {
            BattleWork.IncrementWaveIndex(ExtendCommandData.ClearWaveIndex);
            BattleWork.SendReadyWaveEvent(BattleWork.CurrentWaveIndex);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
