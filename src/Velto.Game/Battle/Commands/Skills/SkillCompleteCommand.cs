namespace Velto;

/// <inheritdoc cref="SkillCompleteCommandData"/>
public sealed class SkillCompleteCommand : BaseCommand<ISkillCompleteCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (ExtendCommandData.ExecuteCommandType == (int)CommandType.SPECIAL_SKILL)
        {
            foreach (var character in BattleWork.PlayerParty.CrossWaitCharacters)
                if (character.ActionState is not (BattleActionState.DEFENSE or BattleActionState.SP_REGENERATION))
                    character.ChangeBattleActionState(BattleActionState.IDLE);
            BattleWork.PlayerParty.CrossWaitEnd();
        }
        else if (
            BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is
            {
                ActionState: not (
                    BattleActionState.DEFENSE
                    or BattleActionState.CROSS_WAIT_PARENT
                    or BattleActionState.CROSS_WAIT_CHILD
                    or BattleActionState.SP_REGENERATION
                )
            } character
        )
            character.ChangeBattleActionState(BattleActionState.IDLE);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
