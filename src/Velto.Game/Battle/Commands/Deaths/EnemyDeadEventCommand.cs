namespace Velto;

/// <summary>An enemy died for one member: it must for all.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class EnemyDeadEventData : IEnemyDeadEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.ENEMY_DEAD;

    public string DeadEnemyCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[EnemyDeadEventData: Id={Id}, SenderUserId={SenderUserId}, DeadEnemyCharacterId={DeadEnemyCharacterId}]";
}

/// <inheritdoc cref="EnemyDeadEventData"/>
public interface IEnemyDeadEventData : ICommandData
{
    string DeadEnemyCharacterId { get; }
}

public sealed class EnemyDeadEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IEnemyDeadEventData, EnemyDeadEventCommand>(battleWork)
{
    public EnemyDeadEventData CreateCommandData(string deadEnemyCharacterId) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            DeadEnemyCharacterId = deadEnemyCharacterId,
        };
}

/// <inheritdoc cref="EnemyDeadEventData"/>
public sealed class EnemyDeadEventCommand : BaseCommand<IEnemyDeadEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        // Everybody tells of a death, but only the host may settle one that others have not seen.
        if (
            ExtendCommandData.SenderUserId == BattleWork.HostUserId
            && BattleWork.CurrentEnemyParty.GetBattleCharacter(ExtendCommandData.DeadEnemyCharacterId) is { } enemy
            && enemy.IsAlive()
        )
        {
            enemy.Death();
            Log.Error(
                $"enemyCharacter is not dead ! enemyCharacterId : {enemy.Id} senderUserId : {ExtendCommandData.SenderUserId} myUserId : {BattleWork.MyUserId}"
            );
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
