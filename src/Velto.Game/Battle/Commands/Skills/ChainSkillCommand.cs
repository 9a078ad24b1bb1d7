namespace Velto;

/// <inheritdoc cref="ChainSkillCommandData"/>
public sealed class ChainSkillCommand : SkillCommand<IChainSkillCommandData>
{
    public IBattleSkillResult? GetChainSkillResult() => Result;

    protected override string ExecuteCharacterId => ExtendCommandData.ExecuteCharacterId;

    protected override IBattleSkillResult? GetResult() =>
        BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character
            ? BattleWork.ExecuteChainSkill(character, ExtendCommandData)
            : null;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        if (GetChainSkillResult() is { } result)
        {
            _deadCharacters = BattleWork.ApplySkillResult(result);
            result.ExecuteBattleCharacter.UpChainSkillGear();
        }
        onComplete(null);
    }
}
