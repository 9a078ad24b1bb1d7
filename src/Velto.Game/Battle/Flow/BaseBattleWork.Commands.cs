/*
 * Takes commands from the queue and decides which of them may still act, then offers the skill
 * calls, which only forward to BattleSkill. A gate, _commandAccept, is closed by CLEAR_WAVE and
 * opened by START_WAVE; while it is closed, only the listed types pass. The gate moves while a
 * command is being checked, so commands must be checked in the order of the queue.
 */
namespace Velto;

public abstract partial class BaseBattleWork
{
    /// <summary>
    /// Open from the beginning, so commands pass before the first START_WAVE too.
    /// </summary>
    bool _commandAccept = true;

    public ICommand? DequeueCommand()
    {
        var command = BattleCommandManager.DequeueCommand();
        if (command is null || CheckCommandAccept(command))
            return command;
        // A refused command is replaced by an empty one, because null already means that the queue
        // had nothing to give.
        command.Drop();
        return EmptyCommand.CreateCommand();
    }

    /// <summary>Between two waves nobody may fight on: who is late would hit the next enemies. All members refuse the same commands.</summary>
    public bool CheckCommandAccept(ICommand command)
    {
        // Everybody announces himself only.
        if (
            command.CommandData is IJoinUserEventData join
            && (string.IsNullOrEmpty(join.JoinUserId) || join.JoinUserId != join.SenderUserId)
        )
            return false;
        var type = command.CommandData.GetCommandType();
        // Other types leave the gate as it is. A join record for somebody else never gets this
        // far, though JOIN_USER is on the list.
        if (type is not (CommandType.CLEAR_WAVE or CommandType.START_WAVE))
            return _commandAccept || IsAlwaysAcceptCommand(type);
        // A late or repeated record must not move the gate: a CLEAR_WAVE for wave 0 that arrives
        // in wave 1 would otherwise shut out the running fight. The command itself is handed on
        // all the same.
        if (!IsOutOfPlace(command.CommandData))
            _commandAccept = type == CommandType.START_WAVE;
        return true;
    }

    /// <summary>
    /// Tells whether a wave record no longer fits the state of the battle. With WaveCount 3 the
    /// indexes are 0 to 2, so a ready record for 3 is out of place. Records of other kinds never
    /// are.
    /// </summary>
    public bool IsOutOfPlace(ICommandData record) =>
        record switch
        {
            IReadyWaveEventData ready => ready.ReadyWaveIndex >= WaveCount
                || HasBegun(ready.ReadyWaveIndex)
                || BattleProgressState == BattleProgressState.START_WAVE,
            IStartWaveEventData start => HasBegun(start.StartWaveIndex),
            IClearWaveEventData clear => clear.ClearWaveIndex != CurrentWaveIndex
                || BattleProgressState == BattleProgressState.BATTLE_RESULT,
            _ => false,
        };

    // What is stored after a wave has the next one's enemies already, and still calls them beaten.
    bool HasBegun(int waveIndex) =>
        waveIndex < CurrentWaveIndex
        || BattleProgressState is BattleProgressState.BATTLE or BattleProgressState.BATTLE_RESULT
        || BattleProgressState == BattleProgressState.WAVE_ENEMY_DEAD && CurrentEnemyParty.IsDead();

    /// <summary>
    /// What must get through between two waves. READY_WAVE has to be here, since it comes after
    /// CLEAR_WAVE has closed the gate and before START_WAVE opens it.
    /// </summary>
    protected virtual bool IsAlwaysAcceptCommand(CommandType commandType) =>
        commandType
            is CommandType.READY_WAVE
                or CommandType.JOIN_USER
                or CommandType.SNAPSHOT
                or CommandType.JOIN_WAVE
                or CommandType.CHECK_CONTINUE_TOKEN
                or CommandType.REQUEST_SNAPSHOT
                or CommandType.MIGRATION_HOST
                or CommandType.MIGRATION_HOST_COMPLETE
                or CommandType.ACTIVE_START
                or CommandType.CHANGE_CHARA
                or CommandType.EXPIRE_COMBO
                or CommandType.SKILL_COMPLETE
                or CommandType.SP_REGENERATION;

    public virtual void ExecuteWaveStart(Action? onSuccess) => onSuccess?.Invoke();

    public IBattleSkillResult? ExecuteChainSkill(BattleCharacter executeBattleCharacter, IChainSkillCommandData command) =>
        BattleSkill.ExecuteChainSkill(executeBattleCharacter, command);

    public IBattleSkillResult? ExecuteChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command) =>
        BattleSkill.ExecuteChargeSkill(executeBattleCharacter, command);

    public IBattleSkillResult ExecuteCharacterPassiveChargeSkill(BattleCharacter executeBattleCharacter, IChargeSkillCommandData command) =>
        BattleSkill.ExecuteCharacterPassiveChargeSkill(executeBattleCharacter, command);

    public IBattleSkillResult? ExecuteSpecialSkill(BattleCharacter executeBattleCharacter, int crossCount, int randomSeed) =>
        BattleSkill.ExecuteSpecialSkill(executeBattleCharacter, crossCount, randomSeed);

    public IBattleSkillResult? ExecuteEnemySkill(BattleCharacter executeBattleCharacter, IEnemySkillCommandData command) =>
        BattleSkill.ExecuteEnemySkill(executeBattleCharacter, command);

    public IBattleSkillResult? ExecuteDefense(BattleCharacter executeBattleCharacter) => BattleSkill.ExecuteDefense(executeBattleCharacter);

    public CharacterChangeResult? ExecuteSwapActiveCharacter(BattleUser battleUser, BattleCharacter targetCharacter) =>
        BattleSkill.ExecuteSwapActiveCharacter(battleUser, targetCharacter);

    public List<BattleCharacter>? ApplySkillResult(IBattleSkillResult battleSkillResult) => BattleSkill.ApplySkillResult(battleSkillResult);

    public void ApplySwapCharacterResult(CharacterChangeResult result, bool isAuto) => BattleSkill.ApplySwapCharacterResult(result, isAuto);

    public void ApplyDefense(BattleCharacter executeBattleCharacter) => BattleSkill.ApplyDefense(executeBattleCharacter);
}
