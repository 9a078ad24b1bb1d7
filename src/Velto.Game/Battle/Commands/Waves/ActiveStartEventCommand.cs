/*
 * Marks a member as playing for himself and, while the battle is running, prepares both sides for
 * the fight. The factory names the local user as the one who starts. The command first updates the
 * users, then stops early unless the state is BATTLE; otherwise it may start the AI and
 * initialises players before enemies.
 */
namespace Velto;

/// <summary>A member has begun to fight.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ActiveStartEventData : IActiveStartEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.ACTIVE_START;

    public string ActiveStartUserId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ActiveStartEventData: Id={Id}, SenderUserId={SenderUserId}, ActiveStartUserId={ActiveStartUserId}]";
}

/// <inheritdoc cref="ActiveStartEventData"/>
public interface IActiveStartEventData : ICommandData
{
    string ActiveStartUserId { get; }
}

public sealed class ActiveStartEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IActiveStartEventData, ActiveStartEventCommand>(battleWork)
{
    public ActiveStartEventData CreateCommandData() =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ActiveStartUserId = _battleWork.MyUserId,
        };
}

/// <inheritdoc cref="ActiveStartEventData"/>
public sealed class ActiveStartEventCommand : BaseCommand<IActiveStartEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        var userId = ExtendCommandData.ActiveStartUserId;
        // He may be ready only when the wave is over. Then he says so again in the next one, and nobody must begin before it does.
        var isFighting = BattleWork.BattleProgressState == BattleProgressState.BATTLE;
        // An unknown user is passed over, but the initialisation below still runs.
        if (players.GetBattleUser(userId) is { } user)
        {
            user.PlayHimself(isFighting);
            // When the host himself starts, the same flag goes to all users of the party, himself
            // included.
            if (userId == BattleWork.HostUserId)
                foreach (var other in players.BattleUsers)
                    other.FollowHost(isFighting);
        }
        if (!isFighting)
        {
            onComplete(null);
            return;
        }
        // The AI runs on the host's machine, and also on that of a member who plays on auto.
        if (!BattleWork.IsTutorialMode && (BattleWork.IsHost || BattleWork.MyBattleUser.IsAuto))
            BattleWork.StartAi();

        // Copied into an array so that both loops see the same characters, even if the party
        // changes in between.
        BattleCharacter[] characters = [.. players.GetBattleCharacters(false)];
        foreach (var character in characters)
            character.BattleStartInitialization();
        // A separate loop, so each character has had his own start initialisation before the first
        // of these calls.
        foreach (var character in characters)
            BattleWork.ActiveStartInitialization(character);
        // Enemies follow the same two passes, after the players are done.
        var enemies = BattleWork.CurrentEnemyParty.GetActiveBattleCharacters();
        foreach (var enemy in enemies)
            enemy.BattleStartInitialization();
        foreach (var enemy in enemies)
            BattleWork.ActiveStartInitialization(enemy);
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
