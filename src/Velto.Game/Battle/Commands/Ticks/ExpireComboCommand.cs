/*
 * Ends the combo of the player party by way of a command. The factory stamps a data record with a
 * new id and the local user, and the command then calls the party held by the battle work. The
 * record names no character, because the combo belongs to the party as a whole.
 */
namespace Velto;

/// <summary>The combo of the players has ended.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ExpireComboCommandData : IExpireComboCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EXPIRE_COMBO;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[ExpireComboCommandData: Id={Id}, SenderUserId={SenderUserId}]";
}

/// <inheritdoc cref="ExpireComboCommandData"/>
public interface IExpireComboCommandData : ICommandData;

/// <summary>
/// Ties the data interface to the command type that executes it.
/// </summary>
public sealed class ExpireComboCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IExpireComboCommandData, ExpireComboCommand>(battleWork)
{
    public ExpireComboCommandData CreateCommandData() => new() { Id = CreateCommandGuid(), SenderUserId = _battleWork.MyUserId };
}

/// <inheritdoc cref="ExpireComboCommandData"/>
public sealed class ExpireComboCommand : BaseCommand<IExpireComboCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // The combo is ended before completion is reported, so whoever waits on the callback sees
        // the new state.
        BattleWork.PlayerParty.ExpireCombo();
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
