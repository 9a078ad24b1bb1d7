#nullable disable
namespace Velto;

/// <summary>A member who came late is ready for the wave.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class JoinWaveEventData : IJoinWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.JOIN_WAVE;

    public string Id { get; set; }
    public string JoinUserId { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() => $"[JoinWaveEventData: Id={Id}, SenderUserId={SenderUserId}, JoinUserId={JoinUserId}]";
}
