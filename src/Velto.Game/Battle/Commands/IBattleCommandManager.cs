/*
 * Defines how a battle exchanges commands with its room. Incoming records wait in a queue, from
 * which they are taken either as commands or as plain records, while callbacks report users who
 * come and go and the closing of the connection. Outgoing commands each have a Send method; those
 * that can report execution also return a record of the matching type.
 */
using R3;

namespace Velto;

/// <summary>Carries the commands of a battle: to all members of its room, or back to the only one.</summary>
/// <remarks>onComplete hears whether sending failed, onExecutedCommand that the command has been carried out here, onReqTimeout that the room is silent.</remarks>
public interface IBattleCommandManager
{
    /// <summary>
    /// The queue holds ICommandData but DequeueCommand returns an ICommand; the factories bridge
    /// the two, so hand them over before the first dequeue.
    /// </summary>
    void SetCommandFactoryManager(CommandFactoryManager commandFactoryManager);

    // ---- what has arrived
    int CommandQueueCount { get; }
    /// <summary>
    /// For looking through the waiting records without taking them out.
    /// </summary>
    IEnumerable<ICommandData> CommandQueueEnumerable { get; }
    /// <summary>
    /// Delivers the record on arrival, not a command that has been carried out.
    /// </summary>
    Observable<ICommandData> OnEnqueueCommandObservable { get; }
    /// <summary>
    /// The caller must be ready for null, for instance when nothing is waiting.
    /// </summary>
    ICommand? DequeueCommand();

    /// <summary>Takes the oldest record without making a command of it.</summary>
    ICommandData? DequeueCommandData();
    /// <summary>
    /// Records dropped here are not carried out later from this queue.
    /// </summary>
    void ClearCommandQueue();

    // ---- the room
    Action<string>? OnRoomJoinUser { get; set; }
    /// <summary>
    /// A plain delegate property, not an event: assigning replaces the handler that was there, and
    /// null removes it.
    /// </summary>
    Action<string>? OnRoomLeaveUser { get; set; }

    /// <summary>Whether the machine goes to sleep, and whether the room said good-bye.</summary>
    Action<bool, bool>? OnClose { get; set; }
    /// <summary>
    /// Separate from OnClose, for work that must be done before a pause closes the connection.
    /// </summary>
    Action? OnPreCloseForPause { get; set; }
    bool IsJoinRoomUser(string userId);

    /// <summary>None is as good as success: there is no room.</summary>
    void OpenAndJoinOrCreateRoom(string authToken, string battleId, bool isHost, Action<OpenAndJoinOrCreateRoomResult>? onComplete);
    void LeaveRoom(OnSent? onComplete);
    /// <summary>
    /// Takes the role but no duration, so the time allowed can depend on who is host.
    /// </summary>
    void SetReconnectDuration(bool isHost, OnSent? onComplete);
    /// <summary>
    /// Serves both directions: true when the pause begins, false when it ends.
    /// </summary>
    void ApplicationPause(bool pauseStatus);

    // ---- sending: membership and waves
    void SendJoinUserEvent(OnSent<IJoinUserEventData> onComplete, Action<PalloError> onReqTimeout);
    /// <summary>
    /// Has no onExecutedCommand, like its neighbours up to the snapshot, so the caller hears of
    /// sending and of timeouts but not of execution.
    /// </summary>
    void SendJoinWaveEvent(OnSent<IJoinWaveEventData> onComplete, Action<PalloError> onReqTimeout);
    void SendRequestSnapshotEvent(OnSent<IRequestSnapshotEventData>? onComplete, Action<PalloError> onReqTimeout);
    void SendMigrationHostCompleteEvent(OnSent? onComplete, Action<PalloError> onReqTimeout);

    /// <summary>At once: the connection is about to close.</summary>
    void SendMigrationHostEvent(OnSent? onComplete, Action<PalloError>? onReqTimeout);
    /// <summary>
    /// Takes the ids of the user and the command that asked, so the snapshot can be tied to one
    /// request.
    /// </summary>
    ISnapshotEventData SendSnapshot(
        string requestUserId,
        string requestCommandId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// Here onExecutedCommand is required, while the hunt variant accepts null.
    /// </summary>
    IContinueCommandData SendContinueCommand(
        string requestUserId,
        string continueToken,
        OnSent? onComplete,
        Action onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// Needs no token, unlike SendContinueCommand. Once HuntContinueCommand has continued the user,
    /// the host follows with a snapshot.
    /// </summary>
    IHuntContinueCommandData SendHuntContinueCommand(
        string requestUserId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IHuntInitCompleteEventData SendHuntInitCompleteEvent(
        string initCompleteUserId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IReadyWaveEventData SendReadyWaveEvent(int waveIndex, OnSent? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout);
    IStartWaveEventData SendStartWaveEvent(int waveIndex, OnSent? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout);
    /// <summary>
    /// Carries the elapsed time as well, which the ready and start events of a wave do not.
    /// </summary>
    IClearWaveEventData SendClearWaveEvent(
        int waveIndex,
        float elapsedTime,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IActiveStartEventData SendActiveStartEvent(OnSent? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout);
    /// <summary>
    /// Both death reports accept a null onReqTimeout, unlike the wave events, so a caller may
    /// ignore a silent room.
    /// </summary>
    IEnemyDeadEventData SendEnemyDeadEvent(
        string deadEnemyCharacterId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    IMyCharacterDeadEventData SendMyCharacterDeadEvent(
        string deadCharacterId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );

    // ---- sending: skills
    IPreActionCommandData SendPreActionCommand(
        string battleCharaId,
        BattleActionState preActionState,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    /// <summary>
    /// Its onComplete is typed and can receive the record, as with the charge, special and charge
    /// connect commands; enemy skills use the plain OnSent.
    /// </summary>
    IChainSkillCommandData SendChainSkillCommand(
        BattleCharacter battleChara,
        bool isQuick,
        int gear,
        bool isPlayerAi,
        OnSent<IChainSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// A null passiveSkillId means that no passive skill is named.
    /// </summary>
    IChargeSkillCommandData SendChargeSkillCommand(
        BattleCharacter battleChara,
        int chargeSkillIndex,
        bool isPlayerAi,
        string? passiveSkillId,
        OnSent<IChargeSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    ISpecialSkillCommandData SendSpecialSkillCommand(
        BattleCharacter battleChara,
        SpecialSkillState state,
        OnSent<ISpecialSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChargeConnectCommandData SendChargeConnectCommand(
        string reservedChargeConnectId,
        int chargeConnectAttribute,
        bool isSpecialChargeConnect,
        OnSent<IChargeConnectCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// One method serves several kinds of action; commandType says which one has ended.
    /// </summary>
    ISkillCompleteCommandData SendActionCompleteCommand(
        string battleCharaId,
        CommandType commandType,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// Takes the character and not just its id, as the record also needs a current Kp that is no
    /// parameter here. Pass -1 as aiPatternIndex when no pattern is to be counted.
    /// </summary>
    IEnemySkillCommandData SendEnemySkillCommand(
        BattleCharacter battleChara,
        int skillIndex,
        int aiPatternIndex,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// The pattern index comes before the skill index, the reverse of SendEnemySkillCommand, and
    /// both are int, so a swap would compile. targetUser may be null, although the record holds
    /// only an id.
    /// </summary>
    IEnemySkillReserveCommandData SendEnemySKillReserveCommand(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleUser? targetUser,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IEnemySkillReserveTargetCharaCommandData SendEnemySKillReserveTargetCharaCommand(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleCharacter? targetCharacter,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );

    // ---- sending: operations
    ICrossWaitCommandData SendCrossWaitCommand(
        BattleCharacter battleChara,
        bool isChild,
        bool isCancel,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IDefenseCommandData SendDefenseCommand(
        BattleCharacter battleChara,
        DefenseState state,
        OnSent<IDefenseCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// Both arguments are users: first the one whose target changes, then the new target.
    /// </summary>
    IChangeTargetCommandData SendChangeTargetCommand(
        BattleUser battleUser,
        BattleUser targetUser,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChangeTargetCharaCommandData SendChangeTargetCharacterCommand(
        BattleCharacter battleCharacter,
        BattleCharacter targetCharacter,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    /// <summary>
    /// Three string ids follow one another, the target character before the earlier one and the
    /// user last; the compiler cannot catch a mix-up.
    /// </summary>
    IChangeCharaCommandData SendChangeCharaCommand(
        string targetBattleCharaId,
        string beforeBattleCharaId,
        string targetBattleUserId,
        bool isAuto,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );

    // ---- sending: what time brings
    IExpireBuffCommandData SendExpireBuffCommand(
        BattleCharacter battleChara,
        List<IBuffStatus> expireBuffs,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IPoisonCommandData SendPoisonCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IRegenerationCommandData SendRegeneCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IExpireBreakCommandData SendExpireBreakCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    /// <summary>
    /// The only command of this group that names no character.
    /// </summary>
    IExpireComboCommandData SendExpireCombo(OnSent? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout);
    ISpRegenerationStartCommandData SendSpRegenerationStartCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    /// <summary>
    /// Needs a timeout handler, while SendSpRegenerationStartCommand accepts null for it.
    /// </summary>
    ISpRegenerationCommandData SendSpRegenerationCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
}
