using R3;

namespace Velto;

/// <summary>Carries the commands of a battle: to all members of its room, or back to the only one.</summary>
/// <remarks>onComplete hears whether sending failed, onExecutedCommand that the command has been carried out here, onReqTimeout that the room is silent.</remarks>
public interface IBattleCommandManager
{
    void SetCommandFactoryManager(CommandFactoryManager commandFactoryManager);

    // ---- what has arrived
    int CommandQueueCount { get; }
    IEnumerable<ICommandData> CommandQueueEnumerable { get; }
    Observable<ICommandData> OnEnqueueCommandObservable { get; }
    ICommand? DequeueCommand();

    /// <summary>Takes the oldest record without making a command of it.</summary>
    ICommandData? DequeueCommandData();
    void ClearCommandQueue();

    // ---- the room
    Action<string>? OnRoomJoinUser { get; set; }
    Action<string>? OnRoomLeaveUser { get; set; }

    /// <summary>Whether the machine goes to sleep, and whether the room said good-bye.</summary>
    Action<bool, bool>? OnClose { get; set; }
    Action? OnPreCloseForPause { get; set; }
    bool IsJoinRoomUser(string userId);

    /// <summary>None is as good as success: there is no room.</summary>
    void OpenAndJoinOrCreateRoom(string authToken, string battleId, bool isHost, Action<OpenAndJoinOrCreateRoomResult>? onComplete);
    void LeaveRoom(Action<bool>? onComplete);
    void SetReconnectDuration(bool isHost, Action<bool>? onComplete);
    void ApplicationPause(bool pauseStatus);

    // ---- sending: membership and waves
    void SendJoinUserEvent(Action<bool, IJoinUserEventData> onComplete, Action<PalloError> onReqTimeout);
    void SendJoinWaveEvent(Action<bool, IJoinWaveEventData> onComplete, Action<PalloError> onReqTimeout);
    void SendRequestSnapshotEvent(Action<bool, IRequestSnapshotEventData>? onComplete, Action<PalloError> onReqTimeout);
    void SendMigrationHostCompleteEvent(Action<bool>? onComplete, Action<PalloError> onReqTimeout);

    /// <summary>At once: the connection is about to close.</summary>
    void SendMigrationHostEvent(Action<bool>? onComplete, Action<PalloError>? onReqTimeout);
    ISnapshotEventData SendSnapshot(
        string requestUserId,
        string requestCommandId,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IContinueCommandData SendContinueCommand(
        string requestUserId,
        string continueToken,
        Action<bool>? onComplete,
        Action onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IHuntContinueCommandData SendHuntContinueCommand(
        string requestUserId,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IHuntInitCompleteEventData SendHuntInitCompleteEvent(
        string initCompleteUserId,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IReadyWaveEventData SendReadyWaveEvent(
        int waveIndex,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IStartWaveEventData SendStartWaveEvent(
        int waveIndex,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IClearWaveEventData SendClearWaveEvent(
        int waveIndex,
        float elapsedTime,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IActiveStartEventData SendActiveStartEvent(Action<bool>? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout);
    IEnemyDeadEventData SendEnemyDeadEvent(
        string deadEnemyCharacterId,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    IMyCharacterDeadEventData SendMyCharacterDeadEvent(
        string deadCharacterId,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );

    // ---- sending: skills
    IPreActionCommandData SendPreActionCommand(
        string battleCharaId,
        BattleActionState preActionState,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    IChainSkillCommandData SendChainSkillCommand(
        BattleCharacter battleChara,
        bool isQuick,
        int gear,
        bool isPlayerAi,
        Action<bool, IChainSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChargeSkillCommandData SendChargeSkillCommand(
        BattleCharacter battleChara,
        int chargeSkillIndex,
        bool isPlayerAi,
        string? passiveSkillId,
        Action<bool, IChargeSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    ISpecialSkillCommandData SendSpecialSkillCommand(
        BattleCharacter battleChara,
        SpecialSkillState state,
        Action<bool, ISpecialSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChargeConnectCommandData SendChargeConnectCommand(
        string reservedChargeConnectId,
        int chargeConnectAttribute,
        bool isSpecialChargeConnect,
        Action<bool, IChargeConnectCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    ISkillCompleteCommandData SendActionCompleteCommand(
        string battleCharaId,
        CommandType commandType,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IEnemySkillCommandData SendEnemySkillCommand(
        BattleCharacter battleChara,
        int skillIndex,
        int aiPatternIndex,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IEnemySkillReserveCommandData SendEnemySKillReserveCommand(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleUser? targetUser,
        long reserveTime,
        long executeTime,
        Action<bool>? onComplete,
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
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );

    // ---- sending: operations
    ICrossWaitCommandData SendCrossWaitCommand(
        BattleCharacter battleChara,
        bool isChild,
        bool isCancel,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IDefenseCommandData SendDefenseCommand(
        BattleCharacter battleChara,
        DefenseState state,
        Action<bool, IDefenseCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChangeTargetCommandData SendChangeTargetCommand(
        BattleUser battleUser,
        BattleUser targetUser,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChangeTargetCharaCommandData SendChangeTargetCharacterCommand(
        BattleCharacter battleCharacter,
        BattleCharacter targetCharacter,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IChangeCharaCommandData SendChangeCharaCommand(
        string targetBattleCharaId,
        string beforeBattleCharaId,
        string targetBattleUserId,
        bool isAuto,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );

    // ---- sending: what time brings
    IExpireBuffCommandData SendExpireBuffCommand(
        BattleCharacter battleChara,
        List<IBuffStatus> expireBuffs,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IPoisonCommandData SendPoisonCommand(
        BattleCharacter battleChara,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IRegenerationCommandData SendRegeneCommand(
        BattleCharacter battleChara,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
    IExpireBreakCommandData SendExpireBreakCommand(
        BattleCharacter battleChara,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    IExpireComboCommandData SendExpireCombo(Action<bool>? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout);
    ISpRegenerationStartCommandData SendSpRegenerationStartCommand(
        BattleCharacter battleChara,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    );
    ISpRegenerationCommandData SendSpRegenerationCommand(
        BattleCharacter battleChara,
        Action<bool>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    );
}
