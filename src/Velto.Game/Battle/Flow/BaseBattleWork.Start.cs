using static Velto.BattleStatus;

namespace Velto;

// What the starts of all modes have in common: does a battle of his own wait for the player, does it still go on, and who is in its room?
public abstract partial class BaseBattleWork
{
    // Each game has its own thread, so that several can fight in one process.
    [ThreadStatic]
    static BaseBattleWork? _instance;

    /// <summary>The battle that this game is in.</summary>
    protected static BaseBattleWork? Current => _instance.Live;

    protected override void OnWake()
    {
        if (Current is null)
            _instance = this;
        else
            Object.Destroy();
        CommandFactoryManager = new(this);
        Screen.PauseChanged += OnApplicationPause;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
        Screen.PauseChanged -= OnApplicationPause;
    }

    /// <summary>A game without frames can neither lead nor answer: the others must not wait for it.</summary>
    void OnApplicationPause(bool pauseStatus) => BattleCommandManager?.ApplicationPause(pauseStatus);

    /// <summary>Gives the battle its skills and the one who decides for the computer. Each mode's mind uses what it knows of these.</summary>
    protected void Use(IBattleSkillUtils skills, BaseBattleAi ai)
    {
        BattleSkill = new(skills);
        ai.EnemySkillDelegate = EnemySKill;
        ai.EnemySKillReserveDelegate = EnemySKillReserve;
        ai.EnemySKillReserveTargetCharaDelegate = EnemySKillReserveTargetChara;
        ai.EnemyRetargettingDelegate = EnemyRetargetting;
        ai.EnemyRetargettingCharacterDelegate = EnemyRetargettingCharacter;
        ai.DefenseDelegate = Defense;
        ai.PreActionDelegate = PreAction;
        ai.ChangeCharacterDelegate = ChangeChara;
        ai.IsJoinRoomUserDelegate = IsJoinRoomUser;
        ai.ChainSkillDelegate = ChainSkill;
        ai.ChargeSkillDelegate = ChargeSkill;
        ai.CrossWaitDelegate = CrossWait;
        ai.SpRegenerationStartDelegate = SpRegenerationStart;
        ai.SpRegenerationEndDelegate = SpRegenerationEnd;
    }

    // ---- the battle that the player left

    /// <summary>Whether others may have fought a battle to its end without him.</summary>
    protected virtual bool CanMissBattle => true;

    /// <summary>False when there is nothing to begin: the result tells why. His own battle goes before any other, with its own kind of matching.</summary>
    protected async Routine<(bool GoesOn, AutoMatchingType MatchingType)> FindOwnBattle(
        StartBattleResult result,
        AutoMatchingType matchingType
    )
    {
        SetBattleProgressState(BattleProgressState.SETUP);
        BattleDateTime.Init();
        result.IsSuccess = true;
        result.InvalidUserToken = !await Answer.Of<bool>(ServiceContainer.VeltoNativePlatformManager.CheckUserToken);
        if (result.InvalidUserToken)
            return (false, matchingType);

        var own = await Answer.Of<BattleResult?>(done => BattleCommonApiConnection.ExecuteUserGetBattle(done, FewTries, OnMissionComplete));
        BattleId = own?.BattleId ?? "";
        _paidContinues = StoredEnd(RunningBattleId)?.ContinueCount ?? 0;
        if (own is null)
            return (true, matchingType);
        result.IsOverwriteSkillFlash = own.IsOverwriteSkillFlash;
        result.FlashSkill = own.FlashSkill;
        result.SkillFlashCharacter = own.SkillFlashCharacter;
        result.SkillFlashWeapon = own.SkillFlashWeapon;
        result.IsSkillFlashNewFlag = own.IsSkillFlashNewFlag;
        result.MyBattlePalloStatus = own.MyBattlePalloStatus;
        result.MyBeforeProfile = own.MyBeforeProfile;
        result.BattleType = own.BattleType;
        result.IsRestartUser = RunningBattleId is not null;
        var response =
            CanMissBattle && own.Status is WIN or LOSE && own.MyBattlePalloStatus == BattleUserStatus.READY
                ? BattleStartResponseType.END
                : BattleStartResponseType.SUCCESS;
        if (response == BattleStartResponseType.SUCCESS && own.FlashSkill is not null)
        {
            // He hasn't decided yet whether to keep it.
            result.BattleStatus = WIN;
            result.IsSuccess = false;
            return (false, own.MatchingType);
        }
        return (await GoesOn(result, response, own.Status), own.MatchingType);
    }

    /// <summary>Whether there is anything left to fight for; otherwise the result says how it ended.</summary>
    protected async Routine<bool> GoesOn(StartBattleResult result, BattleStartResponseType response, BattleStatus told)
    {
        if (response != BattleStartResponseType.SUCCESS)
            result.ResponseType = response;
        else if (await Standing(told) is var status and (WIN or LOSE or RETIRE))
            result.BattleStatus = status;
        else
            return true;
        result.IsSuccess = false;
        return false;
    }

    /// <summary>How the battle stands that he left. The server knows of its waves, its last snapshot who had fallen, and this machine what nobody else could hear.</summary>
    async Routine<BattleStatus> Standing(BattleStatus told)
    {
        if (told == WIN)
            return await Answer.Of<BattleStatus>(done => IsBattleWin(BattleId, done));
        if (told is LOSE or RETIRE || GetBattleEndStatus(RunningBattleId) is not { BattleEndState: not BattleEndState.OTHER } end)
            return told;
        if (end.BattleEndState == BattleEndState.BATTLE_RETIRE)
            return await HasGottenUp() ? told : RETIRE;
        if (end.BattleEndState == BattleEndState.WAVE_COMPLETE)
            await Answer.Of<bool>(done => WaveCompleteRecovery(end, done));
        return WIN;
    }

    /// <summary>Who had fallen when the others won has lost.</summary>
    public void IsBattleWin(string battleId, Action<BattleStatus>? onResult) =>
        GetSnapshot(
            battleId,
            snapshot =>
            {
                var me = MyselfIn(snapshot);
                var stands = me?.Characters?.Any(static character => character.Hp != 0) == true;
                onResult?.Invoke(stands || _paidContinues > me?.ContinueCount ? WIN : LOSE);
            }
        );

    /// <summary>He has paid to get up, or is about to: that counts for more than his fall.</summary>
    async Routine<bool> HasGottenUp() =>
        _paidContinues > 0
        && await Answer.Of<BattleSnapshotDto?>(done => GetSnapshot(BattleId, done)) is var snapshot
        && _paidContinues > (MyselfIn(snapshot)?.ContinueCount ?? 0);

    BattleSnapshotUser? MyselfIn(BattleSnapshotDto? snapshot) => snapshot?.PlayerParty?.Users?.FirstOrDefault(user => user.Id == MyUserId);

    // ---- its room

    protected void MeetOthers()
    {
        BattleCommandManager = BattlePalloCommandManager.Instance!;
        BattleCommandManager.OnRoomJoinUser += _OnPalloRoomJoinUser;
        BattleCommandManager.OnRoomLeaveUser += _OnPalloRoomLeaveUser;
        BattleCommandManager.OnPreCloseForPause += _OnPreCloseForPause;
    }

    /// <summary>Opens the room and learns who fights whom. False when there is no way in: the battle has failed then.</summary>
    protected async Routine<bool> EnterRoom(IBattleData start, StartBattleResult result)
    {
        var isHost = start.HostUserId == MyUserId;
        Log.Info($"[battle_id] : {BattleId} host user is【{start.HostUserId}】isHost : {isHost}");
        BattleCommandManager.SetCommandFactoryManager(CommandFactoryManager);
        var room = await Answer.Of<OpenAndJoinOrCreateRoomResult>(done =>
            BattleCommandManager.OpenAndJoinOrCreateRoom(start.AuthToken, BattleId, isHost, done)
        );
        if (room?.IsError == true)
        {
            Log.Error("[pallo_request_error] openAndJoinOrCreateResult is error");
            OnCriticalError(new CritEventArgs(new() { ErrorResponse = new() { code = "network.not_reachable" } }));
            return false;
        }
        // Not before: whoever doesn't get in is told so, and would be sent back to the same door.
        BattleCommandManager.OnClose += _OnClose;
        BattleData = await Answer.Of<BattleData>(done => BattleApiConnection.ExecuteGetInfo(start, done, FewTries, OnMissionComplete));
        InitBattleData(BattleData);
        RecordMyScore();
        // The old host may have left since the start was answered.
        if (!isHost && IsHost)
            await Answer.To(done => BattleCommandManager.SetReconnectDuration(true, _ => done()));
        result.StageInfo = BattleData.Stage;
        return true;
    }

    protected void RecordMyScore()
    {
        BattleSkill.OnSkillFlashLearned += OnSkillFlashLearned;
        BattleSkill.OnSkillFlashLearned += character => Mine(character)?.SetSkillFlash(character.CharacterId);
        BattleSkill.OnQuicked += character => Mine(character)?.IncrQuickCount();
        BattleSkill.OnSpecialSkillExecuted += character => Mine(character)?.IncrSpecialAttackCount();
        BattleSkill.OnCrossSpecialSkillExecuted += character => Mine(character)?.IncrCrossSpecialAttackCount();
        BattleSkill.OnUseKp += (character, kp, isDefense) =>
        {
            var score = Mine(character);
            score?.IncrUseKp(kp, isDefense);
            if (isDefense)
                score?.IncrDefenseCount();
        };
        BattleSkill.OnDamaged += (character, damage) => Mine(character)?.SetDamage(damage);

        BattleMyScore? Mine(BattleCharacter character) => character.BattleUser?.Id == BattleData.MyUserId ? BattleData.BattleMyScore : null;
    }
}
