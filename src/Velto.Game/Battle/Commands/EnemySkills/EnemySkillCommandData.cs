/*
 * Record of one skill use by an enemy. The Kp in it is set on the enemy when a skill other than a
 * defence is carried out, and the seed travels with it for working out the result.
 */
#nullable disable
namespace Velto;

/// <summary>An enemy uses a skill or defends itself.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class EnemySkillCommandData : IEnemySkillCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.ENEMY_SKILL;

    /// <summary>
    /// With -1 the command leaves the pattern counts and cool-downs alone.
    /// </summary>
    public int ExecuteAiPatternIndex { get; set; }
    public string ExecuteCharacterId { get; set; }
    public int ExecuterCurrentKp { get; set; }
    public int ExecuteSkillIndex { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[EnemySkillCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, ExecuteSkillIndex={ExecuteSkillIndex}, ExecuteAiPatternIndex={ExecuteAiPatternIndex}, ExecuterCurrentKp={ExecuterCurrentKp}, RandomSeed={RandomSeed}]";
}
