/*
 * Builds wave-clear data with the sender's view of time and scores.
 */
namespace Velto;

public sealed class ClearWaveEventCommandFactory(IBattleWork battleWork)
    : BaseCommandFactory<IClearWaveEventData, ClearWaveEventCommand>(battleWork)
{
    /// <summary>
    /// Groups by user id so that a duplicate cannot make ToDictionary throw; the last score of an
    /// id wins.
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
