/*
 * Tells the members that the change of host is over. The factory makes a record with a new id and
 * the local user as sender, and whoever runs the command calls MigrationHostComplete on his own
 * battle work. The record holds nothing else, and the command does not look at who sent it.
 */
namespace Velto;

/// <summary>A new host has taken over.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class MigrationHostCompleteEventData : IMigrationHostCompleteEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.MIGRATION_HOST_COMPLETE;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[MigrationHostCompleteEventData: Id={Id}, SenderUserId={SenderUserId}]";
}

/// <inheritdoc cref="MigrationHostCompleteEventData"/>
public interface IMigrationHostCompleteEventData : ICommandData;

public sealed class MigrationHostCompleteEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IMigrationHostCompleteEventData, MigrationHostCompleteEventCommand>(battleWork)
{
    public MigrationHostCompleteEventData CreateCommandData() => new() { Id = CreateCommandGuid(), SenderUserId = _battleWork.MyUserId };
}

/// <inheritdoc cref="MigrationHostCompleteEventData"/>
public sealed class MigrationHostCompleteEventCommand : BaseCommand<IMigrationHostCompleteEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        BattleWork.MigrationHostComplete();
        onComplete(null);
    }

    /// <summary>
    /// The execute step has done all the work, so this one just reports back, which it must do for
    /// the command to end.
    /// </summary>
    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
