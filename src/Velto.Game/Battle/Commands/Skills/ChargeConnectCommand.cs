namespace Velto;

/// <inheritdoc cref="ChargeConnectCommandData"/>
public sealed class ChargeConnectCommand : BaseCommand<IChargeConnectCommandData>
{
    IBattleSkillResult? _commandResult;
    List<BattleCharacter>? _deadCharacters;

    /// <summary>Worked out once: what is shown is what happens.</summary>
    public IBattleSkillResult? GetChargeConnectResult()
    {
        if (
            _commandResult is not null
            || GameState.Utility.GetSkillDataFromMaster(ExtendCommandData.ReservedChargeConnectId) is not { } skill
        )
            return _commandResult;
        skill.Attribute = (Attribute)ExtendCommandData.ChargeConnectAttribute;
        return _commandResult = BattleLabyrinthWork.Instance!.ExecuteChargeSkill(
            BattleWork.MyBattleUser.GetConnectBattleCharacter(skill.Attribute),
            new ChargeConnectSkillData(skill, ExtendCommandData.IsSpecialChargeConnect),
            ExtendCommandData.RandomSeed
        );
    }

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetChargeConnectResult() is { } result)
            _deadCharacters = BattleWork.ApplySkillResult(result);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SendChangeCharactersForDead(_deadCharacters);
        onComplete(null);
    }
}
