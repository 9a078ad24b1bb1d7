/*
 * Announces that a character begins to gather SP, without changing the battle state. The factory
 * stores the character's id with a new command id and the local user. The command reports
 * completion at once in both steps, so it cannot hold up whatever waits for it.
 */
namespace Velto;

/// <summary>A character begins to gather SP.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class SpRegenerationStartCommandData : ISpRegenerationStartCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.SP_REGENERATION_START;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[SpRegenerationStartCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}]";
}

/// <inheritdoc cref="SpRegenerationStartCommandData"/>
public interface ISpRegenerationStartCommandData : ICommandData
{
    string ExecuteCharacterId { get; }
}

public sealed class SpRegenerationStartCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<ISpRegenerationStartCommandData, SpRegenerationStartCommand>(battleWork)
{
    /// <summary>
    /// Takes no amount, since none is known when the gathering begins.
    /// </summary>
    public SpRegenerationStartCommandData CreateCommandData(string executeBattleCharaId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteCharacterId = executeBattleCharaId,
        };
}

/// <inheritdoc cref="SpRegenerationStartCommandData"/>
public sealed class SpRegenerationStartCommand : BaseCommand<ISpRegenerationStartCommandData>
{
    // Only for the picture: what is gathered counts when it ends.
    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    /// <summary>
    /// Must still call back, or whoever waits for the completion would never hear of it.
    /// </summary>
    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
