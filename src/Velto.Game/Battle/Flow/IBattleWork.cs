/*
 * Joins two halves of a battle in one contract: operations that send commands, and methods that
 * carry a command out. An operation such as ChainSkill sends, DequeueCommand hands out what is
 * due, the matching Execute method works out a result, and ApplySkillResult brings that result to
 * the fighters and names the dead. Those go on to SendChangeCharactersForDead, which sends again.
 * Around this circle stand the queries for state, the wave and room events, and the ways into and
 * out of a battle. Callers must keep the halves apart: after sending, the state is still the old
 * one until the command has been executed.
 */
namespace Velto;

/// <summary>The rules of a battle, as screens and commands see them.</summary>
/// <remarks>
/// Nothing changes where it is decided: the operations send commands, which all members carry out in the same order.
/// onComplete hears whether sending failed, onExecutedCommand that the command has been carried out here. Whatever is refused calls both at once.
/// </remarks>
public interface IBattleWork
{
    /// <summary>
    /// Nullable like the one below, so it has to be raised with a null check: a battle can run with
    /// nobody listening.
    /// </summary>
    event EventHandler? TimeOutErrorHandler;
    event EventHandler<CritEventArgs>? CriticalErrorHandler;

    // ---- the battle
    BattleProgressState BattleProgressState { get; }
    /// <summary>
    /// The property above can only be read, so a change of progress has to come through here.
    /// </summary>
    void SetBattleProgressState(BattleProgressState state);
    string BattleId { get; }
    string MyUserId { get; }
    /// <summary>
    /// May be null, so whoever compares it with a user id must allow for a battle without a known
    /// host.
    /// </summary>
    string? HostUserId { get; }
    bool IsHost { get; }
    bool IsGuest { get; }

    /// <summary>Without a room.</summary>
    bool IsSoloMode { get; }
    string? TutorialId { get; }
    bool IsTutorialMode { get; }

    /// <summary>A tutorial that goes by a script: the server hears nothing of it.</summary>
    bool IsForceTutorialMode { get; }
    string? EventScheduleId { get; }
    BattleAiType AiType { get; }
    BattleAiTypeInfo? AiTypeInfo { get; }
    string? QuestId { get; }
    IQuestData QuestData { get; }
    string? StageFieldId { get; }
    int WaveCount { get; }
    int CurrentWaveIndex { get; }
    string? CurrentWaveBgmId { get; }
    EnemyGrade CurrentEnemyGrade { get; }
    /// <summary>
    /// The caller passes the index he believes is current. Two callers who both saw wave 1 end
    /// therefore both pass 1, and neither has to read the index again after the other has moved it.
    /// </summary>
    void IncrementWave(int currentIndex);

    // ---- who fights
    BattleParty PlayerParty { get; }
    BattleParty CurrentEnemyParty { get; }
    BattleUser MyBattleUser { get; }
    /// <summary>
    /// Null for an id that nobody here has. The view models rely on that: a skill result aimed at
    /// such a user reaches no characters and does not throw.
    /// </summary>
    BattleUser? GetBattleUser(string battleUserId);
    /// <summary>
    /// Null for an unknown id as well; UpdateBattleCharaVMAfterSkillResult takes the null and does
    /// nothing.
    /// </summary>
    BattleCharacter? GetBattleCharacter(string battleCharaId);
    BattleUser GetMyBattleUser();
    BattleCharacter GetMyActiveBattleCharacter();
    BattleData GetBattleData();
    void SetTalk();
    bool IsSkillFlashed { get; }
    bool IsForceSkillFlash { get; }
    int GetCurrentStoneCount();
    int GetConinueConsumptionStone();

    // ---- its course
    void Init(OnMissionComplete? onMissionComplete);
    void BattleMainStart();
    /// <summary>
    /// Belongs together with StopBattleStatusCheck: whoever starts the check also has to see that
    /// it is stopped.
    /// </summary>
    void StartBattleStatusCheck();
    void StopBattleStatusCheck();
    /// <summary>
    /// A long, while SyncElapsedTime takes a float. C# converts one into the other silently, so
    /// passing this value on compiles even where the units differ; check the unit before joining
    /// the two.
    /// </summary>
    long GetElapsedTimeTicks();
    void SyncElapsedTime(float elapsedTime);
    void StartAi();
    void StopAi();

    // ---- commands
    /// <summary>The next one to carry out; none when there is none. What came at the wrong time does nothing.</summary>
    ICommand? DequeueCommand();

    /// <summary>A step of a wave that has been taken already: a new host repeats what the old one may have left undone.</summary>
    bool IsOutOfPlace(ICommandData record);
    /// <summary>
    /// The callback hears of success only. Code that must also react when the wave does not start
    /// can't learn it from here.
    /// </summary>
    void ExecuteWaveStart(Action? onSuccess);
    /// <summary>
    /// Works from the data in the command and not from local input, so members who execute the same
    /// command begin with the same values. The result may be null, which ApplySkillResult does not
    /// accept: check it first.
    /// </summary>
    IBattleSkillResult? ExecuteChainSkill(BattleCharacter executeBattleCharacter, IChainSkillCommandData command);
    IBattleSkillResult? ExecuteChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command);
    /// <summary>
    /// Its result is declared as never null, unlike that of the other skills here, so it can go to
    /// ApplySkillResult unchecked.
    /// </summary>
    IBattleSkillResult ExecuteCharacterPassiveChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command);
    /// <summary>
    /// The seed comes from outside, as does the count of crosses. Drawing random numbers from
    /// anywhere else would let members who execute the same command arrive at different results.
    /// </summary>
    IBattleSkillResult? ExecuteSpecialSkill(BattleCharacter executeBattleCharacter, int crossCount, int randomSeed);
    IBattleSkillResult? ExecuteEnemySkill(BattleCharacter executeBattleCharacter, IEnemySkillCommandData command);
    IBattleSkillResult? ExecuteDefense(BattleCharacter executeBattleCharacter);
    /// <summary>
    /// Gives only the result of the change; ApplySwapCharacterResult carries it out. Null means
    /// there is nothing to apply, and the second step must then be left out.
    /// </summary>
    CharacterChangeResult? ExecuteSwapActiveCharacter(BattleUser battleUser, BattleCharacter targetCharacter);

    /// <returns>Those who died of it.</returns>
    List<BattleCharacter>? ApplySkillResult(IBattleSkillResult battleSkillResult);
    void ApplySwapCharacterResult(CharacterChangeResult result, bool isAuto);
    void ApplyDefense(BattleCharacter executeBattleCharacter);

    // ---- operations of players, enemies and time
    void SkillComplete(
        string senderUserId,
        string execBattleCharaId,
        CommandType execCommandType,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    );
    /// <summary>
    /// Both callbacks are optional, here and in the operations below. Use onExecutedCommand for a
    /// step that needs the changed state, because onComplete speaks only of the sending.
    /// </summary>
    void PreAction(string battleCharaId, BattleActionState preActionState, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void ChainSkill(bool isQuick, OnSent<IChainSkillCommandData>? onComplete = null, Action? onExecutedCommand = null);
    /// <summary>
    /// Names no character. Code that acts for a particular fighter needs the overload that takes
    /// battleCharaId.
    /// </summary>
    void ChargeSkill(int chargeSkillIndex, OnSent<IChargeSkillCommandData>? onComplete = null, Action? onExecutedCommand = null);
    void ChargeSkill(
        string battleCharaId,
        int chargeSkillIndex,
        OnSent<IChargeSkillCommandData>? onComplete = null,
        Action? onExecutedCommand = null
    );
    /// <summary>
    /// Has neither a result nor a callback, so the caller can't tell from the call whether anything
    /// came of it.
    /// </summary>
    void TryExecuteChargeConnect();
    void SpecialSkill(SpecialSkillState state, OnSent<ISpecialSkillCommandData>? onComplete = null, Action? onExecutedCommand = null);
    void SpecialSkill(
        string charaId,
        SpecialSkillState state,
        OnSent<ISpecialSkillCommandData>? onComplete = null,
        Action? onExecutedCommand = null
    );
    /// <summary>
    /// isChild and isCancel are two bools side by side, and swapping them still compiles; named
    /// arguments keep a call readable and right. The overloads below have the same pair.
    /// </summary>
    void CrossWait(bool isChild, bool isCancel, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void CrossWait(string battleCharaId, bool isChild, bool isCancel, OnSent? onComplete = null, Action? onExecutedCommand = null);
    /// <summary>
    /// The one overload that takes a missing character, so the result of GetBattleCharacter can be
    /// passed without a check.
    /// </summary>
    void CrossWait(BattleCharacter? battleChara, bool isChild, bool isCancel, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void Defense(DefenseState state, OnSent<IDefenseCommandData>? onComplete = null, Action? onExecutedCommand = null);
    void AutoChangePlayerTarget(string deadCharacterId, Action<bool>? onComplete = null);
    void ChangeTarget(TargetingChangeType targetingChangeType, OnSent? onComplete = null, Action? onExecutedCommand = null);
    /// <summary>
    /// Wants the id of a user, not of a character. Both are strings, so the compiler won't notice
    /// the wrong one; for characters there is ChangeTargetChara.
    /// </summary>
    void ChangeTarget(string battleUserId, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void ChangeTarget(BattleUser target, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void ChangeTargetCharaAll(string targetCharaId, Action<bool>? onComplete = null);
    void ChangeTargetChara(
        string executeCharaId,
        TargetingChangeType targetingChangeType,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    );
    /// <summary>
    /// The one who acts comes first and the one aimed at second. Both are plain strings, so a
    /// swapped call compiles and turns the targeting round.
    /// </summary>
    void ChangeTargetChara(string executeCharaId, string targettingCharaId, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void ChangeTargetChara(
        BattleCharacter execChara,
        BattleCharacter targetChara,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    );
    void ChangeChara(string targetBattleCharaId, bool isAuto, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SendExpireBuff(
        BattleCharacter battleChara,
        List<IBuffStatus> expireBuffs,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    );
    /// <summary>
    /// Sends without the check that CheckAndSendPoisonCommand has in its name. Regeneration, break
    /// and buffs have the same pair of methods.
    /// </summary>
    void SendPoisonCommand(BattleCharacter battleChara, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SendRegeneCommand(BattleCharacter battleChara, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SendExpireBreak(BattleCharacter battleChara, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SendExpireCombo(OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SpRegenerationStart(OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SpRegenerationStart(BattleCharacter battleCharacter, OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SpRegenerationEnd(OnSent? onComplete = null, Action? onExecutedCommand = null);
    void SpRegenerationEnd(BattleCharacter battleCharacter, OnSent? onComplete = null, Action? onExecutedCommand = null);

    // ---- what the host tells the room
    void SendSnapshot(string requestUserId, string requestCommandId);
    void SendContinueCommand(string requestUserId, string continueToken, Action onExecuteComplete);
    /// <summary>
    /// The four wave and start events here each have their counterpart in ICommandHandler, this one
    /// in OnStartWaveEvent. A new event needs both sides, or it is sent and then merely passed to
    /// OnEmpty.
    /// </summary>
    void SendStartWaveEvent(int waveIndex);
    void SendReadyWaveEvent(int waveIndex);
    void SendActiveStartEvent(OnSent? onComplete = null);
    void SendClearWaveEvent(int waveIndex);

    // ---- joining
    void StartBattle(
        string questId,
        string deckId,
        AutoMatchingType autoMatchingType,
        string? helpGroupId,
        BattleJoinType joinType,
        string? rescueBattleId,
        string? eventScheduleId,
        Action<StartBattleResult> onComplete
    );
    void JoinUser(Action onComplete);
    void JoinWave(Action onComplete);
    /// <summary>
    /// Only success has a callback, so a caller that waits for the list needs another way out when
    /// none arrives.
    /// </summary>
    void GetUsersInfo(string battleId, List<string> targetUserIds, Action<List<BattleUser>> onSuccess);

    // ---- waves and what they bring
    void BattleStop(OnSent? onComplete = null);
    void WaveComplete(Action<bool>? onComplete);
    void SetCurrentWaveIndex(int waveIndex);
    /// <summary>
    /// Takes the index being left, whereas SetCurrentWaveIndex takes the one to go to. With wave 1
    /// running, the next wave is reached by passing 1 here but 2 there.
    /// </summary>
    void IncrementWaveIndex(int currentIndex);
    bool IsLastWave();
    /// <summary>
    /// Asks about a given wave, which matters when the current index may have moved on since the
    /// event being handled.
    /// </summary>
    bool IsLastWave(int targetWaveIndex);
    /// <summary>
    /// Declared without null, so the index must be that of an existing wave; there is no answer
    /// that means "no such party".
    /// </summary>
    BattleParty GetEnemyParty(int waveIndex);
    IReward[] GetCurrentTotalDropRewards();

    // ---- the end
    void ClearBattle(Action<BattleResult?> onComplete);
    void GameOver(Action<bool>? onComplete);
    /// <summary>
    /// Names its battle, so it can also be used for one that is not the battle running here.
    /// </summary>
    void Retire(string battleId, Action<bool>? onComplete);
    void Retire(Action<bool>? onComplete);
    bool IsContinuePaid { get; }
    void Continue(Action onComplete);
    void SetBattleEnd(BattleEndState battleEndState, long elapsedTime);
    void OverwriteSkillFlash(string userWeaponId, string skillId, bool isOverwrite, Action<bool>? onComplete);

    // ---- the room and its host
    bool IsOnlineUser(BattleUser battleUser);
    void LeaveUser(string leaveUserId);
    void StayInTouch();
    void MigrationHostCheckRequest(string leaveUserId);
    void MigrationHostComplete();
    /// <summary>
    /// The snapshot travels with the battle id and the party it belongs to, and all three have to
    /// come from the same battle. Failure does not reach onSuccess.
    /// </summary>
    void UpdateSnapshot(string battleId, BattleParty playerParty, BattleSnapshotDto snapshot, Action onSuccess, bool isNotError);
    BattleSnapshotDto GetBattleSnapshotDto(bool nextWave);
    void SendSnapshotToServer(bool force);
    void ApplyAllCommand(Action onComplete);

    // ---- what time does to fighters
    void CheckAndSendExpireBreakCommand(BattleCharacter enemyChara);
    void CheckAndSendPoisonCommand(BattleCharacter battleChara);
    void CheckAndSendRegeneCommand(BattleCharacter battleChara);
    void CheckAndSendExprireBuffCommand(BattleCharacter battleChara);

    // ---- deaths and errors
    void CheckEnemyIsAllDead(int waveIndex);
    /// <summary>
    /// Takes null, so what ApplySkillResult returns can be handed over as it is.
    /// </summary>
    void SendChangeCharactersForDead(List<BattleCharacter>? deadCharacters);
    void SendChangeCharacterForDead(BattleCharacter? deadCharacter);
    void ChangeCharaAfterTask(BattleUser targetBattleUser, BattleCharacter beforeBattleCharacter);
    void OnLoadAssetTimeout();
    void ResetBattleActionState();
    void ResetChainSkillGear();
    void ExecuteBattleCallRescue(
        string battleId,
        string questId,
        string? helpGroupId,
        BattleJoinType joinType,
        Action onSuccess,
        OnFail onFail,
        OnMissionComplete onMissionComplete
    );

    // ---- setting up
    void InitBattleCharacters();
    void SettingDelegateBattleCharacter(BattleCharacter character);
    /// <summary>
    /// Given a seed like ExecuteSpecialSkill: members get the same first targets only if they pass
    /// the same number.
    /// </summary>
    void SetTargetting(int randomSeed);
    void ActiveStartInitialization(BattleParty battleParty);
    void ActiveStartInitialization(BattleCharacter battleCharacter);
    void BattleStartInitialization(BattleParty battleParty);
    /// <summary>
    /// Finds one character at most, while a skill result may aim at a whole user or party. For all
    /// who are hit, GetCharacterIdByTargetType in the view model helper is the one to ask.
    /// </summary>
    BattleCharacter? GetSkillResultTargetCharacter(ISkillResult skillResult);
    void SetBattlePause(bool pause);
    void SetBattleAiType(BattleAiType aiType);
    /// <summary>
    /// Null for a type without information, so check before reading from it.
    /// </summary>
    BattleAiTypeInfo? GetAiTypeInfo(BattleAiType aiType);
    float GetChangeAiTypeCoolDownGauge();
}
