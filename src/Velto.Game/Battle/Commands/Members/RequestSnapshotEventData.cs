#nullable disable
namespace Velto;

/// <summary>A member asks the host for the whole battle.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class RequestSnapshotEventData : IRequestSnapshotEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.REQUEST_SNAPSHOT;

    public string Id { get; set; }
    public string RequestUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[RequestSnapshotEventData: Id={Id}, SenderUserId={SenderUserId}, RequestUserId={RequestUserId}]";
}
