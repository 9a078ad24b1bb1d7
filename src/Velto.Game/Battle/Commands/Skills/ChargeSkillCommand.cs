#nullable disable
namespace Velto;

/// <inheritdoc cref="ChargeSkillCommandData"/>
public sealed class ChargeSkillCommand : BaseCommand<IChargeSkillCommandData>
{
    IBattleSkillResult _commandResult;
    List<BattleCharacter> _deadCharacters;

    bool IsPassive => ExtendCommandData.PassiveSkillId is not null;

    /// <summary>Worked out once: what is shown is what happens.</summary>
    public IBattleSkillResult GetChargeSkillResult() => _commandResult ??= BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is not { } character ? null
        : IsPassive ? BattleWork.ExecuteCharacterPassiveChargeSkill(character, ExtendCommandData) : BattleWork.ExecuteChargeSkill(character, ExtendCommandData);

    protected override void ExecuteCommand(Action<CommandError> onComplete)
    {
        if (GetChargeSkillResult() is { } result)
        {
            if (!IsPassive) result.ExecuteBattleCharacter.ChargeSkill.GetSafeValue(ExtendCommandData.ExecuteSkillIndex)?.UseSkill();
            _deadCharacters = BattleWork.ApplySkillResult(result);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError> onComplete)
    {
        BattleWork.SendChangeCharactersForDead(_deadCharacters);
        BattleWork.SkillComplete(ExtendCommandData.SenderUserId, ExtendCommandData.ExecuteCharacterId, CommandType.CHARGE_SKILL);
        onComplete(null);
    }
}
