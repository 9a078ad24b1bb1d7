namespace Velto;

public abstract partial class BaseBattleWork
{
    protected BattleMyScore MyScore => BattleData?.BattleMyScore ?? new BattleMyScore(BattleId);

    /// <summary>Asks for the result of a won battle.</summary>
    public virtual void ClearBattle(Action<BattleResult?> onComplete)
    {
        var score = MyScore;
        SetBattleEnd(BattleEndState.BATTLE_RESULT, 0);
        BattleApiConnection.ExecuteBattleResult(BattleId, score, result => Cleared(result, onComplete), ManyTries, OnMissionComplete);
    }

    protected void Cleared(BattleResult? result, Action<BattleResult?>? onComplete)
    {
        BattleDateTime.Init();
        onComplete?.Invoke(result);
        EventScheduleId = result?.EventScheduleId;
    }

    public void GameOver(Action<bool>? onComplete) => Retire(onComplete);

    public void Retire(string battleId, Action<bool>? onComplete)
    {
        BattleId = battleId;
        Retire(onComplete);
    }

    public virtual void Retire(Action<bool>? onComplete)
    {
        var score = BeforeRetire();
        BattleApiConnection.ExecuteBattleRetire(
            BattleId,
            score,
            eventScheduleId => Retired(eventScheduleId, onComplete),
            FewTries,
            OnMissionComplete
        );
    }

    protected BattleMyScore BeforeRetire()
    {
        if (IsHost)
            StopAi();
        StopBattleStatusCheck();
        // At once: others may give up in the same moment, and leave the room before him.
        BattleProgressState = BattleProgressState.BATTLE_RESULT;
        var score = MyScore;
        SetBattleEnd(BattleEndState.BATTLE_RETIRE, 0);
        return score;
    }

    protected void Retired(string? eventScheduleId, Action<bool>? onComplete)
    {
        BattleDateTime.StopTime();
        BattleDateTime.Init();
        EventScheduleId = eventScheduleId;
        onComplete?.Invoke(true);
    }

    /// <summary>Pays for going on after a defeat. What was paid for in vain, because the game ended before he stood again, is not paid for twice.</summary>
    public virtual void Continue(Action onComplete)
    {
        NotePayment(isPaid: true);
        ExecuteContinue(
            token =>
            {
                NotePayment(isPaid: true);
                SendContinueCommand(MyUserId, token!, onComplete);
            },
            error =>
            {
                // Whether it has cost anything is uncertain only as long as the server hasn't spoken.
                if (error.ErrorResponse is not null)
                    NotePayment(isPaid: false);
                MostTries(error);
            }
        );
    }

    protected virtual void ExecuteContinue(Action<string?> onSuccess, OnFail onFail) =>
        BattleApiConnection.ExecuteBattleContinue(BattleData.BattleId, onSuccess, onFail, OnMissionComplete);

    // How often he has paid for getting up in this battle.
    int _paidContinues;

    /// <summary>He has paid, and hasn't gotten up for it yet.</summary>
    public bool IsContinuePaid => _paidContinues > MyBattleUser.ContinueCount;

    void NotePayment(bool isPaid)
    {
        _paidContinues = MyBattleUser.ContinueCount + (isPaid ? 1 : 0);
        KeepEnd(new() { BattleEndState = isPaid ? BattleEndState.OTHER : BattleEndState.BATTLE_RETIRE });
    }

    public void OverwriteSkillFlash(string userWeaponId, string skillId, bool isOverwrite, Action<bool>? onComplete) =>
        BattleCommonApiConnection.ExecuteOverwriteSkillFlash(userWeaponId, skillId, isOverwrite, onComplete, MostTries, OnMissionComplete);

    // ---- what is kept on this machine: a lonely battle can end while nobody hears of it, and any can end between paying and getting up

    public void SetBattleEnd(BattleEndState battleEndState, long elapsedTime)
    {
        if (!IsSoloMode)
            return;
        var end = battleEndState == BattleEndState.WAVE_COMPLETE && BattleData is not null ? WaveEnd(elapsedTime) : new();
        end.BattleEndState = battleEndState;
        KeepEnd(end);
    }

    void KeepEnd(BattleEndStatus end)
    {
        end.BattleId = BattleId;
        end.ContinueCount = _paidContinues;
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.BATTLE_END, end);
    }

    /// <summary>What there is to report of the wave that has just been beaten.</summary>
    protected BattleEndStatus WaveEnd(long elapsedTime)
    {
        var total = BattleData.GetTotalCurrentHp();
        return new()
        {
            BattleId = BattleId,
            LastWaveCount = CurrentWaveIndex,
            MaxDamage = BattleData.GetMaxDamage(),
            MaxDamageUserId = BattleData.GetMaxDamageUserId(),
            TotalCurrentHp = total.TotalCurrentHp,
            TotalMaxHp = total.TotalMaxHp,
            BreakCount = BattleData.GetBreakCount(),
            MaxComboCount = BattleData.GetMaxComboCount(),
            MvpTotalDamage = BattleData.GetMvpTotalDamage(),
            MvpUserId = BattleData.GetMvpUserId(),
            ScoreBonus = BattleData.GetScoreBonus(CurrentWaveIndex),
            TotalDamages = TotalDamages(),
            ScoreInfos = ScoreInfos(),
            ElapsedTime = elapsedTime,
        };
    }

    protected BattleEndStatus? GetBattleEndStatus(string? battleId) => IsSoloMode ? StoredEnd(battleId) : null;

    static BattleEndStatus? StoredEnd(string? battleId) =>
        battleId is not null
        && VeltoUserDataStorageUtility.GetStorage<BattleEndStatus>(VeltoUserDataStorageKey.BATTLE_END) is { } end
        && end.BattleId == battleId
            ? end
            : null;
}
