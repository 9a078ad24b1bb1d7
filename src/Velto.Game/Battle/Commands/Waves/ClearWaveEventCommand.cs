/*
 * Closes a finished wave and leads on to the next one or to the result. The factory records the
 * wave index, the elapsed time and the scores as the sender sees them. The command tidies up the
 * wave on players and battle work, takes over the sender's time and scores, and then either sets
 * the result state or advances the index and sends the ready event.
 */
namespace Velto;

/// <summary>The enemies of a wave are beaten.</summary>
/// <remarks>Members travel in this order.</remarks>
[ApiRecord]
public sealed partial class ClearWaveEventData : IClearWaveEventData
{
    /// <summary>
    /// Compared with the data's own members, this is fixed per type.
    /// </summary>
    public static readonly CommandType COMMAND_TYPE = CommandType.CLEAR_WAVE;

    public Dictionary<string, int>? BattleScores { get; set; }
    public int ClearWaveIndex { get; set; }
    public float ElapsedTime { get; set; }
    public string Id { get; set; }
    public string SenderUserId { get; set; }

    public CommandType GetCommandType() => COMMAND_TYPE;

    public override string ToString() =>
        $"[ClearWaveEventData: Id={Id}, SenderUserId={SenderUserId}, ClearWaveIndex={ClearWaveIndex}, ElapsedTime={ElapsedTime}, BattleScores={BattleScores}]";
}

/// <inheritdoc cref="ClearWaveEventData"/>
public interface IClearWaveEventData : ICommandData
{
    Dictionary<string, int>? BattleScores { get; }
    int ClearWaveIndex { get; }
    float ElapsedTime { get; }
}

public sealed class ClearWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IClearWaveEventData, ClearWaveEventCommand>(battleWork)
{
    /// <summary>
    /// Users are grouped by id because ToDictionary throws on a duplicate key. If one id appears
    /// with scores 10 and then 20, the last one, 20, is kept.
    /// </summary>
    public ClearWaveEventData CreateCommandData(int clearWaveIndex, float elapsedTime) =>
        new()
        {
            Id = CreateCommandGuid(),
            SenderUserId = _battleWork.MyUserId,
            ClearWaveIndex = clearWaveIndex,
            ElapsedTime = elapsedTime,
            BattleScores = _battleWork
                .PlayerParty.BattleUsers.GroupBy(user => user.Id)
                .ToDictionary(same => same.Key, same => same.Last().BattleScore),
        };
}

/// <inheritdoc cref="ClearWaveEventData"/>
public sealed class ClearWaveEventCommand : BaseCommand<IClearWaveEventData>, ICommandEvent
{
    protected override void ExecuteCommand(Action<CommandError?> onComplete)
    {
        var players = BattleWork.PlayerParty;
        // Set before the cleanup, so the calls below already run in the CLEAR_WAVE state.
        BattleWork.SetBattleProgressState(BattleProgressState.CLEAR_WAVE);
        players.CrossWaitEnd();
        foreach (var character in players.GetBattleCharacters(false))
            character.Buff.ClearDeletedIds();
        BattleWork.SpRegenerationEnd();
        BattleWork.ResetBattleActionState();
        foreach (var user in players.BattleUsers)
            user.EndWave();
        foreach (var character in players.GetBattleCharacters(true))
            character.ResetFlagByClearWave();
        BattleWork.SyncElapsedTime(ExtendCommandData.ElapsedTime);
        // The sender's scores replace the local ones. A user missing from the dictionary keeps his
        // score, and with a null dictionary all do.
        foreach (var user in players.BattleUsers)
            if (ExtendCommandData.BattleScores?.TryGetValue(user.Id, out var score) == true)
                user.SetBattleScore(score);

        // Judged by the index in the data, not by the local current wave.
        if (BattleWork.IsLastWave(ExtendCommandData.ClearWaveIndex))
            BattleWork.SetBattleProgressState(BattleProgressState.BATTLE_RESULT);
        else
        {
            // Must come first, because the next line reads CurrentWaveIndex to name the wave to
            // make ready.
            BattleWork.IncrementWaveIndex(ExtendCommandData.ClearWaveIndex);
            BattleWork.SendReadyWaveEvent(BattleWork.CurrentWaveIndex);
        }
        onComplete(null);
    }

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
