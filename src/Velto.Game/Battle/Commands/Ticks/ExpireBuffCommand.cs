namespace Velto;

/// <inheritdoc cref="ExpireBuffCommandData"/>
public sealed class ExpireBuffCommand : BaseCommand<IExpireBuffCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.GetBattleCharacter(ExtendCommandData.BattleCharacterId) is { } character)
            foreach (var id in ExtendCommandData.BuffIds ?? [])
                character.Buff.DeleteActiveBuff(id);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
