/*
 * Announces that the local user is ready to join a wave. The factory puts his id into the data
 * both as sender and as joining user. The command itself changes nothing and reports completion in
 * both steps, so any effect has to come from whoever observes the event.
 */
namespace Velto;

/// <summary>A member who came late is ready for the wave.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class JoinWaveEventData : IJoinWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.JOIN_WAVE;

    public string Id { get; set; }
    public string JoinUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[JoinWaveEventData: Id={Id}, SenderUserId={SenderUserId}, JoinUserId={JoinUserId}]";
}

/// <inheritdoc cref="JoinWaveEventData"/>
public interface IJoinWaveEventData : ICommandData
{
    string JoinUserId { get; }
}

public sealed class JoinWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IJoinWaveEventData, JoinWaveEventCommand>(battleWork)
{
    /// <summary>
    /// Takes no user id, so a member can announce only himself.
    /// </summary>
    public JoinWaveEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            JoinUserId = _battleWork.MyUserId,
        };
}

/// <inheritdoc cref="JoinWaveEventData"/>
public sealed class JoinWaveEventCommand : BaseCommand<IJoinWaveEventData>, ICommandEvent
{
    /// <summary>
    /// The callback must still be made, or the command would never be reported as done.
    /// </summary>
    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
