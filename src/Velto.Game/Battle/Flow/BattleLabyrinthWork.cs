/*
 * Plays a labyrinth battle by overriding the steps of BaseBattleWork and sending its requests
 * through the labyrinth connection. Init has to run first, since it sets the BattleAi that StartAi
 * and the interrupts use. _StartBattle then fetches BattleData, sets BattleId and binds a local
 * command queue; the calls for waves, result, retiring, going on and snapshots build on that.
 * GetBattleSnapshotDto and ApplySnapshot are a pair: the charge-connect lists and the AI type that
 * one writes are turned back into live state by the other, so change them together.
 */
namespace Velto;

/// <summary>The rules of the labyrinth: one player, alone, whose characters all fight at once and in whose temper he wants.</summary>
/// <remarks>Here: its course, for which the labyrinth has calls of its own. Party: targets, KP and tempers. ChargeConnect: charge skills that join.</remarks>
public partial class BattleLabyrinthWork : BaseBattleWork
{
    /// <summary>
    /// Null when no battle is running or when the running one has other rules, so callers have to
    /// check it.
    /// </summary>
    public static BattleLabyrinthWork? Instance => Current as BattleLabyrinthWork;

    /// <summary>
    /// Hides the inherited member, so that calls written in this class reach the labyrinth's own
    /// endpoints. Code in the base class still binds to the base member.
    /// </summary>
    static new BattleLabyrinthApiConnection BattleApiConnection => ServiceContainer.ApiConnectionManager.BattleLabyrinthApiConnection;

    /// <summary>
    /// Null until Init has run, although the type doesn't say so.
    /// </summary>
    public BattleLabyrinthAi BattleAi { get; private set; } = null!;
    public override string? HostUserId => GetMyBattleUser().Id;
    public override bool IsHost => true;
    public override bool IsGuest => false;
    /// <summary>
    /// Gives -1 while there is no battle data. _JoinWave relies on that to tell missing data from a
    /// first visit, whose count is 0.
    /// </summary>
    public int LabyrinthPlayCount => BattleData?.LabyrinthPlayCount ?? -1;
    protected override bool CanMissBattle => false;

    public override void Init(OnMissionComplete? onMissionComplete)
    {
        base.Init(onMissionComplete);
        // The assignment inside the argument gives the same AI object to Use and to the property.
        Use(new BattleLabyrinthSkillUtils(), BattleAi = Object.Get<BattleLabyrinthAi>()!);
        SetChargeConnectSkillMaster();
    }

    public void SetIsTutorial(bool isTutorial) => IsTutorialMode = isTutorial;

    public override void StartAi() => BattleAi.StartAi(PlayerParty, CurrentEnemyParty, MyUserId, IsHost);

    public override void StopAi()
    {
        if (MyBattleUser is not null)
            BattleAi.StopAi();
    }

    protected override void InterruptChargeOrSpecialSkill(BattleCharacter execCharacter, Action? onComplete) =>
        Run(BattleAi.InterruptExecuteAiSkill(execCharacter, onComplete));

    protected override void InterruptChargeOrSpecialSkillAfterTask(BattleCharacter execCharacter, Action? onComplete) =>
        BattleAi.InterruptExecuteAiSkillAfterTask(execCharacter, onComplete);

    // ---- the start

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
        // A refusal at this point skips the request altogether, but still reaches onComplete at
        // the end.
        var (goesOn, matchingType) = await FindOwnBattle(result, autoMatchingType);
        // Set whatever matching type came back, because nobody else can take part.
        IsSoloMode = true;
        if (goesOn)
        {
            // Answer.Of makes the callback awaitable. BattleData holds the answer before GoesOn
            // has judged it, so its being set doesn't mean that the battle has begun.
            BattleData = await Answer.Of<BattleData>(done => ExecuteStartBattle(questId, deckId, RunningBattleId, matchingType, done));
            if (await GoesOn(result, BattleData.BattleStartResponseType, BattleData.BattleStatus))
            {
                BattleId = BattleData.BattleId;
                Log.Info($"[battle_id] : {BattleId}");
                InitBattleData(BattleData);
                MyBattleUser.InitChargeConnectBattleCharacter();
                RecordMyScore();
                BattleCommandManager = BattleLocalCommandManager.Instance!;
                BattleCommandManager.SetCommandFactoryManager(CommandFactoryManager);
                // The manager is a shared instance, so its queue is emptied to keep commands of an
                // earlier battle from running in this one.
                BattleCommandManager.ClearCommandQueue();
                result.StageInfo = BattleData.Stage;
            }
        }
        // Called after a refusal too. StageInfo is filled in here only when the battle goes on, so
        // the caller must look at the result before using the stage.
        onComplete?.Invoke(result);
    }

    public void ExecuteStartBattle(
        string questId,
        string deckId,
        string? battleId,
        AutoMatchingType autoMatchingType,
        Action<BattleData> onSucess
    )
    {
        // An id means that a battle was left unfinished. It is taken up by that id alone, and
        // quest, deck and matching type are ignored; with null they describe the new battle.
        if (battleId is not null)
            BattleApiConnection.ExecuteRestart(battleId, onSucess, FewTries, OnMissionComplete);
        else
            BattleApiConnection.ExecuteStart(questId, deckId, autoMatchingType, onSucess, FewTries, OnMissionComplete);
    }

    /// <summary>The first visits explain themselves.</summary>
    protected override async Routine _JoinWave(Action onComplete)
    {
        // While the base joins the wave, IsTutorialMode still has its earlier value; it is worked
        // out only afterwards.
        await base._JoinWave(onComplete);
        // Worked out anew at each wave, which overrides SetIsTutorial. With a limit of 3, play
        // counts 0, 1 and 2 give true in wave 0, while 3 gives false, and so does the -1 of
        // missing data. From wave index 1 on it is false.
        IsTutorialMode =
            LabyrinthPlayCount >= 0 && LabyrinthPlayCount < VeltoCommonSetting.labyrinth.BATTLE_COUNT_LIMIT && CurrentWaveIndex == 0;
    }

    // Nobody else is there.
    public override void GetUsersInfo(string battleId, List<string> targetUserIds, Action<List<BattleUser>> onSuccess) { }

    // ---- waves and the end

    protected override void ReportWave(BattleEndStatus end, BattleSnapshotDto? snapshot, Action<bool>? onComplete, OnFail onFail) =>
        BattleApiConnection.ExecuteWaveComplete(
            battleId: end.BattleId,
            clearWaveIndex: end.LastWaveCount,
            battleUsers: PlayerParty.BattleUsers,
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
            battleScore: end.ScoreInfos?.FirstOrDefault()?.BattleScore ?? 0,
            scoreUpBonus: end.ScoreBonus,
            onSuccess: onComplete,
            onFail: onFail,
            onMissionComplete: OnMissionComplete
        );

    public override void ClearBattle(Action<BattleResult?> onComplete)
    {
        // Read before the battle is put into its end state, so that nothing done there can change
        // the score that is sent.
        var score = MyScore;
        SetBattleEnd(BattleEndState.BATTLE_RESULT, 0);
        // Cleared sees the answer first and is handed onComplete. The result gets ManyTries, where
        // starting and retiring get FewTries.
        BattleApiConnection.ExecuteBattleResult(BattleId, score, result => Cleared(result, onComplete), ManyTries, OnMissionComplete);
    }

    /// <summary>
    /// BeforeRetire is an argument, so it runs before the request goes out. Retired follows only
    /// when the server has answered, with the event schedule id from that answer.
    /// </summary>
    public override void Retire(Action<bool>? onComplete) =>
        BattleApiConnection.ExecuteBattleRetire(
            BattleId,
            BeforeRetire(),
            eventScheduleId => Retired(eventScheduleId, onComplete),
            FewTries,
            OnMissionComplete
        );

    protected override void ExecuteContinue(Action<string?> onSuccess, OnFail onFail) =>
        BattleApiConnection.ExecuteBattleContinue(BattleData.BattleId, onSuccess, onFail, OnMissionComplete);

    // ---- snapshots

    public override BattleSnapshotDto GetBattleSnapshotDto(bool nextWave)
    {
        // The base fills the common part, and the lines below add to it or overwrite it. Called
        // later, it could bring back the cross-wait values that are cleared here.
        var snapshot = base.GetBattleSnapshotDto(nextWave);
        snapshot.LabyrinthChargeConnectExecutedSkillIdList = BattleData.GetLabyrinthChargeConnectExecutedSkillIdList();
        snapshot.LabyrinthReservedChargrConnectList = BattleData.GetLabyrinthReservedChargeConnectList() ?? [];
        // Who comes back waits for nobody.
        snapshot.PlayerParty.CrossCharacterIdList = null;
        snapshot.PlayerParty.CrossWaitParentCharacterId = null;
        snapshot.PlayerParty.CrossWaitEndTime = 0;
        // Stored as a number and cast back in ApplySnapshot. Renumbering BattleAiType would
        // therefore give saved snapshots another meaning.
        snapshot.AiType = (int)AiType;
        return snapshot;
    }

    public override void ApplySnapshot(BattleSnapshotDto snapshot)
    {
        base.ApplySnapshot(snapshot);
        // The snapshot holds skill ids; they are turned back into the slot data with which the
        // battle works.
        BattleData.ExecutedChargeSkills = BattleData.GetChargeConnectSlotData(snapshot.LabyrinthChargeConnectExecutedSkillIdList);
        SetBattleAiType((BattleAiType)snapshot.AiType);
        // Start and end get the same moment, so the span between them is zero after a restore,
        // whatever was under way when the snapshot was taken.
        _changeAiStartTime = _changeAiEndTime = BattleDateTime.GetNow();
        // The saved list becomes a queue again, and GetChargeConnectSkillData is passed along to
        // look up the skills.
        BattleData.ReservedChargeConnects = BattleData.GetLabyrinthReservedChargeConnectQueue(
            snapshot.LabyrinthReservedChargrConnectList,
            GetChargeConnectSkillData!
        );
    }

    protected override void GetSnapshot(string battleId, Action<BattleSnapshotDto?> onSuccess) =>
        BattleApiConnection.ExecuteGetSnapshot(battleId, onSuccess, FewTries, OnMissionComplete);

    public override void UpdateSnapshot(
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
            Tries(VeltoConfig.INGAME_API_RETRY_MAX_COUNT_PTN2, isNotError),
            OnMissionComplete
        );

    public override void SendSnapshotToServer(bool force)
    {
        // Without a turn nothing is built or sent. The snapshot is made only once the turn is
        // taken, for the current wave and not the next, and both outcomes have a callback of their
        // own.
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
}
