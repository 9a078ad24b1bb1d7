#nullable disable
namespace Velto;

/// <summary>A fighter defends himself, or no longer does.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class DefenseCommandData : IDefenseCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.DEFENSE;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }
    public int State { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[DefenseCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, State={State}, RandomSeed={RandomSeed}]";
}
