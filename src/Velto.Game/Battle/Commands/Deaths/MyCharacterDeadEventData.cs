#nullable disable
namespace Velto;

/// <summary>A character of a player died for one member: it must for all.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class MyCharacterDeadEventData : IMyCharacterDeadEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.My_CHARACTER_DEAD;

    public string DeadCharacterId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[MyCharacterDeadEventData: Id={Id}, SenderUserId={SenderUserId}, DeadCharacterId={DeadCharacterId}]";
}
