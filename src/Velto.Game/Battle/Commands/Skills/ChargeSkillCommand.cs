namespace Velto;

/// <inheritdoc cref="ChargeSkillCommandData"/>
public sealed class ChargeSkillCommand : SkillCommand<IChargeSkillCommandData>
{
    bool IsPassive => ExtendCommandData.PassiveSkillId is not null;

    public IBattleSkillResult? GetChargeSkillResult() => Result;

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    protected override IBattleSkillResult? GetResult() =>
        BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is not { } character ? null
        : IsPassive ? BattleWork.ExecuteCharacterPassiveChargeSkill(character, ExtendCommandData)
        : BattleWork.ExecuteChargeSkill(character, ExtendCommandData);

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetChargeSkillResult() is { } result)
        {
            if (!IsPassive)
                result.ExecuteBattleCharacter.ChargeSkill.GetSafeValue(ExtendCommandData.ExecuteSkillIndex)?.UseSkill();
            _deadCharacters = BattleWork.ApplySkillResult(result);
        }
        onComplete(null);
    }
}
