namespace Velto;

/// <summary>The rules of hunts: four players beat the same enemies, each for his own score. Nobody is out for good.</summary>
public partial class BattleHuntWork : BaseBattleWork
{
    List<string>? _initeCompleteUserIdList;

    public static BattleHuntWork? Instance => Current as BattleHuntWork;

    public BattleHuntAi BattleAi { get; private set; } = null!;

    public override void Init(OnMissionComplete? onMissionComplete)
    {
        base.Init(onMissionComplete);
        Use(new BattleHuntSkillUtils(), BattleAi = Object.Get<BattleHuntAi>()!);
        BattleSkill.OnApplyCharacterSkillResult += OnApplyCharacterSkillResult;
        _huntScoreRateData = null;
        _initeCompleteUserIdList = [];
    }

    public override void StartAi() => StartAi(BattleAi);

    public override void StopAi() => BattleAi.StopAi();

    protected override bool IsAlwaysAcceptCommand(CommandType commandType) =>
        commandType == CommandType.HUNT_CONTINUE || base.IsAlwaysAcceptCommand(commandType);

    protected override async Routine _StartBattle(
        string questId,
        string deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? battleId,
        string? eventScheduleId,
        Action<StartBattleResult>? onComplete
    )
    {
        var result = new StartBattleResult();
        var (goesOn, matchingType) = await FindOwnBattle(result, autoMatchingType);
        if (goesOn)
        {
            var start = await Answer.Of<IBattleData>(done =>
                ExecuteStartBattle(questId, deckId, RunningBattleId, eventScheduleId ?? "hunt-test", matchingType, done)
            );
            // Whoever is late has less time to hunt.
            BattleDateTime.StartTime();
            if (await GoesOn(result, start.BattleStartResponseType, start.BattleStatus))
            {
                BattleId = start.BattleId;
                MeetOthers();
                if (!await EnterRoom(start, result))
                    return;
            }
        }
        onComplete?.Invoke(result);
    }

    public void ExecuteStartBattle(
        string questId,
        string deckId,
        string? battleId,
        string eventScheduleId,
        AutoMatchingType autoMatchingType,
        Action<IBattleData> onSucess
    )
    {
        if (battleId is not null)
            BattleApiConnection.ExecuteRestart(battleId, onSucess, FewTries, OnMissionComplete);
        else
            BattleApiConnection.ExecuteStart(questId, deckId, autoMatchingType, eventScheduleId, onSucess, FewTries, OnMissionComplete);
    }

    public override void ExecuteWaveStart(Action? onSuccess)
    {
        if (IsHost)
            BattleApiConnection.ExecuteWaveStart(BattleId, onSuccess, null, null);
    }

    // ---- everybody begins at the same time

    public bool IsAllUserInitComplete => _initeCompleteUserIdList?.Count == VeltoConfig.INGAME_USER_COUNT;

    /// <summary>Tells the others that this player is ready.</summary>
    public void HuntInitComplete(Action? onComplete) =>
        BattleCommandManager.SendHuntInitCompleteEvent(MyUserId, null, onComplete, ManyRetries);

    public void SetInitCompleteUserId(string userId)
    {
        _initeCompleteUserIdList ??= [];
        if (!_initeCompleteUserIdList.Contains(userId))
            _initeCompleteUserIdList.Add(userId);
    }

    public override BattleSnapshotDto GetBattleSnapshotDto(bool nextWave)
    {
        var snapshot = base.GetBattleSnapshotDto(nextWave);
        snapshot.HuntInitCompleteUserList = _initeCompleteUserIdList is null ? null : [.. _initeCompleteUserIdList];
        return snapshot;
    }

    public override void ApplySnapshot(BattleSnapshotDto snapshot)
    {
        base.ApplySnapshot(snapshot);
        _initeCompleteUserIdList = snapshot.HuntInitCompleteUserList is { } ready ? [.. ready] : null;
    }

    public int GetHuntEntryTime() => VeltoCommonSetting.battle.HUNT_ENTRY_TIME;

    public int GetBattleScoreHideBossHpPercent() => VeltoCommonSetting.battle.BATTLE_SCORE_HIDE_BOSS_HP_PERCENT;

    public int GetNearHuntScore() => VeltoCommonSetting.battle.NEAR_HUNT_SCORE;

    // ---- going on costs nothing but time

    public override void Continue(Action onComplete) =>
        BattleCommandManager.SendHuntContinueCommand(MyUserId, null, onComplete, ManyRetries);

    protected override void OnDeadIndividualProcess(BattleCharacter deadBattleChara)
    {
        if (IsHost && deadBattleChara.IsPlayer() && deadBattleChara.BattleUser is { IsNpc: true, IsDead: true } user)
            GetUp(user);
    }

    protected override string LeaveUserTag => "OnPalloRoomLeaveUser";

    protected override void TakeOver(BattleUser user)
    {
        if (user.IsDead)
            GetUp(user);
        else
            base.TakeOver(user);
    }

    void GetUp(BattleUser user) => BattleCommandManager.SendHuntContinueCommand(user.Id, null, null, ManyRetries);

    // The first wave waits for all players, not for the host.
    protected override bool IsReadyWaveDue => BattleProgressState is BattleProgressState.CLEAR_WAVE or BattleProgressState.BATTLE_RESTART;
}
