namespace Velto.InGame;

/// <inheritdoc cref="DefenseCommandData"/>
public sealed class DefenseCommand : BaseCommand<IDefenseCommandData>
{
    IBattleSkillResult? _commandResult;

    bool IsCancel => ExtendCommandData.State == (int)DefenseState.CANCEL;

    /// <summary>None when the fighter can't, or no longer wants to.</summary>
    public IBattleSkillResult? GetDefenseResult() =>
        _commandResult ??=
            !IsCancel && BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character
                ? BattleWork.ExecuteDefense(character)
                : null;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character)
        {
            if (IsCancel)
                EndGuard(character);
            else if (GetDefenseResult() is not null)
            {
                if (character.IsPlayer())
                    BattleWork.ApplyDefense(character);
                else
                    character.ChangeBattleActionState(BattleActionState.DEFENSE);
            }
        }
        onComplete(null);
    }

    // Its beginning may have been refused, or a blow have followed it: an end is sent whatever the sender knows.
    static void EndGuard(BattleCharacter character)
    {
        if (character.ActionState == BattleActionState.DEFENSE)
            character.ChangeBattleActionState(BattleActionState.IDLE);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
