/*
 * Holds what is sent when a wave's fight starts: its index, the sender and a random seed.
 */
#nullable disable
namespace Velto;

/// <summary>The fight of a wave begins.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class StartWaveEventData : IStartWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.START_WAVE;

    public CommandType CommandType { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public string SenderUserId { get; set; }
    public int StartWaveIndex { get; set; }

    /// <summary>
    /// Answers from the constant, so the type is right even where the settable CommandType was not
    /// filled in, as in the factory.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[StartWaveEventData: Id={Id}, CommandType={CommandType}, SenderUserId={SenderUserId}, StartWaveIndex={StartWaveIndex}, RandomSeed={RandomSeed}]";
}
