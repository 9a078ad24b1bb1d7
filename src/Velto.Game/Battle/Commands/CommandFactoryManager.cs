#nullable disable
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
    public ICommand CreateCommand(ICommandData commandData) => commandData?.GetCommandType() switch
    {
        CommandType.READY_WAVE => ReadyWaveEventCommandFactory.CreateCommand(commandData as IReadyWaveEventData),
        CommandType.START_WAVE => StartWaveEventCommandFactory.CreateCommand(commandData as IStartWaveEventData),
        CommandType.CLEAR_WAVE => ClearWaveEventCommandFactory.CreateCommand(commandData as IClearWaveEventData),
        CommandType.JOIN_USER => JoinUserEventCommandFactory.CreateCommand(commandData as IJoinUserEventData),
        CommandType.SNAPSHOT => SnapshotEventCommandFactory.CreateCommand(commandData as ISnapshotEventData),
        CommandType.JOIN_WAVE => JoinWaveEventCommandFactory.CreateCommand(commandData as IJoinWaveEventData),
        CommandType.CHECK_CONTINUE_TOKEN => ContinueCommandFactory.CreateCommand(commandData as IContinueCommandData),
        CommandType.HUNT_CONTINUE => HuntContinueCommandFactory.CreateCommand(commandData as IHuntContinueCommandData),
        CommandType.REQUEST_SNAPSHOT => RequestSnapshotEventCommandFactory.CreateCommand(commandData as IRequestSnapshotEventData),
        CommandType.MIGRATION_HOST => MigrationHostEventCommandFactory.CreateCommand(commandData as IMigrationHostEventData),
        CommandType.MIGRATION_HOST_COMPLETE => MigrationHostCompleteEventCommandFactory.CreateCommand(commandData as IMigrationHostCompleteEventData),
        CommandType.ACTIVE_START => ActiveStartEventCommandFactory.CreateCommand(commandData as IActiveStartEventData),
        CommandType.ENEMY_DEAD => EnemyDeadEventCommandFactory.CreateCommand(commandData as IEnemyDeadEventData),
        CommandType.My_CHARACTER_DEAD => MyCharacterDeadEventCommandFactory.CreateCommand(commandData as IMyCharacterDeadEventData),
        CommandType.HUNT_INIT_COMPLETE => HuntInitCompleteEventCommandFactory.CreateCommand(commandData as IHuntInitCompleteEventData),
        CommandType.PRE_ACTION => PreActionCommandFactory.CreateCommand(commandData as IPreActionCommandData),
        CommandType.CHAIN_SKILL => ChainSkillCommandFactory.CreateCommand(commandData as IChainSkillCommandData),
        CommandType.CHARGE_SKILL => ChargeSkillCommandFactory.CreateCommand(commandData as IChargeSkillCommandData),
        CommandType.SPECIAL_SKILL => SpecialSkillCommandFactory.CreateCommand(commandData as ISpecialSkillCommandData),
        CommandType.CROSS_WAIT => CrossWaitCommandFactory.CreateCommand(commandData as ICrossWaitCommandData),
        CommandType.DEFENSE => DefenseCommandFactory.CreateCommand(commandData as IDefenseCommandData),
        CommandType.CHANGE_CHARA => ChangeCharaCommandFactory.CreateCommand(commandData as IChangeCharaCommandData),
        CommandType.CHANGE_TARGET => ChangeTargetCommandFactory.CreateCommand(commandData as IChangeTargetCommandData),
        CommandType.CHANGE_TARGET_CHARA => ChangeTargetCharaCommandFactory.CreateCommand(commandData as IChangeTargetCharaCommandData),
        CommandType.ENEMY_SKILL => EnemySkillCommandFactory.CreateCommand(commandData as IEnemySkillCommandData),
        CommandType.ENEMY_SKILL_RESERVE => EnemySkillReserveCommandFactory.CreateCommand(commandData as IEnemySkillReserveCommandData),
        CommandType.ENEMY_SKILL_RESERVE_TARGET_CHARA => EnemySkillReserveTargetCharaCommandFactory.CreateCommand(commandData as IEnemySkillReserveTargetCharaCommandData),
        CommandType.EXPIRE_BREAK => ExpireBreakCommandFactory.CreateCommand(commandData as IExpireBreakCommandData),
        CommandType.EXPIRE_BUFF => ExpireBuffCommandFactory.CreateCommand(commandData as IExpireBuffCommandData),
        CommandType.EXPIRE_COMBO => ExpireComboCommandFactory.CreateCommand(commandData as IExpireComboCommandData),
        CommandType.POISON => PoisonCommandFactory.CreateCommand(commandData as IPoisonCommandData),
        CommandType.REGENERATION => RegenerationCommandFactory.CreateCommand(commandData as IRegenerationCommandData),
        CommandType.SKILL_COMPLETE => SkillCompleteCommandFactory.CreateCommand(commandData as ISkillCompleteCommandData),
        CommandType.SP_REGENERATION_START => SpRegenerationStartCommandFactory.CreateCommand(commandData as ISpRegenerationStartCommandData),
        CommandType.SP_REGENERATION => SpRegenerationCommandFactory.CreateCommand(commandData as ISpRegenerationCommandData),
        CommandType.CHARGE_CONNECT => ChargeConnectCommandFactory.CreateCommand(commandData as IChargeConnectCommandData),
        _ => null,
    };
}
