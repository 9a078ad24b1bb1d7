/*
 * Starts the check that follows when a host is leaving. The factory enters the local user as
 * sender, and whoever runs the command hands that sender to MigrationHostCheckRequest on his own
 * battle work. Its counterpart is the record that reports the change of host as complete.
 */
namespace Velto;

/// <summary>The host is about to drop out.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class MigrationHostEventData : IMigrationHostEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.MIGRATION_HOST;

    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[MigrationHostEventData: Id={Id}, SenderUserId={SenderUserId}]";
}

/// <inheritdoc cref="MigrationHostEventData"/>
public interface IMigrationHostEventData : ICommandData;

public sealed class MigrationHostEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IMigrationHostEventData, MigrationHostEventCommand>(battleWork)
{
    public MigrationHostEventData CreateCommandData() => new() { Id = CreateCommandGuid(), SenderUserId = _battleWork.MyUserId };
}

/// <inheritdoc cref="MigrationHostEventData"/>
public sealed class MigrationHostEventCommand : BaseCommand<IMigrationHostEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        Log.Info($"[MigrationHostEventCommand]ExecuteComand SenderUserId:{ExtendCommandData.SenderUserId}");
        // The sender himself is the subject here, as the record has no other user field. It must
        // therefore be made by the member it is about.
        BattleWork.MigrationHostCheckRequest(ExtendCommandData.SenderUserId);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
