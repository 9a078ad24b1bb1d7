/*
 * Tells the members that one of them has finished loading a hunt. The factory writes that member's
 * id into a record, and the command hands it to the running BattleHuntWork. Unlike the hunt
 * continue command, this one is also marked as an ICommandEvent.
 */
namespace Velto;

/// <summary>A member of a hunt has loaded everything.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class HuntInitCompleteEventData : IHuntInitCompleteEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.HUNT_INIT_COMPLETE;

    public string Id { get; set; }
    public string InitCompleteUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[HuntInitCompleteEventData: Id={Id}, SenderUserId={SenderUserId}, InitCompleteUserId={InitCompleteUserId}]";
}

/// <inheritdoc cref="HuntInitCompleteEventData"/>
public interface IHuntInitCompleteEventData : ICommandData
{
    string InitCompleteUserId { get; }
}

public sealed class HuntInitCompleteEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IHuntInitCompleteEventData, HuntInitCompleteEventCommand>(battleWork)
{
    public HuntInitCompleteEventData CreateCommandData(string initCompleteUserId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            InitCompleteUserId = initCompleteUserId,
        };
}

/// <inheritdoc cref="HuntInitCompleteEventData"/>
public sealed class HuntInitCompleteEventCommand : BaseCommand<IHuntInitCompleteEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Goes through the static Instance and not through the command's own BattleWork; with no
        // hunt there, the id is dropped without an error.
        BattleHuntWork.Instance?.SetInitCompleteUserId(ExtendCommandData.InitCompleteUserId);
        // Reached whether or not a hunt took the id; null means no error.
        onComplete(null);
    }

    /// <summary>
    /// ExecuteCommand has done the work by now, so this step only reports success.
    /// </summary>
    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
