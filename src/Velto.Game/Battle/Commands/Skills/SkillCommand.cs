namespace Velto;

/// <summary>Base of the commands by which fighters use skills.</summary>
public abstract class SkillCommand<T> : BaseCommand<T>
    where T : class, ICommandData
{
    IBattleSkillResult? _commandResult;
    protected List<BattleCharacter>? _deadCharacters;

    /// <summary>Worked out once: what is shown is what happens.</summary>
    protected IBattleSkillResult? Result => _commandResult ??= GetResult();
    protected abstract IBattleSkillResult? GetResult();
    protected abstract string ExecuteCharacterId { get; }

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.SendChangeCharactersForDead(_deadCharacters);
        BattleWork.SkillComplete(ExtendCommandData.SenderUserId, ExecuteCharacterId, ExtendCommandData.GetCommandType());
        onComplete(null);
    }
}
