/*
 * Runs one endless routine between StartAi and StopAi that, in each frame, gathers the characters
 * free to act, asks for a decision for each and starts it as a routine of its own. Those routines
 * are registered in _executeAiRoutines under KeyOf, and as long as an entry exists IsActing keeps
 * its owner out of the next rounds. Decisions come from GetExecuteEnemySkill for enemies and from
 * the derived class's GetExecuteNpcSkill for the others. The delegates carry the results out, so
 * the ones a battle uses must be bound before StartAi.
 */
namespace Velto;

/// <summary>Plays for everybody whom no player here steers: enemies, helpers, those who have left, and the player's own characters while he lets it.</summary>
/// <remarks>
/// It changes nothing itself: what it decides goes out as commands like those of players. Here: for whom it decides, and when.
/// Sides: whom it looks at.
/// EnemySkills: what an enemy does. Checks: what characters may do. Conditions: whether it would be worth it. Actions: doing it.
/// A frame without a decision takes no memory; that is why lists are kept and filled again.
/// </remarks>
public abstract partial class BaseBattleAi : Component
{
    public delegate void EnemySkill(
        BattleCharacter battleChara,
        int skillIndex,
        int aiPatternIndex,
        OnSent? onComplete,
        Action onExecutedCommand
    );
    public delegate void EnemySKillReserve(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleUser? targetUser,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action onExecutedCommand
    );
    /// <summary>
    /// Differs from EnemySKillReserve only in naming a character as the target instead of a user.
    /// </summary>
    public delegate void EnemySKillReserveTargetChara(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleCharacter? targetCharacter,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action onExecutedCommand
    );
    public delegate void EnemyRetargetting(BattleCharacter battleChara, BattleUser target, Action onComplete);
    public delegate void EnemyRetargettingCharacter(BattleCharacter battleChara, BattleCharacter target, Action onComplete);
    public delegate void Defense(
        BattleCharacter battleChara,
        DefenseState state,
        OnSent<IDefenseCommandData>? onComplete,
        Action? onExecutedCommand
    );
    public delegate void PreAction(string battleCharaId, BattleActionState preActionState, OnSent? onComplete, Action onExecutedCommand);
    public delegate void ChangeCharacter(string targetCharacterId, bool isAuto, OnSent? onComplete, Action onExecutedCommand);
    public delegate bool IsJoinRoomUser(string battleUserId);
    public delegate void ChainSkill(
        BattleCharacter battleChara,
        bool isQuick,
        int gear,
        bool isPlayerAi,
        OnSent<IChainSkillCommandData>? onComplete,
        Action onExecutedCommand
    );
    public delegate void ChargeSkill(
        BattleCharacter battleChara,
        int chargeSkillIndex,
        bool isPlayerAi,
        OnSent<IChargeSkillCommandData>? onComplete,
        Action onExecutedCommand
    );
    public delegate void CrossWait(BattleCharacter battleChara, bool isChild, bool isCancel, OnSent? onComplete, Action onExecutedCommand);
    public delegate void SpRegenerationStart(BattleCharacter battleCharacter, OnSent? onComplete, Action onExecutedCommand);
    public delegate void SpRegenerationEnd(BattleCharacter battleCharacter, OnSent? onComplete, Action onExecutedCommand);

    // The battle binds those that its mode knows.
    public EnemySkill EnemySkillDelegate = null!;
    /// <summary>
    /// `null!` merely quiets the compiler: a delegate left unbound throws when it is called.
    /// </summary>
    public EnemySKillReserve EnemySKillReserveDelegate = null!;
    public EnemySKillReserveTargetChara EnemySKillReserveTargetCharaDelegate = null!;
    public EnemyRetargetting EnemyRetargettingDelegate = null!;
    public EnemyRetargettingCharacter EnemyRetargettingCharacterDelegate = null!;
    public Defense DefenseDelegate = null!;
    public PreAction PreActionDelegate = null!;
    public ChangeCharacter ChangeCharacterDelegate = null!;
    /// <summary>
    /// Needed on the host in any mode: IsMine calls it, without a null check, for a user who is
    /// neither enemy, helper nor NPC.
    /// </summary>
    public IsJoinRoomUser IsJoinRoomUserDelegate = null!;
    public ChainSkill ChainSkillDelegate = null!;
    public ChargeSkill ChargeSkillDelegate = null!;
    public CrossWait CrossWaitDelegate = null!;
    public SpRegenerationStart SpRegenerationStartDelegate = null!;
    public SpRegenerationEnd SpRegenerationEndDelegate = null!;

    /// <summary>
    /// An entry means that its owner is busy. It must be removed when the routine ends, or the
    /// owner would never be asked again.
    /// </summary>
    readonly Dictionary<string, (Routine Routine, long Deadline)> _executeAiRoutines = [];
    /// <summary>
    /// Filled anew in each round and handed out by GetAiTargetCharacter, so its content holds only
    /// until the next call.
    /// </summary>
    readonly List<BattleCharacter> _deciding = [];
    /// <summary>
    /// Not null from StartAi to StopAi; this is what marks the AI as started.
    /// </summary>
    Routine? _updateAiRoutine;
    protected bool _isStopAi;

    /// <summary>
    /// A second call without StopAi in between does nothing, and its new parties, user id and host
    /// flag are ignored. To change them, stop first.
    /// </summary>
    public void StartAi(BattleParty playerParty, BattleParty enemyParty, string myUserId, bool isHost)
    {
        if (_updateAiRoutine is not null)
            return;
        // Clears what an earlier run may have left behind, as StopAi doesn't empty this set.
        _crossWaitSendingCharacterIdSet.Clear();
        _isStopAi = false;
        // One generator, seeded here, serves all decisions of this run.
        _updateAiRoutine = UpdateAi(playerParty, enemyParty, myUserId, isHost, new BattleRandom(GameRandom.Range(0, int.MaxValue)));
        Run(_updateAiRoutine);
    }

    /// <summary>
    /// Ends the deciding loop before the running decisions, so that no new one is started in
    /// between. May be called when nothing runs.
    /// </summary>
    public void StopAi()
    {
        _isStopAi = true;
        _updateAiRoutine?.Stop();
        _updateAiRoutine = null;
        // Copied and cleared before stopping, so that the loop doesn't walk a dictionary that an
        // ending routine may want to change.
        var running = _executeAiRoutines.Values.ToArray();
        _executeAiRoutines.Clear();
        foreach (var (routine, _) in running)
            routine.Stop();
    }

    /// <summary>
    /// Has no exit of its own; only StopAi ends it.
    /// </summary>
    async Routine UpdateAi(BattleParty playerParty, BattleParty enemyParty, string myUserId, bool isHost, BattleRandom random)
    {
        while (true)
        {
            // This walks the shared _deciding list, so nothing started inside the loop may call
            // GetAiTargetCharacter: changing a list while it is enumerated throws.
            foreach (var character in GetAiTargetCharacter(playerParty, enemyParty, myUserId, isHost))
                if (
                    (
                        character.IsEnemy()
                            ? GetExecuteEnemySkill(character, random)
                            : GetExecuteNpcSkill(character, random, character.BattleUser.IsAuto)
                    ) is
                    { } decision
                )
                    Run(ExecuteAi(character, decision));
            // Without this wait the loop would never give the frame back.
            await Wait.Frame;
        }
    }

    /// <summary>What a character of the players' side does next; none for nothing.</summary>
    protected abstract AiExecuteSkill? GetExecuteNpcSkill(BattleCharacter execCharacter, BattleRandom random, bool isAuto);

    /// <summary>In a random order, so that nobody is always first.</summary>
    protected List<BattleCharacter> GetAiTargetCharacter(BattleParty playerParty, BattleParty enemyParty, string myUserId, bool isHost)
    {
        _deciding.Clear();
        AddAiTargetCharacters(playerParty, myUserId, isHost);
        AddAiTargetCharacters(enemyParty, myUserId, isHost);
        return Shuffle(_deciding);
    }

    void AddAiTargetCharacters(BattleParty party, string myUserId, bool isHost)
    {
        // OnField returns the shared _side list. CanExecuteAi, also when overridden, and IsActing
        // must therefore not ask for another side, which would refill the list under this loop.
        // IsActing comes second because it may also stop an overdue routine.
        foreach (var character in OnField(party))
            if (CanExecuteAi(character, myUserId, isHost) && !IsActing(character))
                _deciding.Add(character);
    }

    /// <summary>
    /// The user's own characters on auto are decided for on his own machine, host or not. Everybody
    /// else must be idle and fall to the host through IsMine: an enemy in DEFENSE is left out,
    /// one's own auto character in DEFENSE is not.
    /// </summary>
    protected virtual bool CanExecuteAi(BattleCharacter battleChara, string myUserId, bool isHost)
    {
        var user = battleChara.BattleUser;
        if (!IsFighting(battleChara))
            return false;
        // Who defends himself may decide to stop.
        if (user.Id == myUserId && user.IsAuto)
            return battleChara.ActionState is BattleActionState.IDLE or BattleActionState.DEFENSE;
        return battleChara.ActionState == BattleActionState.IDLE && IsMine(user, isHost);
    }

    /// <summary>
    /// Users on the players' side must also be active in the wave; for enemies being active and not
    /// dead is enough.
    /// </summary>
    protected static bool IsFighting(BattleCharacter character) =>
        character.BattleUser is var user && user.IsActive && !character.IsDead() && (user.IsEnemy() || user.IsWaveActive);

    /// <summary>Whether this member plays for somebody: the host does for all who have no player in the room.</summary>
    protected bool IsMine(BattleUser user, bool isHost) =>
        isHost && (user.IsEnemy() || user.IsHelper || user.IsNpc || !IsJoinRoomUserDelegate(user.Id));

    // ---- one decision at a time for each

    /// <summary>By whom the running decisions are kept apart.</summary>
    protected virtual string KeyOf(BattleCharacter battleChara) => battleChara.BattleUser.Id;

    /// <summary>
    /// Registered before it runs, so that the character counts as acting from the first step.
    /// </summary>
    async Routine ExecuteAi(BattleCharacter battleChara, AiExecuteSkill aiExecuteSkill)
    {
        var routine = ExecuteAiSkill(battleChara, aiExecuteSkill);
        RegistExecuteAiRoutine(battleChara, routine);
        Run(routine);
        await routine;
        // Meanwhile this routine may have been stopped and another registered under the same key.
        // Only its own entry may be removed, or the newer decision would lose its protection.
        if (_executeAiRoutines.TryGetValue(KeyOf(battleChara), out var running) && running.Routine == routine)
            UnRegistExecuteAiRoutine(battleChara);
    }

    /// <summary>
    /// Overwrites an entry with the same key without stopping its routine, so callers must make
    /// sure beforehand that the owner is free.
    /// </summary>
    void RegistExecuteAiRoutine(BattleCharacter battleChara, Routine executeAiProcess) =>
        _executeAiRoutines[KeyOf(battleChara)] = (executeAiProcess, BattleDateTime.AddSeconds(VeltoConfig.INGAME_ENEMY_AI_ROUTINE_TTL));

    void UnRegistExecuteAiRoutine(BattleCharacter battleChara) => _executeAiRoutines.Remove(KeyOf(battleChara));

    Routine? GetRegistExecuteAiRoutine(BattleCharacter battleChara)
    {
        if (!_executeAiRoutines.TryGetValue(KeyOf(battleChara), out var running))
            return null;
        // The deadline binds enemies only. An overdue one that is still IDLE is stopped and
        // removed, yet this call returns the old routine, so he counts as acting once more and is
        // free at the next question. In any other state the routine goes on and only the error is
        // logged.
        if (battleChara.IsEnemy() && BattleDateTime.GetNow() > running.Deadline)
        {
            Log.Error($"AI routine time-out. battleCharaId : {battleChara.Id} ActionStatus : {battleChara.ActionState}");
            if (battleChara.ActionState == BattleActionState.IDLE)
                StopExecuteAi(battleChara);
        }
        return running.Routine;
    }

    /// <summary>
    /// More than a question: through the time-out check it can log and stop an enemy's routine.
    /// </summary>
    protected bool IsActing(BattleCharacter battleChara) => GetRegistExecuteAiRoutine(battleChara) is not null;

    protected void StopExecuteAi(BattleCharacter battleChara)
    {
        // The entry is taken out before the stop, so ExecuteAi finds nothing of its own left to
        // remove. Without an entry nothing happens.
        if (_executeAiRoutines.Remove(KeyOf(battleChara), out var running))
            running.Routine.Stop();
    }

    /// <summary>In place.</summary>
    protected static List<T> Shuffle<T>(List<T> list)
    {
        // Goes from the end and swaps each place with itself or an earlier one. With three
        // entries, place 2 swaps with one of 0 to 2, then place 1 with 0 or 1. Empty and single
        // lists stay as they are.
        for (var i = list.Count - 1; i > 0; i--)
        {
            var j = GameRandom.Range(0, i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
        return list;
    }
}
