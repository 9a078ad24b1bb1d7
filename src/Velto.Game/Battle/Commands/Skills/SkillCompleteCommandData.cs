/*
 * Holds whose skill is over and of which kind it was. SkillCompleteCommandFactory fills it in and
 * SkillCompleteCommand reads it through ISkillCompleteCommandData.
 */
#nullable disable
namespace Velto;

/// <summary>A fighter has done with his skill.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SkillCompleteCommandData : ISkillCompleteCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SKILL_COMPLETE;

    public string ExecuteCharacterId { get; set; }
    /// <summary>
    /// The CommandType of the ended skill as a number; SPECIAL_SKILL releases the whole waiting
    /// group.
    /// </summary>
    public int ExecuteCommandType { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SkillCompleteCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteCommandType={ExecuteCommandType}]";
}
