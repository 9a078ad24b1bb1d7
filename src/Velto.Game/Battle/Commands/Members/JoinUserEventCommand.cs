/*
 * Brings a joining member into the battle of whoever runs the command. The factory names the local
 * user as both sender and joiner. The execute step welcomes back a user the player party already
 * knows, or fetches an unknown one, sets him up and adds him. The complete step then has the
 * members other than the joiner send him a snapshot.
 */
namespace Velto;

/// <summary>A member has entered the room.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class JoinUserEventData : IJoinUserEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.JOIN_USER;

    public string Id { get; set; }
    public string JoinUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[JoinUserEventData: Id={Id}, SenderUserId={SenderUserId}, JoinUserId={JoinUserId}]";
}

/// <inheritdoc cref="JoinUserEventData"/>
public interface IJoinUserEventData : ICommandData
{
    string JoinUserId { get; }
}

public sealed class JoinUserEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IJoinUserEventData, JoinUserEventCommand>(battleWork)
{
    public JoinUserEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            JoinUserId = _battleWork.MyUserId,
        };
}

/// <inheritdoc cref="JoinUserEventData"/>
public sealed class JoinUserEventCommand : BaseCommand<IJoinUserEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var userId = ExtendCommandData.JoinUserId;
        // An entry marked as helper does not count as known, so that user is fetched like a new
        // one.
        if (BattleWork.PlayerParty.GetBattleUser(userId) is { IsHelper: false } known)
        {
            Welcome(known);
            LetGo(known);
            onComplete(null);
            return;
        }
        BattleWork.GetUsersInfo(
            BattleWork.BattleId,
            [userId],
            users =>
            {
                // With no user in the answer nobody is added, but the step still reports that it
                // is done, so that the queue is not held up.
                if (users.GetSafeValue(0) is { } joined)
                {
                    Welcome(joined);
                    foreach (var character in joined.BattleCharacters)
                        BattleWork.SettingDelegateBattleCharacter(character);
                    BattleWork.PlayerParty.AddBattleUser(joined);
                    // Comes after the user was added, so that LeaveUser meets him in the party.
                    LetGo(joined);
                }
                onComplete(null);
            }
        );
    }

    // He fights once he says that he is ready.
    void Welcome(BattleUser user)
    {
        user.Arrive();
        user.SetTargettingBattleUser(GetTargetUser());
        foreach (var character in user.BattleCharacters)
            character.SetTargettingBattleCharacter(GetTargetCharacter());
    }

    // He may have left again before his turn came: nobody would play for him.
    void LetGo(BattleUser user)
    {
        if (!BattleWork.IsOnlineUser(user))
            BattleWork.LeaveUser(user.Id);
    }

    BattleUser? GetTargetUser()
    {
        // The first living active enemy decides, else the first active one, else null. Of a dead A
        // and a living B it is B's user; if both are dead, A's.
        var enemies = BattleWork.CurrentEnemyParty.GetActiveBattleCharacters();
        return (Array.Find(enemies, static enemy => enemy.IsAlive()) ?? enemies.GetSafeValue(0))?.BattleUser;
    }

    BattleCharacter? GetTargetCharacter() => BattleWork.CurrentEnemyParty.GetAliveCharacters().FirstOrDefault();

    protected override void CompleteCommand(Action<CommandError?> onComplete)
    {
        // The joiner runs this too and must not send to himself. The Id of the join record goes
        // along as the request to be answered.
        if (ExtendCommandData.JoinUserId != BattleWork.MyBattleUser.Id)
            BattleWork.SendSnapshot(ExtendCommandData.JoinUserId, ExtendCommandData.Id);
        onComplete(null);
    }
}
