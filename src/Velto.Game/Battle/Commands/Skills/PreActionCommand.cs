namespace Velto;

/// <inheritdoc cref="PreActionCommandData"/>
public sealed class PreActionCommand : BaseCommand<IPreActionCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var state = (BattleActionState)ExtendCommandData.ExecuteActionState;
        if (
            BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character
            && character.IsAlive()
            && !character.IsCanNotAct()
            && !(state == BattleActionState.SPECIAL_SKILL && character.IsSpecialSeal)
            && !(state == BattleActionState.CHARGE_SKILL && character.IsChargeSkillSeal)
        )
            character.ChangeBattleActionState(state);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
