namespace Velto.InGame;

/// <inheritdoc cref="SpRegenerationCommandData"/>
public sealed class SpRegenerationCommand : BaseCommand<ISpRegenerationCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // The sender has given it to himself.
        if (ExtendCommandData.SenderUserId != BattleWork.MyUserId)
            BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId)?.IncrementSp(ExtendCommandData.AddSp);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
