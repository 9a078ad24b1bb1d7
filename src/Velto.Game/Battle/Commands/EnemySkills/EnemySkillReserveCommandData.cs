/*
 * Record of a skill that an enemy has announced against a player. It holds who will act, with
 * which pattern and skill, against whom and when.
 */
#nullable disable
namespace Velto;

/// <summary>An enemy announces a skill against a player.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class EnemySkillReserveCommandData : IEnemySkillReserveCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.ENEMY_SKILL_RESERVE;

    public int AiPatternIndex { get; set; }
    public string ExecuteCharacterId { get; set; }
    public int ExecuteSkillIndex { get; set; }
    /// <summary>
    /// Declared apart from ReserveTime because members stand in alphabetical order; that order is
    /// also the one they travel in, so keep it when adding one.
    /// </summary>
    public long ExecuteTime { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public long ReserveTime { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[EnemySkillReserveCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, AiPatternIndex={AiPatternIndex}, ExecuteSkillIndex={ExecuteSkillIndex}, TargetBattleUserId={TargetBattleUserId}, ExecuteTime={ExecuteTime}, ReserveTime={ReserveTime}, RandomSeed={RandomSeed}]";
}
