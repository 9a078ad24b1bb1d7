/*
 * Announces that an enemy will use a skill against one character, where EnemySkillReserveCommand
 * names a whole user. The factory records the enemy, pattern, skill, target character and two
 * times; the command finds the enemy in the current party and stores them through
 * ReserveTargetChara. The target itself is neither looked up nor changed here.
 */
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
    public long ExecuteTime { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public long ReserveTime { get; set; }
    public string SenderUserId { get; set; }
    /// <summary>
    /// Holds the id of a character, not of a user. The same spelling runs through record,
    /// interface, factory and command, so a rename has to cover them all.
    /// </summary>
    public string TargetBattlCharacterId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    /// <summary>
    /// Prints Id and SenderUserId first, which is not the order in which the members travel.
    /// </summary>
    public override string ToString() =>
        $"[EnemySkillReserveTargetCharaCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, AiPatternIndex={AiPatternIndex}, ExecuteSkillIndex={ExecuteSkillIndex}, TargetBattlCharacterId={TargetBattlCharacterId}, ExecuteTime={ExecuteTime}, ReserveTime={ReserveTime}, RandomSeed={RandomSeed}]";
}

/// <inheritdoc cref="EnemySkillReserveTargetCharaCommandData"/>
public interface IEnemySkillReserveTargetCharaCommandData : ICommandData
{
    int AiPatternIndex { get; }
    string ExecuteCharacterId { get; }
    int ExecuteSkillIndex { get; }
    long ExecuteTime { get; }
    int RandomSeed { get; }
    long ReserveTime { get; }
    string TargetBattlCharacterId { get; }
}

public sealed class EnemySkillReserveTargetCharaCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemySkillReserveTargetCharaCommandData, EnemySkillReserveTargetCharaCommand>(battleWork)
{
    /// <summary>
    /// Takes the reserve time before the execute time, though the record declares them the other
    /// way round; both are long, so a swap would still compile.
    /// </summary>
    public EnemySkillReserveTargetCharaCommandData CreateCommandData(
        string executeBattleCharaId,
        int aiPatternIndex,
        int executeSkillIndex,
        string targetBattlCharacterId,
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
            TargetBattlCharacterId = targetBattlCharacterId,
            ReserveTime = reserveTime,
            ExecuteTime = executeTime,
            RandomSeed = CreateRandomSeed(),
        };
}

/// <inheritdoc cref="EnemySkillReserveTargetCharaCommandData"/>
public sealed class EnemySkillReserveTargetCharaCommand : BaseCommand<IEnemySkillReserveTargetCharaCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var data = ExtendCommandData;
        // Only the acting enemy must be in the current party; without it nothing is reserved, and
        // the command still reports success.
        BattleWork
            .CurrentEnemyParty.GetBattleCharacter(data.ExecuteCharacterId)
            ?.ReserveEnemySkillInfo.ReserveTargetChara(
                data.AiPatternIndex,
                data.ExecuteSkillIndex,
                data.TargetBattlCharacterId,
                data.ReserveTime,
                data.ExecuteTime
            );
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
