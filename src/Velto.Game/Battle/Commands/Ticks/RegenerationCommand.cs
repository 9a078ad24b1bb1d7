namespace Velto;

/// <inheritdoc cref="RegenerationCommandData"/>
public sealed class RegenerationCommand : BaseCommand<IRegenerationCommandData>
{
    BattleCharacter? Target => BattleWork.GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId);

    public int GetRegenerationValue() => Target?.GetRegenerationValue() ?? 0;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        Target?.ApplyRegenerationResult();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
