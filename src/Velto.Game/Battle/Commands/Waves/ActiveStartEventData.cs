/*
 * Names the member who has begun to fight. ActiveStartUserId, not SenderUserId, decides whose
 * flags change and whether the host's start is passed on to the others.
 */
#nullable disable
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
