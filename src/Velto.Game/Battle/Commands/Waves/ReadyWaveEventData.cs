/*
 * Holds what is sent to announce a coming wave: its index, the sender and a random seed.
 */
#nullable disable
namespace Velto;

/// <summary>A wave is about to begin.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ReadyWaveEventData : IReadyWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.READY_WAVE;

    public CommandType CommandType { get; set; }
    public string Id { get; set; }
    public int RandomSeed { get; set; }
    public int ReadyWaveIndex { get; set; }
    public string SenderUserId { get; set; }

    /// <summary>
    /// Answers from the constant, so the type is right even where the settable CommandType was not
    /// filled in, as in the factory.
    /// </summary>
    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ReadyWaveEventData: Id={Id}, CommandType={CommandType}, SenderUserId={SenderUserId}, ReadyWaveIndex={ReadyWaveIndex}, RandomSeed={RandomSeed}]";
}
