namespace Velto;

/// <inheritdoc cref="StartWaveEventData"/>
public sealed class StartWaveEventCommand : BaseCommand<IStartWaveEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SetBattleProgressState(BattleProgressState.BATTLE);
        BattleWork.ResetBattleActionState();
        BattleWork.ResetChainSkillGear();
        BattleWork.StartBattleStatusCheck();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
