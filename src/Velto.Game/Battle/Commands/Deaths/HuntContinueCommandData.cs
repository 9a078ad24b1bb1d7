/*
 * Record that names the player who continues a hunt; ExecuteUserId may differ from SenderUserId,
 * since the factory takes the first from its caller and the second from the local battle.
 */
#nullable disable
namespace Velto;

/// <summary>A beaten player goes on hunting.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class HuntContinueCommandData : IHuntContinueCommandData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.HUNT_CONTINUE;

    public string ExecuteUserId { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[HuntContinueCommandData: Id={Id}, SenderUserId={SenderUserId}, ExecuteUserId={ExecuteUserId}]";
}
