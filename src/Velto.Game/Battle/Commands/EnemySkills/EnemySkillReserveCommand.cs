/*
 * Announces that an enemy will use a skill against a player. The factory records the enemy,
 * pattern, skill, target user and two times; the command finds the enemy in the current party and
 * stores them in its ReserveEnemySkillInfo. Nothing is done to the target here, as carrying out a
 * skill is the work of EnemySkillCommand.
 */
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
    /// The command passes this and ReserveTime on as they are and does not compare them, so their
    /// order is up to the sender.
    /// </summary>
    public long ExecuteTime { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public long ReserveTime { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    /// <summary>
    /// The text has an order of its own, with Id and SenderUserId first, and is no guide to the
    /// order in which members travel.
    /// </summary>
    public override string ToString() =>
        $"[EnemySkillReserveCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, AiPatternIndex={AiPatternIndex}, ExecuteSkillIndex={ExecuteSkillIndex}, TargetBattleUserId={TargetBattleUserId}, ExecuteTime={ExecuteTime}, ReserveTime={ReserveTime}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="EnemySkillReserveCommandData"/>
public interface IEnemySkillReserveCommandData : ICommandData
{
    int AiPatternIndex { get; }
    string ExecuteCharacterId { get; }
    int ExecuteSkillIndex { get; }
    long ExecuteTime { get; }
    int RandomSeed { get; }
    long ReserveTime { get; }
    string TargetBattleUserId { get; }
}

public sealed class EnemySkillReserveCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemySkillReserveCommandData, EnemySkillReserveCommand>(battleWork)
{
    /// <summary>
    /// The pattern index comes before the skill index and the reserve time before the execute time.
    /// Each pair shares a type, so swapped arguments would still compile.
    /// </summary>
    public EnemySkillReserveCommandData CreateCommandData(
        string executeBattleCharaId,
        int aiPatternIndex,
        int executeSkillIndex,
        string targetBattleUserId,
        long reserveTime,
        long executeTime
    ) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
            AiPatternIndex = aiPatternIndex,
            ExecuteSkillIndex = executeSkillIndex,
            TargetBattleUserId = targetBattleUserId,
            ReserveTime = reserveTime,
            ExecuteTime = executeTime,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="EnemySkillReserveCommandData"/>
public sealed class EnemySkillReserveCommand : BaseCommand<IEnemySkillReserveCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var data = ExtendCommandData;
        // An enemy that is not in the current party is passed over, and the command still reports
        // success.
        BattleWork
            .CurrentEnemyParty.GetBattleCharacter(data.ExecuteCharacterId)
            ?.ReserveEnemySkillInfo.Reserve(
                data.AiPatternIndex,
                data.ExecuteSkillIndex,
                data.TargetBattleUserId,
                data.ReserveTime,
                data.ExecuteTime
            );
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
