/*
 * Ends the break of an enemy in the current enemy party. The factory fills the data with the
 * enemy's id, and ExecuteCommand looks the enemy up, ends its break if that is allowed, and clears
 * its entry in SendExpireBreakHistory.
 */
namespace Velto;

/// <summary>An enemy recovers from its break.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ExpireBreakCommandData : IExpireBreakCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EXPIRE_BREAK;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ExpireBreakCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}]";
}

/// <inheritdoc cref="ExpireBreakCommandData"/>
public interface IExpireBreakCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
}

public sealed class ExpireBreakCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IExpireBreakCommandData, ExpireBreakCommand>(battleWork)
{
    /// <summary>
    /// Carries no seed, as nothing here is left to chance.
    /// </summary>
    public ExpireBreakCommandData CreateCommandData(string executeBattleCharaId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
        };
}

/// <inheritdoc cref="ExpireBreakCommandData"/>
public sealed class ExpireBreakCommand : BaseCommand<IExpireBreakCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // An id that isn't in the current enemy party changes nothing, and its history entry stays
        // too; the command still ends without an error.
        if (BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.ExecuteCharacterId) is { } enemy)
        {
            // While IsBreakIncrease is set the break goes on, yet the history entry below is
            // removed all the same.
            if (!enemy.IsBreakIncrease)
                enemy.ExpilreBreak();
            // By every member: each may be the next host.
            BattleWork.GetBattleData().SendExpireBreakHistory.Remove(enemy.Id);
        }
        onComplete(null);
    }

    /// <summary>
    /// All the work is done in ExecuteCommand, but the callback still has to be called.
    /// </summary>
    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
