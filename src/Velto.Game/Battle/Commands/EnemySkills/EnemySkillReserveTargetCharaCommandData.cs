/*
 * Record of a skill that an enemy has announced against a single character. It has the same
 * members as the announcement against a player, except that the target is a character's id.
 */
#nullable disable
namespace Velto;

/// <summary>An enemy announces a skill against a character.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class EnemySkillReserveTargetCharaCommandData : IEnemySkillReserveTargetCharaCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.ENEMY_SKILL_RESERVE_TARGET_CHARA;

    public int AiPatternIndex { get; set; }
    public string ExecuteCharacterId { get; set; }
    public int ExecuteSkillIndex { get; set; }
    /// <summary>
    /// Stands before ReserveTime in the record, while the factory and the command handle the two
    /// the other way round; go by name, not by position.
    /// </summary>
    public long ExecuteTime { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public long ReserveTime { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattlCharacterId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[EnemySkillReserveTargetCharaCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, AiPatternIndex={AiPatternIndex}, ExecuteSkillIndex={ExecuteSkillIndex}, TargetBattlCharacterId={TargetBattlCharacterId}, ExecuteTime={ExecuteTime}, ReserveTime={ReserveTime}, RandomSeed={RandomSeed}]";
}
