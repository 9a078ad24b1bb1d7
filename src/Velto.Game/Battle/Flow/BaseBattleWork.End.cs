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

    /// <summary>Pays for going on after a defeat.</summary>
    public virtual void Continue(Action onComplete) =>
        BattleApiConnection.ExecuteBattleContinue(BattleData.BattleId, token => GetUpFor(token!, onComplete), MostTries, OnMissionComplete);

    /// <param name="token">What the server gave for the stones.</param>
    protected void GetUpFor(string token, Action onComplete)
    {
        ServiceContainer.WorkManager.UserStoneDataManager.SpendInBattle(GetConinueConsumptionStone());
        SendContinueCommand(MyUserId, token, onComplete);
    }

    public void OverwriteSkillFlash(string userWeaponId, string skillId, bool isOverwrite, Action<bool>? onComplete) =>
        BattleCommonApiConnection.ExecuteOverwriteSkillFlash(userWeaponId, skillId, isOverwrite, onComplete, MostTries, OnMissionComplete);

    // ---- what is kept on this machine: a lonely battle can end while nobody hears of it

    public void SetBattleEnd(BattleEndState battleEndState, long elapsedTime)
    {
        if (!IsSoloMode)
            return;
        var status = new BattleEndStatus { BattleId = BattleId, BattleEndState = battleEndState };
        if (battleEndState == BattleEndState.WAVE_COMPLETE && BattleData is not null)
        {
            var total = BattleData.GetTotalCurrentHp();
            status.LastWaveCount = WaveCount - 1;
            status.MaxDamage = BattleData.GetMaxDamage();
            status.MaxDamageUserId = BattleData.GetMaxDamageUserId();
            status.TotalCurrentHp = total.TotalCurrentHp;
            status.TotalMaxHp = total.TotalMaxHp;
            status.BreakCount = BattleData.GetBreakCount();
            status.MaxComboCount = BattleData.GetMaxComboCount();
            status.MvpTotalDamage = BattleData.GetMvpTotalDamage();
            status.MvpUserId = BattleData.GetMvpUserId();
            status.ScoreBonus = BattleData.GetScoreBonus(status.LastWaveCount);
            status.TotalDamages = TotalDamages();
            status.ScoreInfos = ScoreInfos();
            status.ElapsedTime = elapsedTime;
        }
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.BATTLE_END, status);
    }

    protected BattleEndStatus? GetBattleEndStatus(string? battleId) =>
        battleId is not null
        && IsSoloMode
        && VeltoUserDataStorageUtility.GetStorage<BattleEndStatus>(VeltoUserDataStorageKey.BATTLE_END) is { } status
        && status.BattleId == battleId
            ? status
            : null;
}
