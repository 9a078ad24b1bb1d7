namespace Velto;

/// <summary>Makes the records and commands of a battle: the one place that knows which command does what a record says.</summary>
public sealed class CommandFactoryManager(IBattleWork battleWork)
{
    public JoinUserEventCommandFactory JoinUserEventCommandFactory { get; } = new(battleWork);
    public JoinWaveEventCommandFactory JoinWaveEventCommandFactory { get; } = new(battleWork);
    public SnapshotEventCommandFactory SnapshotEventCommandFactory { get; } = new(battleWork);
    public ReadyWaveEventCommandFactory ReadyWaveEventCommandFactory { get; } = new(battleWork);
    public StartWaveEventCommandFactory StartWaveEventCommandFactory { get; } = new(battleWork);
    public ClearWaveEventCommandFactory ClearWaveEventCommandFactory { get; } = new(battleWork);
    public RequestSnapshotEventCommandFactory RequestSnapshotEventCommandFactory { get; } = new(battleWork);
    public MigrationHostCompleteEventCommandFactory MigrationHostCompleteEventCommandFactory { get; } = new(battleWork);
    public ActiveStartEventCommandFactory ActiveStartEventCommandFactory { get; } = new(battleWork);
    public EnemyDeadEventCommandFactory EnemyDeadEventCommandFactory { get; } = new(battleWork);
    public MyCharacterDeadEventCommandFactory MyCharacterDeadEventCommandFactory { get; } = new(battleWork);
    public ContinueCommandFactory ContinueCommandFactory { get; } = new(battleWork);
    public HuntContinueCommandFactory HuntContinueCommandFactory { get; } = new(battleWork);
    public ChainSkillCommandFactory ChainSkillCommandFactory { get; } = new(battleWork);
    public ChargeSkillCommandFactory ChargeSkillCommandFactory { get; } = new(battleWork);
    public SpecialSkillCommandFactory SpecialSkillCommandFactory { get; } = new(battleWork);
    public SpRegenerationCommandFactory SpRegenerationCommandFactory { get; } = new(battleWork);
    public SpRegenerationStartCommandFactory SpRegenerationStartCommandFactory { get; } = new(battleWork);
    public CrossWaitCommandFactory CrossWaitCommandFactory { get; } = new(battleWork);
    public DefenseCommandFactory DefenseCommandFactory { get; } = new(battleWork);
    public EnemySkillCommandFactory EnemySkillCommandFactory { get; } = new(battleWork);
    public EnemySkillReserveCommandFactory EnemySkillReserveCommandFactory { get; } = new(battleWork);
    public EnemySkillReserveTargetCharaCommandFactory EnemySkillReserveTargetCharaCommandFactory { get; } = new(battleWork);
    public ChangeCharaCommandFactory ChangeCharaCommandFactory { get; } = new(battleWork);
    public ChangeTargetCommandFactory ChangeTargetCommandFactory { get; } = new(battleWork);
    public ChangeTargetCharaCommandFactory ChangeTargetCharaCommandFactory { get; } = new(battleWork);
    public ExpireBreakCommandFactory ExpireBreakCommandFactory { get; } = new(battleWork);
    public ExpireBuffCommandFactory ExpireBuffCommandFactory { get; } = new(battleWork);
    public ExpireComboCommandFactory ExpireComboCommandFactory { get; } = new(battleWork);
    public PoisonCommandFactory PoisonCommandFactory { get; } = new(battleWork);
    public RegenerationCommandFactory RegenerationCommandFactory { get; } = new(battleWork);
    public SkillCompleteCommandFactory SkillCompleteCommandFactory { get; } = new(battleWork);
    public PreActionCommandFactory PreActionCommandFactory { get; } = new(battleWork);
    public MigrationHostEventCommandFactory MigrationHostEventCommandFactory { get; } = new(battleWork);
    public ChargeConnectCommandFactory ChargeConnectCommandFactory { get; } = new(battleWork);
    public HuntInitCompleteEventCommandFactory HuntInitCompleteEventCommandFactory { get; } = new(battleWork);

    /// <summary>None for a record that asks for nothing.</summary>
    public ICommand? CreateCommand(ICommandData commandData) =>
        commandData?.GetCommandType() switch
        {
            CommandType.READY_WAVE => ReadyWaveEventCommandFactory.CreateCommand((IReadyWaveEventData)commandData),
            CommandType.START_WAVE => StartWaveEventCommandFactory.CreateCommand((IStartWaveEventData)commandData),
            CommandType.CLEAR_WAVE => ClearWaveEventCommandFactory.CreateCommand((IClearWaveEventData)commandData),
            CommandType.JOIN_USER => JoinUserEventCommandFactory.CreateCommand((IJoinUserEventData)commandData),
            CommandType.SNAPSHOT => SnapshotEventCommandFactory.CreateCommand((ISnapshotEventData)commandData),
            CommandType.JOIN_WAVE => JoinWaveEventCommandFactory.CreateCommand((IJoinWaveEventData)commandData),
            CommandType.CHECK_CONTINUE_TOKEN => ContinueCommandFactory.CreateCommand((IContinueCommandData)commandData),
            CommandType.HUNT_CONTINUE => HuntContinueCommandFactory.CreateCommand((IHuntContinueCommandData)commandData),
            CommandType.REQUEST_SNAPSHOT => RequestSnapshotEventCommandFactory.CreateCommand((IRequestSnapshotEventData)commandData),
            CommandType.MIGRATION_HOST => MigrationHostEventCommandFactory.CreateCommand((IMigrationHostEventData)commandData),
            CommandType.MIGRATION_HOST_COMPLETE => MigrationHostCompleteEventCommandFactory.CreateCommand(
                (IMigrationHostCompleteEventData)commandData
            ),
            CommandType.ACTIVE_START => ActiveStartEventCommandFactory.CreateCommand((IActiveStartEventData)commandData),
            CommandType.ENEMY_DEAD => EnemyDeadEventCommandFactory.CreateCommand((IEnemyDeadEventData)commandData),
            CommandType.My_CHARACTER_DEAD => MyCharacterDeadEventCommandFactory.CreateCommand((IMyCharacterDeadEventData)commandData),
            CommandType.HUNT_INIT_COMPLETE => HuntInitCompleteEventCommandFactory.CreateCommand((IHuntInitCompleteEventData)commandData),
            CommandType.PRE_ACTION => PreActionCommandFactory.CreateCommand((IPreActionCommandData)commandData),
            CommandType.CHAIN_SKILL => ChainSkillCommandFactory.CreateCommand((IChainSkillCommandData)commandData),
            CommandType.CHARGE_SKILL => ChargeSkillCommandFactory.CreateCommand((IChargeSkillCommandData)commandData),
            CommandType.SPECIAL_SKILL => SpecialSkillCommandFactory.CreateCommand((ISpecialSkillCommandData)commandData),
            CommandType.CROSS_WAIT => CrossWaitCommandFactory.CreateCommand((ICrossWaitCommandData)commandData),
            CommandType.DEFENSE => DefenseCommandFactory.CreateCommand((IDefenseCommandData)commandData),
            CommandType.CHANGE_CHARA => ChangeCharaCommandFactory.CreateCommand((IChangeCharaCommandData)commandData),
            CommandType.CHANGE_TARGET => ChangeTargetCommandFactory.CreateCommand((IChangeTargetCommandData)commandData),
            CommandType.CHANGE_TARGET_CHARA => ChangeTargetCharaCommandFactory.CreateCommand((IChangeTargetCharaCommandData)commandData),
            CommandType.ENEMY_SKILL => EnemySkillCommandFactory.CreateCommand((IEnemySkillCommandData)commandData),
            CommandType.ENEMY_SKILL_RESERVE => EnemySkillReserveCommandFactory.CreateCommand((IEnemySkillReserveCommandData)commandData),
            CommandType.ENEMY_SKILL_RESERVE_TARGET_CHARA => EnemySkillReserveTargetCharaCommandFactory.CreateCommand(
                (IEnemySkillReserveTargetCharaCommandData)commandData
            ),
            CommandType.EXPIRE_BREAK => ExpireBreakCommandFactory.CreateCommand((IExpireBreakCommandData)commandData),
            CommandType.EXPIRE_BUFF => ExpireBuffCommandFactory.CreateCommand((IExpireBuffCommandData)commandData),
            CommandType.EXPIRE_COMBO => ExpireComboCommandFactory.CreateCommand((IExpireComboCommandData)commandData),
            CommandType.POISON => PoisonCommandFactory.CreateCommand((IPoisonCommandData)commandData),
            CommandType.REGENERATION => RegenerationCommandFactory.CreateCommand((IRegenerationCommandData)commandData),
            CommandType.SKILL_COMPLETE => SkillCompleteCommandFactory.CreateCommand((ISkillCompleteCommandData)commandData),
            CommandType.SP_REGENERATION_START => SpRegenerationStartCommandFactory.CreateCommand(
                (ISpRegenerationStartCommandData)commandData
            ),
            CommandType.SP_REGENERATION => SpRegenerationCommandFactory.CreateCommand((ISpRegenerationCommandData)commandData),
            CommandType.CHARGE_CONNECT => ChargeConnectCommandFactory.CreateCommand((IChargeConnectCommandData)commandData),
            _ => null,
        };
}
