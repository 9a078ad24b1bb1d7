#nullable disable
namespace Velto;

/// <summary>A beaten player goes on.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ContinueCommandData : IContinueCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CHECK_CONTINUE_TOKEN;

    public string ContinueToken { get; set; }
    public string ExecuteUserId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ContinueCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteUserId={ExecuteUserId}, ContinueToken={ContinueToken}]";
}
