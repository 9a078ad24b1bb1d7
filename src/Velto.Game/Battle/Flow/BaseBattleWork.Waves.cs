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
    public void BattleStop(Action<bool>? onComplete = null)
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
        var total = BattleData.GetTotalCurrentHp();
        BattleApiConnection.ExecuteWaveComplete(
            BattleData.BattleId,
            CurrentWaveIndex,
            PlayerParty.BattleUsers,
            BattleData.GetMaxDamage(),
            BattleData.GetMaxDamageUserId(),
            total.TotalCurrentHp,
            total.TotalMaxHp,
            BattleData.GetBreakCount(),
            BattleData.GetMaxComboCount(),
            BattleData.GetMvpTotalDamage(),
            BattleData.GetMvpUserId(),
            GetBattleSnapshotDto(!isLast),
            elapsedTime,
            TotalDamages(),
            ScoreInfos(),
            BattleData.GetScoreBonus(CurrentWaveIndex),
            onComplete,
            WhileHost(ManyTries, () => onComplete?.Invoke(true)),
            OnMissionComplete
        );
    }

    /// <summary>Once more, from what was kept of the end of a battle: the report may not have reached the server.</summary>
    protected virtual void WaveCompleteRecovery(BattleEndStatus battleEndStatus, Action<bool> onComplete) =>
        BattleApiConnection.ExecuteWaveComplete(
            BattleId,
            battleEndStatus.LastWaveCount,
            null!,
            battleEndStatus.MaxDamage,
            battleEndStatus.MaxDamageUserId,
            battleEndStatus.TotalCurrentHp,
            battleEndStatus.TotalMaxHp,
            battleEndStatus.BreakCount,
            battleEndStatus.MaxComboCount,
            battleEndStatus.MvpTotalDamage,
            battleEndStatus.MvpUserId,
            null,
            battleEndStatus.ElapsedTime,
            battleEndStatus.TotalDamages,
            battleEndStatus.ScoreInfos,
            battleEndStatus.ScoreBonus,
            onComplete,
            ManyTries,
            OnMissionComplete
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
