#nullable disable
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
