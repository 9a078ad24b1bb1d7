/*
 * Handles what follows when a character dies or can't act, and what follows when a request fails.
 * A death is reported by the member responsible for the character, and the last enemy's death
 * leads to EndWave, where the host alone completes the wave and sends the clear event. Swaps for
 * the dead go through ChangeChara, either at once when a snapshot is applied or through
 * SendChangeCharacterForDead. Failed calls go through the handlers made by Tries, which retry
 * first and then raise a timeout or a critical error.
 */
namespace Velto;

public abstract partial class BaseBattleWork
{
    // ---- somebody dies: every member sees it, and whoever decides for the dead acts

    void OnDeadBattleCharacter(BattleCharacter deadBattleChara, bool isSnapshotApply)
    {
        var user = deadBattleChara.BattleUser;
        var isWaveOver = CurrentEnemyParty.IsDead();
        Log.Info(
            $"[OnDeadBattleCharacter] start {deadBattleChara.Id} {deadBattleChara.Name} isSnapshotApply:{isSnapshotApply} BattleState:{BattleProgressState} CurrentEnemyParty.IsDead:{isWaveOver}"
        );
        // While a snapshot is being applied none is sent in return, and the death that ends the
        // wave sends none here either.
        if (!isWaveOver && !isSnapshotApply)
            SendSnapshotToServer(false);
        if (deadBattleChara.IsEnemy())
        {
            BattleCommandManager.SendEnemyDeadEvent(deadBattleChara.Id, null, null, null);
            // The debuffs are read before MinusAllBuffStatus is called further down; keep that
            // order, or the bonus may be lost.
            if (deadBattleChara.Buff.GetMergedActiveDebuffStatusDic()?.GetValueOrDefault(SkillEffectType.SCORE_BONUS_UP) is { } bonus)
                PlayerParty.BattlePartyScore.SetScoreBonues(user.BattleParty.WaveIndex, bonus.ValueX);
        }
        else if (user.IsNpc ? IsHost : user.IsMyUser)
            BattleCommandManager.SendMyCharacterDeadEvent(deadBattleChara.Id, null, null, null);
        deadBattleChara.Buff.MinusAllBuffStatus();
        if (
            isSnapshotApply
            && deadBattleChara.IsPlayer()
            && deadBattleChara.IsActive
            && (IsHost || user.IsMyUser)
            && user.GetAliveCharacters().FirstOrDefault() is { } next
        )
            ChangeChara(next.Id, true);
        if (user.IsMyUser)
        {
            if (deadBattleChara.ActionState == BattleActionState.SP_REGENERATION)
                SpRegenerationEnd(deadBattleChara);
            // The end is stored before the listeners hear of the defeat. SetBattleEnd stores it in
            // solo mode only.
            if (user.IsDead)
            {
                SetBattleEnd(BattleEndState.BATTLE_RETIRE, 0);
                OnMyUserDead?.Invoke();
            }
        }
        // EndWave leaves BATTLE as its first step, so a further death in the same wave can't end
        // it twice.
        if (isWaveOver && BattleProgressState == BattleProgressState.BATTLE)
            EndWave();
        OnDeadIndividualProcess(deadBattleChara);
    }

    void EndWave()
    {
        BattleProgressState = BattleProgressState.WAVE_ENEMY_DEAD;
        BattleData.BattleMyScore?.SaveStrage();
        // The AI is stopped where this member is host or plays on auto; a missing own user counts
        // as not auto.
        if (IsHost || MyBattleUser?.IsAuto == true)
            StopAi();
        BattleDateTime.StopTime();
        StopBattleStatusCheck();
        // The clear event waits for WaveComplete to call back. If the host leaves before that, his
        // successor finds WAVE_ENEMY_DEAD in MigrationHost and takes this step again.
        if (IsHost)
            WaveComplete(_ => SendClearWaveEvent(CurrentWaveIndex));
    }

    protected virtual void OnDeadIndividualProcess(BattleCharacter deadBattleChara) { }

    public void SendChangeCharactersForDead(List<BattleCharacter>? deadCharacters)
    {
        foreach (var character in deadCharacters ?? [])
            SendChangeCharacterForDead(character);
    }

    /// <summary>The next one who lives takes his place.</summary>
    public void SendChangeCharacterForDead(BattleCharacter? deadCharacter)
    {
        // Null, enemies and characters who are not in front are passed over. Whether he is really
        // dead is not tested here, so the caller must know it.
        if (deadCharacter?.IsPlayer() != true || !deadCharacter.IsActive)
            return;
        var user = deadCharacter.BattleUser;
        // The host swaps for an NPC, a user for himself. If nobody of his lives, nothing is sent.
        if ((user.IsNpc && IsHost || user.IsMyUser) && user.GetAliveCharacters().FirstOrDefault() is { } next)
            ChangeChara(next.Id, true);
    }

    /// <summary>Who missed a death must not drag an enemy into the next wave.</summary>
    public void CheckEnemyIsAllDead(int waveIndex)
    {
        if (Stage.Waves.GetSafeValue(waveIndex)?.EnemyParty is not { } party || party.IsDead())
            return;
        // The list is fixed before anybody dies, because the living are what is being listed, and
        // the log text is built before Death so that it shows the HP they still had.
        var enemies = party.GetAliveCharacters().ToList();
        var infos = string.Concat(enemies.Select(static enemy => $"{enemy.Id} HP : {enemy.Hp} "));
        foreach (var enemy in enemies)
            enemy.Death();
        Log.Error($"[enemy_is_not_dead] enemyInfos is {infos} battleId is {BattleId} host is {HostUserId} myUserId is {MyUserId}");
    }

    // ---- somebody can't act any more

    void OnCanNotActCharacter(BattleCharacter character)
    {
        var user = character.BattleUser;
        if (character.ActionState == BattleActionState.DEFENSE && (user.IsMyUser || IsHost && user.IsNpc))
            Defense(character, DefenseState.CANCEL, null, null);
        // Whichever of the three skill states the enemy is in, it is ended as ENEMY_SKILL, and by
        // the host only, since enemies have no user of their own to do it.
        if (
            IsHost
            && character.IsEnemy()
            && character.ActionState is BattleActionState.CHAIN_SKILL or BattleActionState.CHARGE_SKILL or BattleActionState.SPECIAL_SKILL
        )
            SkillComplete(MyUserId, character.Id, CommandType.ENEMY_SKILL);
    }

    // ---- a new beginning for everybody

    public virtual void ChangeCharaAfterTask(BattleUser targetBattleUser, BattleCharacter beforeBattleCharacter)
    {
        if (!targetBattleUser.IsMyUser)
            return;
        var party = targetBattleUser.BattleParty;
        // The second argument is false for the parent of the cross wait and true for one who
        // merely joined it; LeaveUser passes false for a parent too.
        if (party.CrossWaitCharacters.Find(waiting => waiting.BattleUser == targetBattleUser) is { } waiting)
            CrossWait(waiting, waiting != party.CrossWaitParentBattleCharacter, true);
        if (
            Array.Find(targetBattleUser.BattleCharacters, static character => character.ActionState == BattleActionState.SP_REGENERATION) is
            { } gathering
        )
            SpRegenerationEnd(gathering);
    }

    /// <summary>
    /// Used when a wave's fight starts and when the host changes. There may be no enemy party yet,
    /// and then only the players are reset.
    /// </summary>
    public virtual void ResetBattleActionState()
    {
        foreach (var character in PlayerParty.GetBattleCharacters(false))
            character.ChangeBattleActionState(BattleActionState.IDLE);
        foreach (var character in CurrentEnemyParty?.GetBattleCharacters(false) ?? [])
            character.ChangeBattleActionState(BattleActionState.IDLE);
    }

    public void ResetChainSkillGear()
    {
        foreach (var character in PlayerParty.GetBattleCharacters(false))
            character.ResetChainSkillGear();
    }

    // ---- the room is silent, or the server says no

    public void OnLoadAssetTimeout() => OnTimeOutError();

    void OnRequestTimeout(PalloError error, int maxRetryCount, bool isNotError)
    {
        // Retries at once, without a pause. With maxRetryCount 3, a RetryCount of 2 is tried again
        // and 3 is not.
        if (!_isStopRetry && error.RetryCount < maxRetryCount)
        {
            error.Retry!();
            return;
        }
        // Nobody is told when the call was marked as no error or the battle is already over.
        if (isNotError || BattleProgressState == BattleProgressState.BATTLE_RESULT)
            return;
        Log.Error($"[pallo_request_timeout] {error.ErrorCommandType} {error.ErrorCommandId} retryCount : {maxRetryCount}");
        OnTimeOutError();
    }

    /// <summary>What a call does when it fails: it is tried again so often, then the battle ends.</summary>
    protected OnFail Tries(int maxRetryCount, bool isNotError = false) =>
        error => OnApiErrorEvent(error, maxRetryCount, VeltoConfig.INGAME_API_RETRY_INTERVAL, isNotError);

    protected OnFail FewTries => Tries(VeltoConfig.INGAME_API_RETRY_MAX_COUNT_PTN1);
    protected OnFail ManyTries => Tries(VeltoConfig.INGAME_API_RETRY_MAX_COUNT_PTN2);
    protected OnFail MostTries => Tries(VeltoConfig.INGAME_API_RETRY_MAX_COUNT_PTN3);

    protected void OnApiErrorEvent(ErrorData errorData, int maxRetryCount, float retryInterval, bool isNotError) =>
        Run(_OnApiErrorEvent(errorData, maxRetryCount, retryInterval, isNotError));

    async Routine _OnApiErrorEvent(ErrorData? errorData, int maxRetryCount, float retryInterval, bool isNotError)
    {
        // Needs a way to retry and a count up to and including the maximum: with 3, a RetryCount
        // of 3 is tried again and 4 is not. Unlike OnRequestTimeout, it waits retryInterval
        // seconds first.
        if (!_isStopRetry && errorData is { Retry: { } retry } && errorData.RetryCount <= maxRetryCount)
        {
            await Wait.Seconds(retryInterval);
            retry();
            return;
        }
        if (isNotError)
            return;
        // Filled in so that the code below can read and write both. Continue takes a null
        // ErrorResponse to mean that the server hasn't spoken, so it must look before it hands the
        // error on to here.
        errorData ??= new();
        errorData.ErrorResponse ??= new();
        // A line that breaks is no refusal: the battle is still there, and can be taken up again.
        var isCutOff = !errorData.IsInternetReachable || errorData is { StatusCode: 0, IsTimeout: false, Retry: not null };
        if (isCutOff)
            errorData.ErrorResponse.code = "network.not_reachable";
        // A timeout or a broken line ends in OnTimeOutError, a real answer such as status 500 in
        // OnCriticalError. In the tutorial every failure that gets here is critical.
        if (!IsTutorialMode && (errorData.IsTimeout || isCutOff))
            OnTimeOutError();
        else
            OnCriticalError(new CritEventArgs(errorData));
    }

    public void ExecuteBattleCallRescue(
        string battleId,
        string questId,
        string? helpGroupId,
        BattleJoinType joinType,
        Action onSuccess,
        OnFail onFail,
        OnMissionComplete onMissionComplete
    ) => BattleApiConnection.ExecuteBattleCallRescue(battleId, questId, helpGroupId, joinType, onSuccess, onFail, onMissionComplete);
}
