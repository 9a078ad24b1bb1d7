/*
 * Provides a command that changes nothing and reports success in both of its steps.
 */
namespace Velto;

/// <summary>Asks for nothing.</summary>
[ApiRecord]
public sealed partial class EmptyCommandData : IEmptyCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.EMPTY;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[EmptyCommandData: Id={Id}, SenderUserId={SenderUserId}]";
}

/// <inheritdoc cref="EmptyCommandData"/>
public interface IEmptyCommandData : ICommandData;

/// <summary>Stands in for a command that came at the wrong time.</summary>
public sealed class EmptyCommand : BaseCommand<IEmptyCommandData>
{
    /// <summary>
    /// Handed to every caller of CreateCommand, so it must not hold anything that belongs to a
    /// single use.
    /// </summary>
    static readonly EmptyCommand _instance = new();

    /// <summary>
    /// Gives the command data to read, so ExtendCommandData is not null here; its Id and
    /// SenderUserId stay null.
    /// </summary>
    public EmptyCommand() => ExtendCommandData = new EmptyCommandData();

    public static EmptyCommand CreateCommand() => _instance;

    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
