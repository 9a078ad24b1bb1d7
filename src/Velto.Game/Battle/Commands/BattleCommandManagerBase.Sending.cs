namespace Velto;

public abstract partial class BattleCommandManagerBase
{
    T Send<T>(T record, OnSent? onComplete, Action? onExecutedCommand, Action<PalloError>? onReqTimeout)
        where T : ICommandData
    {
        SendCommandData(record, onComplete, onExecutedCommand, onReqTimeout);
        return record;
    }

    T Send<T>(T record, OnSent<T>? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout)
        where T : ICommandData
    {
        SendCommandData(record, onComplete, onExecutedCommand, onReqTimeout);
        return record;
    }

    public void SendJoinUserEvent(OnSent<IJoinUserEventData> onComplete, Action<PalloError> onReqTimeout) =>
        SendCommandData<IJoinUserEventData>(
            CommandFactoryManager.JoinUserEventCommandFactory.CreateCommandData(),
            onComplete,
            null,
            onReqTimeout
        );

    public void SendJoinWaveEvent(OnSent<IJoinWaveEventData> onComplete, Action<PalloError> onReqTimeout) =>
        SendCommandData<IJoinWaveEventData>(
            CommandFactoryManager.JoinWaveEventCommandFactory.CreateCommandData(),
            onComplete,
            null,
            onReqTimeout
        );

    public void SendRequestSnapshotEvent(OnSent<IRequestSnapshotEventData>? onComplete, Action<PalloError> onReqTimeout) =>
        SendCommandData<IRequestSnapshotEventData>(
            CommandFactoryManager.RequestSnapshotEventCommandFactory.CreateCommandData(),
            onComplete,
            null,
            onReqTimeout
        );

    public void SendMigrationHostCompleteEvent(OnSent? onComplete, Action<PalloError> onReqTimeout) =>
        SendCommandData(CommandFactoryManager.MigrationHostCompleteEventCommandFactory.CreateCommandData(), onComplete, null, onReqTimeout);

    public void SendMigrationHostEvent(OnSent? onComplete, Action<PalloError>? onReqTimeout) =>
        SendCommandDataSync(CommandFactoryManager.MigrationHostEventCommandFactory.CreateCommandData(), onComplete, null, onReqTimeout);

    public ISnapshotEventData SendSnapshot(
        string requestUserId,
        string requestCommandId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.SnapshotEventCommandFactory.CreateCommandData(requestUserId, requestCommandId),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IContinueCommandData SendContinueCommand(
        string requestUserId,
        string continueToken,
        OnSent? onComplete,
        Action onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ContinueCommandFactory.CreateCommandData(requestUserId, continueToken),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IHuntContinueCommandData SendHuntContinueCommand(
        string requestUserId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.HuntContinueCommandFactory.CreateCommandData(requestUserId),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IHuntInitCompleteEventData SendHuntInitCompleteEvent(
        string initCompleteUserId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.HuntInitCompleteEventCommandFactory.CreateCommandData(initCompleteUserId),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IReadyWaveEventData SendReadyWaveEvent(
        int waveIndex,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) => Send(CommandFactoryManager.ReadyWaveEventCommandFactory.CreateCommandData(waveIndex), onComplete, onExecutedCommand, onReqTimeout);

    public IStartWaveEventData SendStartWaveEvent(
        int waveIndex,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) => Send(CommandFactoryManager.StartWaveEventCommandFactory.CreateCommandData(waveIndex), onComplete, onExecutedCommand, onReqTimeout);

    public IClearWaveEventData SendClearWaveEvent(
        int waveIndex,
        float elapsedTime,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ClearWaveEventCommandFactory.CreateCommandData(waveIndex, elapsedTime),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IActiveStartEventData SendActiveStartEvent(OnSent? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout) =>
        Send(CommandFactoryManager.ActiveStartEventCommandFactory.CreateCommandData(), onComplete, onExecutedCommand, onReqTimeout);

    public IEnemyDeadEventData SendEnemyDeadEvent(
        string deadEnemyCharacterId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.EnemyDeadEventCommandFactory.CreateCommandData(deadEnemyCharacterId),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IMyCharacterDeadEventData SendMyCharacterDeadEvent(
        string deadCharacterId,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.MyCharacterDeadEventCommandFactory.CreateCommandData(deadCharacterId),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IPreActionCommandData SendPreActionCommand(
        string battleCharaId,
        BattleActionState preActionState,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.PreActionCommandFactory.CreateCommandData(battleCharaId, preActionState),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IChainSkillCommandData SendChainSkillCommand(
        BattleCharacter battleChara,
        bool isQuick,
        int gear,
        bool isPlayerAi,
        OnSent<IChainSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send<IChainSkillCommandData>(
            CommandFactoryManager.ChainSkillCommandFactory.CreateCommandData(battleChara.Id, gear, isQuick, isPlayerAi, battleChara.Kp),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IChargeSkillCommandData SendChargeSkillCommand(
        BattleCharacter battleChara,
        int chargeSkillIndex,
        bool isPlayerAi,
        string? passiveSkillId,
        OnSent<IChargeSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send<IChargeSkillCommandData>(
            CommandFactoryManager.ChargeSkillCommandFactory.CreateCommandData(
                battleChara.Id,
                chargeSkillIndex,
                isPlayerAi,
                passiveSkillId!
            ),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public ISpecialSkillCommandData SendSpecialSkillCommand(
        BattleCharacter battleChara,
        SpecialSkillState state,
        OnSent<ISpecialSkillCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send<ISpecialSkillCommandData>(
            CommandFactoryManager.SpecialSkillCommandFactory.CreateCommandData(battleChara.Id),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IChargeConnectCommandData SendChargeConnectCommand(
        string reservedChargeConnectId,
        int chargeConnectAttribute,
        bool isSpecialChargeConnect,
        OnSent<IChargeConnectCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send<IChargeConnectCommandData>(
            CommandFactoryManager.ChargeConnectCommandFactory.CreateCommandData(
                reservedChargeConnectId,
                chargeConnectAttribute,
                isSpecialChargeConnect
            ),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public ISkillCompleteCommandData SendActionCompleteCommand(
        string battleCharaId,
        CommandType commandType,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.SkillCompleteCommandFactory.CreateCommandData(battleCharaId, commandType),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IEnemySkillCommandData SendEnemySkillCommand(
        BattleCharacter battleChara,
        int skillIndex,
        int aiPatternIndex,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.EnemySkillCommandFactory.CreateCommandData(battleChara.Id, skillIndex, aiPatternIndex, battleChara.Kp),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IEnemySkillReserveCommandData SendEnemySKillReserveCommand(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleUser? targetUser,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.EnemySkillReserveCommandFactory.CreateCommandData(
                battleChara.Id,
                aiPatternIndex,
                skillIndex,
                targetUser?.Id!,
                reserveTime,
                executeTime
            ),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IEnemySkillReserveTargetCharaCommandData SendEnemySKillReserveTargetCharaCommand(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleCharacter? targetCharacter,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.EnemySkillReserveTargetCharaCommandFactory.CreateCommandData(
                battleChara.Id,
                aiPatternIndex,
                skillIndex,
                targetCharacter?.Id!,
                reserveTime,
                executeTime
            ),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public ICrossWaitCommandData SendCrossWaitCommand(
        BattleCharacter battleChara,
        bool isChild,
        bool isCancel,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.CrossWaitCommandFactory.CreateCommandData(battleChara.Id, isChild, isCancel),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IDefenseCommandData SendDefenseCommand(
        BattleCharacter battleChara,
        DefenseState state,
        OnSent<IDefenseCommandData>? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send<IDefenseCommandData>(
            CommandFactoryManager.DefenseCommandFactory.CreateCommandData(battleChara.Id, state),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IChangeTargetCommandData SendChangeTargetCommand(
        BattleUser battleUser,
        BattleUser targetUser,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ChangeTargetCommandFactory.CreateCommandData(battleUser, targetUser),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IChangeTargetCharaCommandData SendChangeTargetCharacterCommand(
        BattleCharacter battleCharacter,
        BattleCharacter targetCharacter,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ChangeTargetCharaCommandFactory.CreateCommandData(battleCharacter, targetCharacter),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IChangeCharaCommandData SendChangeCharaCommand(
        string targetBattleCharaId,
        string beforeBattleCharaId,
        string targetBattleUserId,
        bool isAuto,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ChangeCharaCommandFactory.CreateCommandData(
                targetBattleCharaId,
                beforeBattleCharaId,
                targetBattleUserId,
                isAuto
            ),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IExpireBuffCommandData SendExpireBuffCommand(
        BattleCharacter battleChara,
        List<IBuffStatus> expireBuffs,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ExpireBuffCommandFactory.CreateCommandData(
                battleChara.Id,
                [.. expireBuffs.Select(static buff => buff.Id!)]
            ),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IPoisonCommandData SendPoisonCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) => Send(CommandFactoryManager.PoisonCommandFactory.CreateCommandData(battleChara.Id), onComplete, onExecutedCommand, onReqTimeout);

    public IRegenerationCommandData SendRegeneCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.RegenerationCommandFactory.CreateCommandData(battleChara.Id),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IExpireBreakCommandData SendExpireBreakCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.ExpireBreakCommandFactory.CreateCommandData(battleChara.Id),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public IExpireComboCommandData SendExpireCombo(OnSent? onComplete, Action? onExecutedCommand, Action<PalloError> onReqTimeout) =>
        Send(CommandFactoryManager.ExpireComboCommandFactory.CreateCommandData(), onComplete, onExecutedCommand, onReqTimeout);

    public ISpRegenerationStartCommandData SendSpRegenerationStartCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError>? onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.SpRegenerationStartCommandFactory.CreateCommandData(battleChara.Id),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );

    public ISpRegenerationCommandData SendSpRegenerationCommand(
        BattleCharacter battleChara,
        OnSent? onComplete,
        Action? onExecutedCommand,
        Action<PalloError> onReqTimeout
    ) =>
        Send(
            CommandFactoryManager.SpRegenerationCommandFactory.CreateCommandData(battleChara.Id, battleChara.TmpSpRegeneration),
            onComplete,
            onExecutedCommand,
            onReqTimeout
        );
}
