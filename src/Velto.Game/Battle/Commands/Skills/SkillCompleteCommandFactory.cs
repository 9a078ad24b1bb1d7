/*
 * Builds the notice that a skill is over, adding a command id and the own user as sender.
 */
namespace Velto;

public sealed class SkillCompleteCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISkillCompleteCommandData, SkillCompleteCommand>(battleWork)
{
    /// <summary>
    /// Give executeCommandType the type of the skill that ended, not SKILL_COMPLETE.
    /// </summary>
    public SkillCompleteCommandData CreateCommandData(string battleCharacterId, CommandType executeCommandType) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = battleCharacterId,
            ExecuteCommandType = (int)executeCommandType,
        };
}
