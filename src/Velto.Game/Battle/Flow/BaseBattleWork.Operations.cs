/*
 * Turns what the player, the computer or the clock wants into commands for BattleCommandManager. A
 * typical operation finds the character or user, asks whether the act is possible now, and then
 * either sends the command or calls Refuse, which answers both callbacks at once. Along with most
 * commands goes a delegate that leads to OnRequestTimeout with a limit of retries. Charge skills
 * and cross waits can first pass through an interruption hook that subclasses may override.
 * Announcements of waves, snapshots and a completed change of host leave here only from the host.
 */
namespace Velto;

public abstract partial class BaseBattleWork
{
    /// <summary>
    /// Serves as the limit for SendRegeneCommand, in place of the configured counts that the other
    /// handlers use.
    /// </summary>
    const int REGENERATION_RETRY = 5;

    // How often the room may stay silent before the battle fails.
    Action<PalloError>? _usualRetries,
        _manyRetries,
        _regenerationRetries,
        _quietRetries;
    /// <summary>
    /// Each handler is built at its first use and then kept, so that repeated sends hand over the
    /// same delegate and don't allocate a new one.
    /// </summary>
    protected Action<PalloError> UsualRetries =>
        _usualRetries ??= error => OnRequestTimeout(error, VeltoConfig.INGAME_PALLO_RETRY_MAX_COUNT_PTN1, false);
    protected Action<PalloError> ManyRetries =>
        _manyRetries ??= error => OnRequestTimeout(error, VeltoConfig.INGAME_PALLO_RETRY_MAX_COUNT_PTN2, false);
    Action<PalloError> RegenerationRetries => _regenerationRetries ??= error => OnRequestTimeout(error, REGENERATION_RETRY, false);
    /// <summary>
    /// Has the limit of UsualRetries but passes true as the last argument; SendSnapshot uses it.
    /// </summary>
    Action<PalloError> QuietRetries =>
        _quietRetries ??= error => OnRequestTimeout(error, VeltoConfig.INGAME_PALLO_RETRY_MAX_COUNT_PTN1, true);

    // Whoever waits for an operation must hear of it also when it isn't possible: a fighter who waits forever fights no more.
    protected static void Refuse(OnSent? onComplete, Action? onExecutedCommand)
    {
        // False, because the flag tells of an error in sending (AutoChangePlayerTarget passes it
        // on as isError), and a refusal is no such error. By this flag alone a caller can't tell a
        // refusal from a command that went out.
        onComplete?.Invoke(false);
        onExecutedCommand?.Invoke();
    }

    protected static void Refuse<T>(OnSent<T>? onComplete, Action? onExecutedCommand)
    {
        // The record is default here, which is null for the command interfaces, although the type
        // doesn't say so. A handler that reads it must be ready for that.
        onComplete?.Invoke(false, default!);
        onExecutedCommand?.Invoke();
    }

    // ---- skills

    public void SkillComplete(
        string senderUserId,
        string execBattleCharaId,
        CommandType execCommandType,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    )
    {
        if (senderUserId == MyUserId)
            BattleCommandManager.SendActionCompleteCommand(execBattleCharaId, execCommandType, onComplete, onExecutedCommand, ManyRetries);
    }

    public void PreAction(
        string battleCharaId,
        BattleActionState preActionState,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    ) => BattleCommandManager.SendPreActionCommand(battleCharaId, preActionState, onComplete, onExecutedCommand, null);

    public void ChainSkill(bool isQuick, OnSent<IChainSkillCommandData>? onComplete = null, Action? onExecutedCommand = null)
    {
        var character = GetMyActiveBattleCharacter();
        ChainSkill(character, isQuick, character.CurrentSkillGear, false, onComplete, onExecutedCommand);
    }

    public void ChainSkill(
        BattleCharacter battleChara,
        bool isQuick,
        int gear,
        bool isPlayerAi,
        OnSent<IChainSkillCommandData>? onComplete,
        Action? onExecutedCommand
    )
    {
        // Tested just before sending. When the test fails nothing is sent, yet both callbacks run,
        // so a caller may wait on either of them.
        if (!battleChara.CanExecuteChainSkill(isQuick))
            Refuse(onComplete, onExecutedCommand);
        else
            BattleCommandManager.SendChainSkillCommand(battleChara, isQuick, gear, isPlayerAi, onComplete, onExecutedCommand, UsualRetries);
    }

    public void ChargeSkill(int chargeSkillIndex, OnSent<IChargeSkillCommandData>? onComplete = null, Action? onExecutedCommand = null) =>
        ChargeAfterInterrupt(GetMyActiveBattleCharacter(), chargeSkillIndex, onComplete, onExecutedCommand);

    public void ChargeSkill(
        string battleCharaId,
        int chargeSkillIndex,
        OnSent<IChargeSkillCommandData>? onComplete = null,
        Action? onExecutedCommand = null
    ) => ChargeAfterInterrupt(GetBattleCharacter(battleCharaId), chargeSkillIndex, onComplete, onExecutedCommand);

    /// <summary>
    /// The order is: interruption, charge skill, the task after it, and last the caller's
    /// onExecutedCommand. Whether the skill is possible is tested only inside the callback, since
    /// the interruption may change what the character can do. If that test fails, Refuse calls the
    /// wrapped callback, so the task after the interruption runs on that path too.
    /// </summary>
    void ChargeAfterInterrupt(
        BattleCharacter? character,
        int chargeSkillIndex,
        OnSent<IChargeSkillCommandData>? onComplete,
        Action? onExecutedCommand
    )
    {
        if (character is null)
            Refuse(onComplete, onExecutedCommand);
        else
            InterruptChargeOrSpecialSkill(
                character,
                () =>
                    ChargeSkill(
                        character,
                        chargeSkillIndex,
                        false,
                        onComplete,
                        () => InterruptChargeOrSpecialSkillAfterTask(character, onExecutedCommand)
                    )
            );
    }

    /// <summary>
    /// Interrupts nothing by itself. The null in the command is the place where
    /// SendPassiveChargeSkills puts a skill id.
    /// </summary>
    public virtual void ChargeSkill(
        BattleCharacter? battleChara,
        int chargeSkillIndex,
        bool isPlayerAi,
        OnSent<IChargeSkillCommandData>? onComplete,
        Action? onExecutedCommand
    )
    {
        // Comparing with true joins two refusals: a null character yields null, an impossible
        // skill yields false.
        if (battleChara?.CanExecuteChargeSkill(chargeSkillIndex) != true)
            Refuse(onComplete, onExecutedCommand);
        else
            BattleCommandManager.SendChargeSkillCommand(
                battleChara,
                chargeSkillIndex,
                isPlayerAi,
                null,
                onComplete,
                onExecutedCommand,
                UsualRetries
            );
    }

    /// <summary>Uses what charge skills have earned together.</summary>
    public virtual void TryExecuteChargeConnect() { }

    // In the labyrinth the computer must let go of a character before the player can use him.
    protected virtual void InterruptChargeOrSpecialSkill(BattleCharacter execCharacter, Action? onComplete) => onComplete?.Invoke();

    /// <summary>
    /// An override has to call onComplete in the end, as the caller's onExecutedCommand hangs on
    /// it. Here there is nothing to undo, so it is called at once.
    /// </summary>
    protected virtual void InterruptChargeOrSpecialSkillAfterTask(BattleCharacter execCharacter, Action? onComplete) =>
        onComplete?.Invoke();

    public void SpecialSkill(
        SpecialSkillState state,
        OnSent<ISpecialSkillCommandData>? onComplete = null,
        Action? onExecutedCommand = null
    ) => SpecialSkill(GetMyActiveBattleCharacter(), state, onComplete, onExecutedCommand);

    public void SpecialSkill(
        string charaId,
        SpecialSkillState state,
        OnSent<ISpecialSkillCommandData>? onComplete = null,
        Action? onExecutedCommand = null
    ) => SpecialSkill(GetBattleCharacter(charaId), state, onComplete, onExecutedCommand);

    void SpecialSkill(
        BattleCharacter? character,
        SpecialSkillState state,
        OnSent<ISpecialSkillCommandData>? onComplete,
        Action? onExecutedCommand
    )
    {
        // A character who wasn't found is refused here too. The sending mark belongs to the party,
        // so it holds back a second character as well as the same one.
        if (character?.CanExecuteSpecialSkill() != true || PlayerParty.IsSpecialSkillSending)
        {
            Refuse(onComplete, onExecutedCommand);
            return;
        }
        // Must stand before the send: of two taps in quick succession the first sets the mark and
        // sends, and the second finds it set and is refused.
        PlayerParty.SetSpecialSkillSending();
        BattleCommandManager.SendSpecialSkillCommand(character, state, onComplete, onExecutedCommand, UsualRetries);
    }

    public void CrossWait(bool isChild, bool isCancel, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        CrossWaitAfterInterrupt(GetMyActiveBattleCharacter(), isChild, isCancel, onComplete, onExecutedCommand);

    public void CrossWait(string battleCharaId, bool isChild, bool isCancel, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        CrossWaitAfterInterrupt(GetBattleCharacter(battleCharaId), isChild, isCancel, onComplete, onExecutedCommand);

    /// <summary>
    /// Keeps the order of ChargeAfterInterrupt. A cancel takes this way too, so it also interrupts
    /// before it is sent.
    /// </summary>
    void CrossWaitAfterInterrupt(BattleCharacter? character, bool isChild, bool isCancel, OnSent? onComplete, Action? onExecutedCommand)
    {
        if (character is null)
            Refuse(onComplete, onExecutedCommand);
        else
            InterruptChargeOrSpecialSkill(
                character,
                () =>
                    CrossWait(
                        character,
                        isChild,
                        isCancel,
                        onComplete,
                        () => InterruptChargeOrSpecialSkillAfterTask(character, onExecutedCommand)
                    )
            );
    }

    public void CrossWait(
        BattleCharacter? battleChara,
        bool isChild,
        bool isCancel,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    )
    {
        // The && binds tighter than the ||: a null character is refused in either case, while
        // CanCrossWait is asked only of somebody who wants to begin. A cancel goes out whatever it
        // would say, otherwise a wait could not be called off once the test fails.
        if (battleChara is null || !isCancel && !battleChara.CanCrossWait())
            Refuse(onComplete, onExecutedCommand);
        else
            BattleCommandManager.SendCrossWaitCommand(battleChara, isChild, isCancel, onComplete, onExecutedCommand, UsualRetries);
    }

    public void Defense(DefenseState state, OnSent<IDefenseCommandData>? onComplete = null, Action? onExecutedCommand = null)
    {
        var character = GetMyActiveBattleCharacter();
        // Only EXECUTE is tested. CANCEL must get through even when CanDefense says no, as the
        // OnAutoCancel handler in _JoinUser uses it to end a running defense.
        if (state == DefenseState.EXECUTE && !character.CanDefense())
            Refuse(onComplete, onExecutedCommand);
        else
            Defense(character, state, onComplete, onExecutedCommand);
    }

    public void Defense(
        BattleCharacter battleChara,
        DefenseState state,
        OnSent<IDefenseCommandData>? onComplete,
        Action? onExecutedCommand
    ) => BattleCommandManager.SendDefenseCommand(battleChara, state, onComplete, onExecutedCommand, UsualRetries);

    // ---- whom somebody fights, and who stands in front

    public virtual void AutoChangePlayerTarget(string deadCharacterId, Action<bool>? onComplete = null)
    {
        // A dead enemy party leaves nobody to turn to, so the answer comes without a command.
        // Otherwise the search goes right from the present target.
        if (CurrentEnemyParty.IsDead())
            onComplete?.Invoke(false);
        else
            ChangeTarget(TargetingChangeType.RIGHT, isError => onComplete?.Invoke(isError), null);
    }

    public virtual void ChangeTarget(TargetingChangeType targetingChangeType, OnSent? onComplete = null, Action? onExecutedCommand = null)
    {
        // The search passes over users whose active character is dead, so its result needs no
        // second test. Null means that it found nobody alive on the other side.
        if (GetTargettingBattleUser(GetMyBattleUser(), targetingChangeType) is { } target)
            ChangeTarget(target, onComplete, onExecutedCommand);
        else
            Refuse(onComplete, onExecutedCommand);
    }

    public void ChangeTarget(string battleUserId, OnSent? onComplete = null, Action? onExecutedCommand = null)
    {
        // Here the caller names the user, so life has to be tested. The pattern fails for an
        // unknown id and for a user without an active character, IsAlive for a fallen one.
        if (GetBattleUser(battleUserId) is { ActiveBattleCharacter: { } character } target && character.IsAlive())
            ChangeTarget(target, onComplete, onExecutedCommand);
        else
            Refuse(onComplete, onExecutedCommand);
    }

    public void ChangeTarget(BattleUser target, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        BattleCommandManager.SendChangeTargetCommand(GetMyBattleUser(), target, onComplete, onExecutedCommand, UsualRetries);

    public virtual void ChangeTargetCharaAll(string targetCharaId, Action<bool>? onComplete = null) { }

    public void ChangeTargetChara(
        string executeCharaId,
        TargetingChangeType targetingChangeType,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    )
    {
        // The circle starts at the user whom this character fights now, which need not be the
        // target of his own user.
        if (
            GetBattleCharacter(executeCharaId) is { } character
            && GetTargettingBattleCharacter(character, targetingChangeType) is { } target
            && target.IsAlive()
        )
            ChangeTargetChara(character, target, onComplete, onExecutedCommand);
        else
            Refuse(onComplete, onExecutedCommand);
    }

    public void ChangeTargetChara(
        string executeCharaId,
        string targettingCharaId,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    )
    {
        if (GetBattleCharacter(executeCharaId) is { } character && GetBattleCharacter(targettingCharaId) is { } target && target.IsAlive())
            ChangeTargetChara(character, target, onComplete, onExecutedCommand);
        else
            Refuse(onComplete, onExecutedCommand);
    }

    public void ChangeTargetChara(
        BattleCharacter execChara,
        BattleCharacter targetChara,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    ) => BattleCommandManager.SendChangeTargetCharacterCommand(execChara, targetChara, onComplete, onExecutedCommand, UsualRetries);

    protected async Routine ChangeTargetCharas(List<BattleCharacter> executeCharas, BattleCharacter? targetChara, Action<bool>? onComplete)
    {
        // The pattern catches a null list as well as an empty one. False means here that nothing
        // was sent, and true below that the answers are in, so this flag is not the isError of
        // OnSent.
        if (executeCharas is not { Count: > 0 } || targetChara is null)
        {
            onComplete?.Invoke(false);
            return;
        }
        var sent = 0;
        // Counts answers whatever flag they bring, so a failed send doesn't hold up the wait.
        foreach (var character in executeCharas)
            ChangeTargetChara(character, targetChara, _ => sent++, null);
        // Compares with the present count of the list, so the list must not change during the
        // wait. With three characters it ends at the third answer.
        await Wait.Until(() => sent == executeCharas.Count);
        onComplete?.Invoke(true);
    }

    /// <summary>The next one who lives, in a circle; at last the same again.</summary>
    protected static BattleUser? GetTargettingBattleUser(BattleUser battleUser, TargetingChangeType targetingChangeType) =>
        Next(battleUser, battleUser.TargettingBattleUser, targetingChangeType);

    protected static BattleCharacter? GetTargettingBattleCharacter(
        BattleCharacter battleCharacter,
        TargetingChangeType targetingChangeType
    ) =>
        Next(battleCharacter.BattleUser, battleCharacter.TargettingBattleCharacter?.BattleUser, targetingChangeType)?.ActiveBattleCharacter;

    /// <summary>
    /// Walks through the party opposite to the user's, so it serves players and enemies alike.
    /// PartyIndex is used as a position in BattleUsers and has to agree with it.
    /// </summary>
    static BattleUser? Next(BattleUser user, BattleUser? target, TargetingChangeType direction)
    {
        var users = user.BattleParty.GetOtherBattleParty().BattleUsers;
        // Without a target the walk starts from 0. As the step comes before the test, going right
        // in a party of three then looks at 1, 2 and at last 0.
        var index = target?.PartyIndex ?? 0;
        // Takes as many steps as there are users, so the last one tested is the starting place. An
        // empty party skips the loop, and with it a modulo by zero.
        for (var i = 0; i < users.Count; i++)
        {
            // In C# the remainder keeps the sign: in a party of three, left from 0 gives -1 % 3 =
            // -1, which the next lines turn into 2. Right from 2 gives 3 % 3 = 0.
            index = (index + (direction == TargetingChangeType.LEFT ? -1 : 1)) % users.Count;
            if (index < 0)
                index = users.Count - 1;
            if (users[index].ActiveBattleCharacter?.IsAlive() == true)
                return users[index];
        }
        return null;
    }

    public void ChangeChara(string targetBattleCharaId, bool isAuto, OnSent? onComplete = null, Action? onExecutedCommand = null)
    {
        var character = PlayerParty.GetBattleCharacter(targetBattleCharaId);
        if (character is null)
            Log.Error($"TargetChara is null.{targetBattleCharaId}");
        // A null character, already logged, falls into this refusal too. Past it the command names
        // the incoming character, the one who is active now, and their user.
        if (character?.BattleUser.CanChangeActiveCharacter(character) != true)
            Refuse(onComplete, onExecutedCommand);
        else
            BattleCommandManager.SendChangeCharaCommand(
                targetBattleCharaId,
                character.BattleUser.ActiveBattleCharacter.Id,
                character.BattleUser.Id,
                isAuto,
                onComplete,
                onExecutedCommand,
                UsualRetries
            );
    }

    // ---- what time brings

    public void SendExpireBuff(
        BattleCharacter battleChara,
        List<IBuffStatus> expireBuffs,
        OnSent? onComplete = null,
        Action? onExecutedCommand = null
    ) => BattleCommandManager.SendExpireBuffCommand(battleChara, expireBuffs, onComplete, onExecutedCommand, UsualRetries);

    public void SendPoisonCommand(BattleCharacter battleChara, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        BattleCommandManager.SendPoisonCommand(battleChara, onComplete, onExecutedCommand, UsualRetries);

    public void SendRegeneCommand(BattleCharacter battleChara, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        BattleCommandManager.SendRegeneCommand(battleChara, onComplete, onExecutedCommand, RegenerationRetries);

    public void SendExpireBreak(BattleCharacter battleChara, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        BattleCommandManager.SendExpireBreakCommand(battleChara, onComplete, onExecutedCommand, null);

    public void SendExpireCombo(OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        BattleCommandManager.SendExpireCombo(onComplete, onExecutedCommand, UsualRetries);

    public void SpRegenerationStart(OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        SpRegenerationStart(GetMyActiveBattleCharacter(), onComplete, onExecutedCommand);

    public void SpRegenerationStart(BattleCharacter battleCharacter, OnSent? onComplete = null, Action? onExecutedCommand = null)
    {
        // The character is asked first, on this machine; when he returns false no command is sent.
        if (!battleCharacter.SpRegenerationStart())
            Refuse(onComplete, onExecutedCommand);
        else
            BattleCommandManager.SendSpRegenerationStartCommand(battleCharacter, onComplete, onExecutedCommand, null);
    }

    public void SpRegenerationEnd(OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        SpRegenerationEnd(GetMyActiveBattleCharacter(), onComplete, onExecutedCommand);

    /// <summary>
    /// Goes the other way round than the start: the start calls the character and then sends, the
    /// end sends and calls the character in the answer.
    /// </summary>
    public void SpRegenerationEnd(BattleCharacter battleCharacter, OnSent? onComplete = null, Action? onExecutedCommand = null) =>
        SendSpRegeneration(
            battleCharacter,
            isError =>
            {
                // Runs before the caller's onComplete and whatever isError says, so the caller
                // finds the character's own ending already done.
                battleCharacter.SpRegenerationEnd();
                onComplete?.Invoke(isError);
            },
            onExecutedCommand
        );

    public void SendSpRegeneration(BattleCharacter battleChara, OnSent? onComplete, Action? onExecutedCommand) =>
        BattleCommandManager.SendSpRegenerationCommand(battleChara, onComplete, onExecutedCommand, UsualRetries);

    // ---- enemies

    public void EnemySKill(
        BattleCharacter battleChara,
        int skillIndex,
        int aiPatternIndex,
        OnSent? onComplete,
        Action? onExecutedCommand
    ) => BattleCommandManager.SendEnemySkillCommand(battleChara, skillIndex, aiPatternIndex, onComplete, onExecutedCommand, UsualRetries);

    /// <summary>
    /// Mind the order: aiPatternIndex stands before skillIndex here, while EnemySKill takes
    /// skillIndex first. Both are int, so swapped arguments would compile.
    /// </summary>
    public void EnemySKillReserve(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleUser? targetUser,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action? onExecutedCommand
    ) =>
        BattleCommandManager.SendEnemySKillReserveCommand(
            battleChara,
            aiPatternIndex,
            skillIndex,
            targetUser,
            reserveTime,
            executeTime,
            onComplete,
            onExecutedCommand,
            UsualRetries
        );

    /// <summary>
    /// Aims at one character where EnemySKillReserve aims at a user; the order of the two indexes
    /// is the same. A null target is passed on as null.
    /// </summary>
    public void EnemySKillReserveTargetChara(
        BattleCharacter battleChara,
        int aiPatternIndex,
        int skillIndex,
        BattleCharacter? targetCharacter,
        long reserveTime,
        long executeTime,
        OnSent? onComplete,
        Action? onExecutedCommand
    ) =>
        BattleCommandManager.SendEnemySKillReserveTargetCharaCommand(
            battleChara,
            aiPatternIndex,
            skillIndex,
            targetCharacter,
            reserveTime,
            executeTime,
            onComplete,
            onExecutedCommand,
            UsualRetries
        );

    /// <summary>
    /// The callback goes into the place of onExecutedCommand, and nobody is told of the sending
    /// itself. The target is set for the enemy's user, not for this one character.
    /// </summary>
    public void EnemyRetargetting(BattleCharacter battleChara, BattleUser target, Action onComplete) =>
        BattleCommandManager.SendChangeTargetCommand(battleChara.BattleUser, target, null, onComplete, UsualRetries);

    public void EnemyRetargettingCharacter(BattleCharacter battleChara, BattleCharacter target, Action onComplete) =>
        BattleCommandManager.SendChangeTargetCharacterCommand(battleChara, target, null, onComplete, UsualRetries);

    // ---- what the room hears of members and waves

    public bool IsJoinRoomUser(string battleUserId) => BattleCommandManager.IsJoinRoomUser(battleUserId);

    /// <summary>
    /// The callback tells only of the request. The snapshot comes as a record of its own, which
    /// _JoinUser picks out by RequestUserId, and so it can pass null here.
    /// </summary>
    protected void SendRequestSnapshotEvent(OnSent<IRequestSnapshotEventData>? onComplete) =>
        BattleCommandManager.SendRequestSnapshotEvent(onComplete, UsualRetries);

    protected void SendJoinUserEvent(OnSent<IJoinUserEventData> onComplete) =>
        BattleCommandManager.SendJoinUserEvent(onComplete, UsualRetries);

    /// <summary>
    /// _JoinWave takes the record's id from this callback and waits until a record with that id has
    /// arrived.
    /// </summary>
    protected void SendJoinWaveEvent(OnSent<IJoinWaveEventData> onComplete) =>
        BattleCommandManager.SendJoinWaveEvent(onComplete, UsualRetries);

    public void SendActiveStartEvent(OnSent? onComplete = null) =>
        BattleCommandManager.SendActiveStartEvent(onComplete, null, UsualRetries);

    public void SendContinueCommand(string requestUserId, string continueToken, Action onExecuteComplete) =>
        BattleCommandManager.SendContinueCommand(requestUserId, continueToken, null, onExecuteComplete, ManyRetries);

    /// <summary>
    /// When this record reaches a member who is still joining, _JoinUser asks for a snapshot once
    /// more.
    /// </summary>
    protected void SendMigrationHostCompleteEvent(OnSent? onComplete)
    {
        if (IsHost)
            BattleCommandManager.SendMigrationHostCompleteEvent(onComplete, UsualRetries);
    }

    /// <summary>
    /// Both ids go back to the one who asked: by the user id he knows the answer as his, and
    /// CatchUp hands the command id to ApplyAllCommand.
    /// </summary>
    public void SendSnapshot(string requestUserId, string requestCommandId)
    {
        if (IsHost)
            BattleCommandManager.SendSnapshot(requestUserId, requestCommandId, null, null, QuietRetries);
    }

    public void SendStartWaveEvent(int waveIndex)
    {
        // IsHost is read at the moment of the call, so after a change of host the new one sends
        // and the old one stays silent.
        if (IsHost)
            BattleCommandManager.SendStartWaveEvent(waveIndex, null, null, UsualRetries);
    }

    public void SendReadyWaveEvent(int waveIndex)
    {
        if (IsHost)
            BattleCommandManager.SendReadyWaveEvent(waveIndex, null, null, UsualRetries);
    }

    public void SendClearWaveEvent(int waveIndex)
    {
        // Besides the host the state is tested: before the enemies are dead, or once the battle
        // has moved on to another state, a call sends nothing. The elapsed time is taken at
        // sending.
        if (IsHost && BattleProgressState == BattleProgressState.WAVE_ENEMY_DEAD)
            BattleCommandManager.SendClearWaveEvent(waveIndex, GetElapsedTime(), null, null, UsualRetries);
    }
}
