namespace Velto;

/// <inheritdoc cref="ExpireComboCommandData"/>
public sealed class ExpireComboCommand : BaseCommand<IExpireComboCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.PlayerParty.ExpireCombo();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
