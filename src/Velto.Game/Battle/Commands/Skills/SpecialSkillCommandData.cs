#nullable disable
namespace Velto;

/// <summary>The special skills of all who wait for each other.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SpecialSkillCommandData : ISpecialSkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SPECIAL_SKILL;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SpecialSkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, RandomSeed={RandomSeed}]";
}
