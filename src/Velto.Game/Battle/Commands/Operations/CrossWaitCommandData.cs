#nullable disable
namespace Velto;

/// <summary>A character waits for the others to strike together, or no longer does.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class CrossWaitCommandData : ICrossWaitCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CROSS_WAIT;

    public string ExecuteCharacterId { get; set; }
    public string Id { get; set; }
    public bool IsCancel { get; set; }
    public bool IsChild { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[CrossWaitCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteCharacterId={ExecuteCharacterId}, IsCancel={IsCancel}, IsChild={IsChild}, RandomSeed={RandomSeed}]";
}
