/*
 * Holds the join record as it is sent. Sender and joiner are separate fields, and the command goes
 * by the joiner. Nullable checks are off, so unset strings are null without a warning.
 */
#nullable disable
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
