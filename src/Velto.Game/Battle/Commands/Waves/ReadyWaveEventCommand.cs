namespace Velto;

/// <inheritdoc cref="ReadyWaveEventData"/>
public sealed class ReadyWaveEventCommand : BaseCommand<IReadyWaveEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.BattleProgressState is BattleProgressState.SETUP or BattleProgressState.BATTLE_READY)
        {
            BattleDateTime.Init();
            BattleWork.ExecuteWaveStart(null);
        }
        BattleWork.SetBattleProgressState(BattleProgressState.START_WAVE);
        BattleWork.SetCurrentWaveIndex(ExtendCommandData.ReadyWaveIndex);
        BattleWork.SetTargetting(ExtendCommandData.RandomSeed);
        BattleWork.SendSnapshotToServer(true);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SendStartWaveEvent(BattleWork.CurrentWaveIndex);
        onComplete(null);
    }
}
