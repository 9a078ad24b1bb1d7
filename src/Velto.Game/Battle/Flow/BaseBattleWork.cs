using R3;

namespace Velto;

/// <summary>The rules of one battle. Whatever the player, the computer or time decides goes out as a command and is done when it comes back.</summary>
/// <remarks>
/// Here: the battle's state. What may be done when: Commands. What is sent: Operations. Joining, Waves, End, Host, Snapshots, StatusCheck,
/// Deaths and SetUp hold the rest. The modes differ in what they override.
/// </remarks>
public abstract partial class BaseBattleWork : Component, IBattleWork
{
    protected static BattleApiConnection BattleApiConnection => ServiceContainer.ApiConnectionManager.BattleApiConnection;
    protected static BattleCommonApiConnection BattleCommonApiConnection => ServiceContainer.ApiConnectionManager.BattleCommonApiConnection;

    /// <summary>How far this member's clock is ahead of the host's.</summary>
    protected float _lagTime;
    protected bool _isStopRetry;
    string? _myUserId;
    Routine? _updateBattleStatusCheck;

    public event Action? OnStartMigrationHost;
    public event Action? OnCompleteMigrationHost;
    public event Action? OnMyUserDead;
    public event Action<string>? OnLeaveBattle;
    public event Action? OnDisconnect;
    public event EventHandler? TimeOutErrorHandler;
    public event EventHandler<CritEventArgs>? CriticalErrorHandler;

    public BattleProgressState BattleProgressState { get; protected set; }
    public bool IsSoloMode { get; protected set; }
    public BattleData BattleData { get; protected set; } = null!;
    public IBattleCommandManager BattleCommandManager { get; protected set; } = null!;
    public CommandFactoryManager CommandFactoryManager { get; protected set; } = null!;
    public BattleSkill BattleSkill { get; protected set; } = null!;
    public string BattleId { get; protected set; } = "";

    /// <summary>For a start: the battle that the player is in already, if any.</summary>
    protected string? RunningBattleId => BattleId.Length == 0 ? null : BattleId;

    public string? EventScheduleId { get; protected set; }
    public string? TutorialId { get; protected set; }
    public bool IsTutorialMode { get; protected set; }
    public bool IsForceTutorialMode { get; protected set; }
    public OnMissionComplete? OnMissionComplete { get; private set; }

    public virtual void Init(OnMissionComplete? onMissionComplete)
    {
        OnMissionComplete = onMissionComplete;
        _commandAccept = true;
        BattleProgressState = BattleProgressState.SETUP;
        _updateBattleStatusCheck = null;
        _sendSnapshotTime = _snapshotAnswerTime = 0;
        _isSendingSnapshot = _isStopRetry = false;
        TutorialId = null;
        IsForceTutorialMode = IsTutorialMode = false;
        _lagTime = 0;
    }

    public void SetBattleProgressState(BattleProgressState state) => BattleProgressState = state;

    public abstract void StartAi();
    public abstract void StopAi();

    /// <summary>The host's plays for all whom nobody steers, others only for the player himself.</summary>
    protected void StartAi(BaseBattleAi ai)
    {
        if (MyBattleUser is { } me && (IsHost || me.IsAuto))
            ai.StartAi(PlayerParty, CurrentEnemyParty, MyUserId, IsHost);
    }

    // ---- who and where

    /// <summary>Asked once: it stays what it was when the battle began.</summary>
    public string MyUserId => _myUserId ??= ServiceContainer.WorkManager.UserProfileDataManager.GetMyUserId();
    public virtual string? HostUserId => BattleData?.HostUserId;
    public virtual bool IsHost => !string.IsNullOrEmpty(HostUserId) && HostUserId == MyUserId;
    public virtual bool IsGuest => !IsHost;
    public string? QuestId => BattleData?.QuestData?.QuestId;
    public IQuestData QuestData => BattleData.QuestData;
    public Stage Stage => BattleData.Stage;
    public string? StageFieldId => Stage.FieldId;
    public int WaveCount => Stage.Waves.Length;
    public int CurrentWaveIndex => BattleData?.CurrentWaveIndex ?? 0;
    public Wave CurrentWave => Stage.Waves[CurrentWaveIndex];
    public string? CurrentWaveBgmId => string.IsNullOrEmpty(CurrentWave.BgmId) ? Stage.BgmId : CurrentWave.BgmId;
    public EnemyGrade CurrentEnemyGrade => CurrentWave.EnemyGrade;
    public BattleParty PlayerParty => BattleData?.Party!;
    public BattleParty CurrentEnemyParty => BattleData?.GetEnemyParty()!;
    public BattleUser MyBattleUser => PlayerParty?.GetBattleUser(MyUserId)!;
    public bool IsSkillFlashed => BattleData?.BattleMyScore?.IsSkillFlash == true;
    public bool IsForceSkillFlash => BattleData?.IsForceSkillFlash == true;
    public virtual BattleAiType AiType => BattleAiType.NONE;
    public virtual BattleAiTypeInfo? AiTypeInfo => null;
    public int CommandQueueCount => BattleCommandManager.CommandQueueCount;
    public Observable<ICommandData> OnEnqueueCommandDataObservable => BattleCommandManager.OnEnqueueCommandObservable;

    public BattleUser? GetBattleUser(string battleUserId) =>
        PlayerParty.GetBattleUser(battleUserId) ?? CurrentEnemyParty.GetActiveBattleUser(battleUserId);

    public BattleCharacter? GetBattleCharacter(string battleCharaId) => BattleData?.GetBattleCharacter(battleCharaId);

    public BattleUser GetMyBattleUser() => BattleData.Party.GetBattleUser(MyUserId)!;

    public BattleCharacter GetMyActiveBattleCharacter() => GetMyBattleUser().ActiveBattleCharacter;

    public BattleData GetBattleData() => BattleData;

    public void SetTalk() => BattleData?.SetTalk();

    public void IncrementWave(int currentIndex) => BattleData.IncrementWave(currentIndex);

    public int GetConinueConsumptionStone() => VeltoCommonSetting.battle.CONTINUE_CONSUMPTION_STONE;

    public int GetCurrentStoneCount() => ServiceContainer.WorkManager.UserStoneDataManager.GetCurrentStone(StonePointType.ALL);

    // ---- time

    public void BattleMainStart() => StartBattleStatusCheck();

    public void StartBattleStatusCheck() => _updateBattleStatusCheck ??= Run(UpdateBattleStatusCheck());

    public void StopBattleStatusCheck()
    {
        _updateBattleStatusCheck?.Stop();
        _updateBattleStatusCheck = null;
    }

    public float GetElapsedTime() => BattleDateTime.GetElapsedTime() - _lagTime;

    public long GetElapsedTimeMilliSecond() => GetElapsedTimeTicks() / 10_000;

    public long GetElapsedTimeTicks() => BattleDateTime.GetNow() - (long)(_lagTime * 10_000_000);

    /// <summary>From here on all members show the host's time.</summary>
    public void SyncElapsedTime(float elapsedTime) => _lagTime = BattleDateTime.GetElapsedTime() - elapsedTime;

    // ---- what ends a battle before its time

    public void TimeOutError() => OnTimeOutError();

    public void CriticalError(ErrorData error) => OnCriticalError(new CritEventArgs(error));

    public virtual void OnTimeOutError() => TimeOutErrorHandler?.Invoke(this, EventArgs.Empty);

    public virtual void OnCriticalError(CritEventArgs e) => CriticalErrorHandler?.Invoke(this, e);

    public virtual void SetBattlePause(bool pause) { }
}
