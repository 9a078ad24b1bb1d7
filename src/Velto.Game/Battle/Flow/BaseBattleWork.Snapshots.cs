namespace Velto;

// The host keeps the server's copy of the battle fresh, for those who come back and for the next host.
public abstract partial class BaseBattleWork
{
    const long TicksPerSecond = 10_000_000;
    long _sendSnapshotTime,
        _snapshotAnswerTime;
    bool _isSendingSnapshot;

    public virtual BattleSnapshotDto GetBattleSnapshotDto(bool nextWave)
    {
        var waveIndex = CurrentWaveIndex + (nextWave ? 1 : 0);
        return new()
        {
            CurrentWaveIndex = waveIndex,
            AppVersion = BattleData.AppVersion,
            CommandAccept = _commandAccept,
            PlayerParty = PlayerParty.GetBattleSnapshotParty(),
            EnemyParty = GetEnemyParty(waveIndex).GetBattleSnapshotParty(),
            BattleTimeTicks = BattleDateTime.GetSnapshot(),
            BattleProgress = (int)BattleProgressState,
            LagTime = _lagTime,
        };
    }

    public virtual void ApplySnapshot(BattleSnapshotDto snapshot)
    {
        _commandAccept = snapshot.CommandAccept;
        SetCurrentWaveIndex(snapshot.CurrentWaveIndex);
        CurrentEnemyParty.ApplySnapshot(snapshot.EnemyParty);
        PlayerParty.ApplySnapshot(snapshot.PlayerParty);
        BattleData.AppVersion = snapshot.AppVersion;
        BattleProgressState = (BattleProgressState)snapshot.BattleProgress;
        BattleDateTime.ApplySnapshot(snapshot.BattleTimeTicks);
        _lagTime = snapshot.LagTime;
    }

    // ---- to the server

    void CheckAndSendSnapshot()
    {
        if (IsHost && BattleDateTime.GetNow() - _sendSnapshotTime >= VeltoConfig.INGAME_SNAPSHOT_SEND_INTERVAl_SEC * TicksPerSecond)
            SendSnapshotToServer(false);
    }

    public virtual void SendSnapshotToServer(bool force)
    {
        if (TakeSnapshotTurn(force))
            BattleApiConnection.ExecuteUpdateSnapshot(
                BattleId,
                PlayerParty,
                GetBattleSnapshotDto(false),
                SnapshotSent,
                SnapshotFailed,
                null
            );
    }

    /// <summary>One at a time, and not too often unless it matters. Whoever gets the turn ends it with the outcome.</summary>
    protected bool TakeSnapshotTurn(bool force)
    {
        if (IsForceTutorialMode || !IsHost || _isSendingSnapshot || !InternetReachability.IsReachable)
            return false;
        var sinceLast = BattleDateTime.GetNow() - _snapshotAnswerTime;
        if (!force && sinceLast < VeltoConfig.INGAME_SNAPSHOT_RESTRICTION_SEC * TicksPerSecond)
            return false;
        _isSendingSnapshot = true;
        return true;
    }

    protected void SnapshotSent()
    {
        _isSendingSnapshot = false;
        _sendSnapshotTime = _snapshotAnswerTime = BattleDateTime.GetNow();
    }

    // The next one is due as soon as it is allowed, since the time of the last good one stays.
    protected void SnapshotFailed(ErrorData error)
    {
        _isSendingSnapshot = false;
        _snapshotAnswerTime = BattleDateTime.GetNow();
    }

    public virtual void UpdateSnapshot(
        string battleId,
        BattleParty playerParty,
        BattleSnapshotDto snapshot,
        Action onSuccess,
        bool isNotError
    ) =>
        BattleApiConnection.ExecuteUpdateSnapshot(
            battleId,
            playerParty,
            snapshot,
            onSuccess,
            WhileHost(Tries(VeltoConfig.INGAME_API_RETRY_MAX_COUNT_PTN2, isNotError)),
            OnMissionComplete
        );

    protected void OnSkillFlashLearned(BattleCharacter character) => SendSnapshotToServer(false);

    // ---- from the server or the host

    protected virtual async Routine ApplySnapshotFromServerData(Action? onComplete)
    {
        if (await Answer.Of<BattleSnapshotDto?>(done => GetSnapshot(BattleData.BattleId, done)) is { } snapshot)
        {
            // Some may have been away when it was stored.
            foreach (var user in snapshot.PlayerParty.Users ?? [])
                user.IsActive = true;
            ApplySnapshot(snapshot);
            // Such a wait lasts for seconds only, and whoever began this one may be gone: then nobody would ever end it.
            PlayerParty.CancelAllCrossWait();
        }
        onComplete?.Invoke();
        await Wait.Frame;
    }

    protected virtual void GetSnapshot(string battleId, Action<BattleSnapshotDto?> onSuccess) =>
        BattleApiConnection.ExecuteGetSnapshot(battleId, onSuccess, FewTries, OnMissionComplete);

    void ExecuteSnapshotCommand(ISnapshotEventData data)
    {
        if (data.RequestUserId != MyUserId)
            return;
        foreach (var user in PlayerParty.BattleUsers)
            if (data.Snapshot.PlayerParty.Users?.Any(stored => stored.Id == user.Id) != true)
                Log.Error($"snapshot diff userId:{user.Id}");
        ApplySnapshot(data.Snapshot);
        BattleDateTime.StartTime();
    }

    // ---- what happened meanwhile, without showing it

    public void ApplyAllCommand(Action onComplete) => Run(_ApplyAllCommand(onComplete));

    async Routine _ApplyAllCommand(Action? onComplete)
    {
        while (DequeueCommand() is { } command)
        {
            if (IsOutOfPlace(command.CommandData))
                continue;
            command.ExecuteAndComplete(null);
            await Wait.Until(() => command.IsDone);
        }
        onComplete?.Invoke();
    }

    /// <summary>The snapshot holds everything up to that command.</summary>
    async Routine ApplyAllCommand(string latestApplyCommandId)
    {
        while (BattleCommandManager.DequeueCommandData() is { } record)
        {
            if (record.Id != latestApplyCommandId)
                continue;
            await _ApplyAllCommand(null);
            return;
        }
    }
}
