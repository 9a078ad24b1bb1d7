/*
 * Brings fighters back to IDLE once a skill is over. The data names the fighter and the kind of
 * command that has ended, and that kind decides how far the change reaches. After a special skill
 * all who waited together are released and the cross wait ends; after any other skill only the
 * named fighter is touched. States that must outlast the skill are left as they are.
 */
namespace Velto;

/// <summary>A fighter has done with his skill.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SkillCompleteCommandData : ISkillCompleteCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SKILL_COMPLETE;

    public string ExecuteCharacterId { get; set; }
    /// <summary>
    /// The type of the skill command that has ended, not of this one, which is SKILL_COMPLETE.
    /// </summary>
    public int ExecuteCommandType { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SkillCompleteCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteCommandType={ExecuteCommandType}]";
}

/// <inheritdoc cref="SkillCompleteCommandData"/>
public interface ISkillCompleteCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
    int ExecuteCommandType { get; }
}

public sealed class SkillCompleteCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISkillCompleteCommandData, SkillCompleteCommand>(battleWork)
{
    public SkillCompleteCommandData CreateCommandData(string battleCharacterId, CommandType executeCommandType) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = battleCharacterId,
            ExecuteCommandType = (int)executeCommandType,
        };
}

/// <inheritdoc cref="SkillCompleteCommandData"/>
public sealed class SkillCompleteCommand : BaseCommand<ISkillCompleteCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // A special skill belongs to the whole waiting group, so ExecuteCharacterId isn't looked
        // at in this branch.
        if (ExtendCommandData.ExecuteCommandType == (int)CommandType.SPECIAL_SKILL)
        {
            // Goes through the waiting characters before the wait is ended below. Whoever defends
            // or regenerates SP by now goes on doing so.
            foreach (var character in BattleWork.PlayerParty.CrossWaitCharacters)
                if (character.ActionState is not (BattleActionState.DEFENSE or BattleActionState.SP_REGENERATION))
                    character.ChangeBattleActionState(BattleActionState.IDLE);
            // Ends the wait even if no state was changed in the loop.
            BattleWork.PlayerParty.CrossWaitEnd();
        }
        else if (
            BattleWork.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is
            {
                // The pattern fails on null too, so an unknown id changes nothing. Unlike above,
                // the wait goes on here: a fighter in CROSS_WAIT_CHILD whose charge skill ends
                // stays there, where IDLE would take it out of its waiting state.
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
