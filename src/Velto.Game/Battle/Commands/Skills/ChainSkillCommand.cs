#nullable disable
namespace Velto;

/// <inheritdoc cref="ChainSkillCommandData"/>
public sealed class ChainSkillCommand : BaseCommand<IChainSkillCommandData>
{
    IBattleSkillResult _commandResult;
    List<BattleCharacter> _deadCharacters;

    /// <summary>Worked out once: what is shown is what happens.</summary>
    public IBattleSkillResult GetChainSkillResult() =>
        _commandResult ??= BattleWork.PlayerParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } character ? BattleWork.ExecuteChainSkill(character, ExtendCommandData) : null;

    protected override void ExecuteCommand(Action<CommandError> onComplete)
    {
        if (GetChainSkillResult() is { } result)
        {
            _deadCharacters = BattleWork.ApplySkillResult(result);
            result.ExecuteBattleCharacter.UpChainSkillGear();
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError> onComplete)
    {
        BattleWork.SendChangeCharactersForDead(_deadCharacters);
        BattleWork.SkillComplete(ExtendCommandData.SenderUserId, ExtendCommandData.ExecuteCharacterId, CommandType.CHAIN_SKILL);
        onComplete(null);
    }
}
