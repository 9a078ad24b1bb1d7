/*
 * Lets a beaten player of a hunt fight on. The factory puts the user's id into a record; the
 * command, when carried out, looks that user up in the player party and continues the hunt for
 * them. The host then sends the server a snapshot, and completion adds no work of its own.
 */
namespace Velto;

/// <summary>A beaten player goes on hunting.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class HuntContinueCommandData : IHuntContinueCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.HUNT_CONTINUE;

    public string ExecuteUserId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[HuntContinueCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteUserId={ExecuteUserId}]";
}

/// <inheritdoc cref="HuntContinueCommandData"/>
public interface IHuntContinueCommandData : ICommandData
{
    string ExecuteUserId { get; }
}

public sealed class HuntContinueCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IHuntContinueCommandData, HuntContinueCommand>(battleWork)
{
    public HuntContinueCommandData CreateCommandData(string executeBattleUserId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ExecuteUserId = executeBattleUserId,
        };
}

/// <inheritdoc cref="HuntContinueCommandData"/>
public sealed class HuntContinueCommand : BaseCommand<IHuntContinueCommandData>
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // An id that matches no user, or a user who is still alive, skips the block and is not
        // treated as an error.
        if (BattleWork.PlayerParty.GetBattleUser(ExtendCommandData.ExecuteUserId) is { IsAlive: false } user)
        {
            user.ExecuteContinue();
            // Only the host reports, after the continue has been applied, and not once the battle
            // is over.
            if (BattleWork.IsHost && !BattleWork.IsOver())
                BattleWork.SendSnapshotToServer(true);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
