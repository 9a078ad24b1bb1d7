namespace Velto;

public abstract partial class BaseBattleWork
{
    public void SetCurrentWaveIndex(int waveIndex) => BattleData.CurrentWaveIndex = waveIndex;

    public bool IsLastWave() => IsLastWave(CurrentWaveIndex);

    public bool IsLastWave(int targetWaveIndex) => targetWaveIndex + 1 >= WaveCount;

    public BattleParty GetEnemyParty(int waveIndex) => Stage.Waves[waveIndex].EnemyParty;

    public void IncrementWaveIndex(int currentIndex)
    {
        if (CurrentEnemyParty.IsDead())
            BattleData.IncrementWave(currentIndex);
    }

    /// <summary>Ends the battle for this member alone.</summary>
    public void BattleStop(OnSent? onComplete = null)
    {
        if (IsHost)
        {
            StopAi();
            StopBattleStatusCheck();
        }
        BattleDateTime.StopTime();
        _isStopRetry = true;
        if (BattleCommandManager is null)
            return;
        BattleCommandManager.ClearCommandQueue();
        BattleCommandManager.LeaveRoom(onComplete);
    }

    /// <summary>The host reports a beaten wave, with the battle as it stands, so that nobody loses it who isn't there.</summary>
    public virtual void WaveComplete(Action<bool>? onComplete)
    {
        if (!IsHost || IsForceTutorialMode)
        {
            onComplete?.Invoke(true);
            return;
        }
        var elapsedTime = GetElapsedTimeMilliSecond();
        var isLast = IsLastWave();
        if (isLast)
            SetBattleEnd(BattleEndState.WAVE_COMPLETE, elapsedTime);
        ReportWave(WaveEnd(elapsedTime), GetBattleSnapshotDto(!isLast), onComplete, WhileHost(ManyTries, () => onComplete?.Invoke(true)));
    }

    /// <summary>Once more, from what was kept of the end of a battle: the report may not have reached the server.</summary>
    protected void WaveCompleteRecovery(BattleEndStatus battleEndStatus, Action<bool> onComplete) =>
        ReportWave(battleEndStatus, null, onComplete, ManyTries);

    protected virtual void ReportWave(BattleEndStatus end, BattleSnapshotDto? snapshot, Action<bool>? onComplete, OnFail onFail) =>
        BattleApiConnection.ExecuteWaveComplete(
            battleId: end.BattleId,
            clearWaveIndex: end.LastWaveCount,
            battleUsers: PlayerParty?.BattleUsers ?? [],
            maxDamage: end.MaxDamage,
            maxDamageUserId: end.MaxDamageUserId,
            totalCurrentHp: end.TotalCurrentHp,
            totalMaxHp: end.TotalMaxHp,
            breakCount: end.BreakCount,
            maxComboCount: end.MaxComboCount,
            mvpUserTotalDamage: end.MvpTotalDamage,
            mvpUserId: end.MvpUserId,
            snapshot: snapshot,
            elapsedTime: end.ElapsedTime,
            totalDamageInfo: end.TotalDamages,
            scoreInfo: end.ScoreInfos,
            scoreUpBonus: end.ScoreBonus,
            onSuccess: onComplete,
            onFail: onFail,
            onMissionComplete: OnMissionComplete
        );

    BattleUserTotalDamage[] TotalDamages() =>
        [
            .. PlayerParty.BattleUsers.Select(user => new BattleUserTotalDamage
            {
                BattleUserId = user.Id,
                TotalDamage = BattleData.GetTotalDamage(user.Id),
            }),
        ];

    BattleUserScoreInfo[] ScoreInfos() =>
        [
            .. PlayerParty.BattleUsers.Select(user => new BattleUserScoreInfo
            {
                BattleUserId = user.Id,
                MaxDamage = BattleData.GetMaxDamage(user.Id),
                ScoreTotalHp = BattleData.GetTotalCurrentHp(user.Id),
                BattleScore = user.BattleScore,
            }),
        ];

    /// <summary>What fell since this player joined.</summary>
    public IReward[] GetCurrentTotalDropRewards()
    {
        var fallen = Stage
            .Waves.Take(CurrentWaveIndex)
            .Skip(BattleData.ParticipationIndex)
            .SelectMany(static wave => wave.EnemyParty.GetBattleCharacters(false))
            .Concat(CurrentEnemyParty.GetDeadCharacters());
        return [.. fallen.SelectMany(static enemy => enemy.DropRewards ?? [])];
    }
}
