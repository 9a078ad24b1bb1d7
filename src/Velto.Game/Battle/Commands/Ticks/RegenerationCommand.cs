/*
 * Lets one character recover health by way of a command. The factory stores only the target's id;
 * the amount comes from the character's own state when it is asked for or applied. Nothing is kept
 * between the steps, so each use looks the target up afresh.
 */
namespace Velto;

/// <summary>A fighter recovers some health.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class RegenerationCommandData : IRegenerationCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.REGENERATION;

    public string Id { get; set; }
    public string SenderUserId { get; set; }
    public string TargetBattleCharacterId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[RegenerationCommandData: Id={Id}, SenderUserId={SenderUserId}, TargetBattleCharacterId={TargetBattleCharacterId}]";
}

/// <inheritdoc cref="RegenerationCommandData"/>
public interface IRegenerationCommandData : ICommandData
{
    string TargetBattleCharacterId { get; }
}

public sealed class RegenerationCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IRegenerationCommandData, RegenerationCommand>(battleWork)
{
    public RegenerationCommandData CreateCommandData(string targetBattleCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            TargetBattleCharacterId = targetBattleCharacterId,
        };
}

/// <inheritdoc cref="RegenerationCommandData"/>
public sealed class RegenerationCommand : BaseCommand<IRegenerationCommandData>
{
    /// <summary>
    /// Looked up on each access and null when the id is unknown.
    /// </summary>
    BattleCharacter? Target => BattleWork.GetBattleCharacter(ExtendCommandData.TargetBattleCharacterId);

    /// <summary>
    /// Asks the character as he is now, so a call after execution may differ from one before it.
    /// Gives 0 without a target.
    /// </summary>
    public int GetRegenerationValue() => Target?.GetRegenerationValue() ?? 0;

    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Without a target nothing is healed, and the command still completes without an error.
        Target?.ApplyRegenerationResult();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
