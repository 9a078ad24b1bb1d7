/*
 * Carries the cleared wave and the sender's time and scores, which replace the local values on
 * execution.
 */
#nullable disable
namespace Velto;

/// <summary>The enemies of a wave are beaten.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ClearWaveEventData : IClearWaveEventData
{
    public static readonly CommandType COMMAND_TYPE = CommandType.CLEAR_WAVE;

    public Dictionary<string, int> BattleScores { get; set; }
    public int ClearWaveIndex { get; set; }
    public float ElapsedTime { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    /// <summary>
    /// The dictionary prints as its type name, not its entries, and as nothing when null.
    /// </summary>
    public override string ToString() =>
        $"[ClearWaveEventData: Id={Id}, SenderUserId={SenderUserId}, ClearWaveIndex={ClearWaveIndex}, ElapsedTime={ElapsedTime}, BattleScores={BattleScores}]";
}
