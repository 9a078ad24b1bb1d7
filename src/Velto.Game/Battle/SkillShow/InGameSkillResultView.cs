namespace Velto;

/// <summary>Shows every skill of the battle: lets its fighter move, and at the blow brings number, effect, sound and flinch together.</summary>
/// <remarks>Several run side by side; their order on the screen comes from the fighters' queues. The other file holds special skills.</remarks>
public partial class InGameSkillResultView : InGameViewModuleBase
{
    protected static InGameWorldFacade World => InGameView.World;
    protected static InGameUIFacade UI => InGameView.UI;
    protected static InGameEffectManager Effects => InGameEffectManager.Instance;

    protected const int NO_GEAR = -1;

    bool _isQuestClearAttacked;

    /// <summary>A skill that is being shown, and who hears of its blow and its end.</summary>
    public class SkillResultData<T>(T info, Action<T>? onHit, Action<T>? onComplete)
    {
        // A little longer than the fighter's queue waits for a motion.
        const float TIME_OUT = InGameDefine.ENQUEUE_ACTION_TIME_OUT + 0.1f;

        public T info = info;
        public Action<T>? onHit = onHit;
        public Action<T>? onComplete = onComplete;
        float _pastTime;

        /// <summary>Each question counts one frame.</summary>
        public bool IsTimeout() => (_pastTime += Clock.Delta) > TIME_OUT;
    }

    /// <summary>How the blow of a chain or charge skill is known, and what it shows.</summary>
    sealed record Blow(InGameCharacter Chara, string UniqueId, SkillResultData Results, int Gear, bool IsMyTrigger, bool IsSkillFlash);

    public void ShowChainSkillResult(ChainSkillInfo info, Action<ChainSkillInfo>? onHit, Action<ChainSkillInfo>? onComplete) =>
        Run(ShowChainSkill(new(info, onHit, onComplete)));

    public void ShowChargeSkillResult(ChargeSkillInfo info, Action<ChargeSkillInfo>? onHit, Action<ChargeSkillInfo>? onComplete) =>
        Run(ShowChargeSkill(new(info, onHit, onComplete)));

    async Routine ShowChainSkill(SkillResultData<ChainSkillInfo> entry)
    {
        var info = entry.info;
        if (FindExecutor(info.ExecuteBattheCharaId) is not { } chara || info is not { CommandResult: { } result, SkillData: { } skill })
        {
            Skip(entry);
            return;
        }
        var gear = result.ChainSkillGear;
        var results = new SkillResultData(info.ExecuteBattheCharaId, result, skill);
        await ShowBlow(entry, new(chara, info.SkillUniqueId, results, gear, result.isMyTrigger, result.IsSkillFlash), Register);

        bool Register()
        {
            // The buttons have left for the last blow.
            if (chara.BelongUser.IsMyUser && !_isQuestClearAttacked)
                UI.PlayAutoChainSkillUIEffect(gear);
            var dependence = CharaEffectUtil.ResolveDamageSkillDependence(skill.SkillEffects, skill.SkillId);
            return chara.RegisterChainSkillAction(skill, dependence, gear, result.IsQuick, null);
        }
    }

    async Routine ShowChargeSkill(SkillResultData<ChargeSkillInfo> entry)
    {
        var info = entry.info;
        if (FindExecutor(info.ExecuteBattheCharaId) is not { } chara || info is not { CommandResult: { } result, SkillData: { } skill })
        {
            Skip(entry);
            return;
        }
        // A skill that follows a change of character waits for him to come in.
        await Wait.Until(() => chara == null || chara.IsVisible() || chara.IsBodyLost || chara.IsDead || entry.IsTimeout());
        var results = new SkillResultData(info.ExecuteBattheCharaId, result.SkillResults, skill);
        await ShowBlow(
            entry,
            new(chara, info.SkillUniqueId, results, NO_GEAR, result.isMyTrigger, result.IsSkillFlash),
            () => chara.RegisterChargeSkillAction(skill, null, result.PassiveSkillId, result.ChargeSkillIndex, isMyTrigger: false)
        );
    }

    static InGameCharacter? FindExecutor(string battleCharaId)
    {
        var chara = World.GetInGameCharacter(battleCharaId).Live;
        // Not a fault of the game: a joining player may have taken the seat since the command was sent.
        if (chara is null)
            Log.Warn($"InGameCharacter is Null : ExecuteBattleCharaId {battleCharaId}");
        return chara;
    }

    static void Skip<T>(SkillResultData<T> entry)
    {
        entry.onHit?.Invoke(entry.info);
        entry.onComplete?.Invoke(entry.info);
    }

    /// <param name="register">Hands the skill to the fighter's queue, unless the player's tap has done so.</param>
    static async Routine ShowBlow<T>(SkillResultData<T> entry, Blow blow, Func<bool> register)
    {
        var chara = blow.Chara;
        var hitsBefore = chara.CountHits(blow.UniqueId);
        if (chara == null || !Begin(blow, register))
        {
            Skip(entry);
            return;
        }
        await Wait.Until(() => blow.IsSkillFlash || chara == null || HasLanded(blow, hitsBefore) || entry.IsTimeout());
        entry.onHit?.Invoke(entry.info);
        if (chara != null && !World.IsMyCharaSPAttackExecuting())
        {
            ShowResults(blow.Results, chara, blow.Gear);
            if (chara.IsPlayerCharacter)
                await Wait.Until(() => chara == null || chara.ActionState == BattleActionState.IDLE);
        }
        entry.onComplete?.Invoke(entry.info);
    }

    static bool Begin(Blow blow, Func<bool> register)
    {
        blow.Chara.BelongUser.LookAtTargetUser();
        var isRegistered = blow.IsMyTrigger || register();
        if (blow.IsSkillFlash)
            blow.Chara.ExecuteSkillFlash();
        return isRegistered;
    }

    // A tap's motion began when its command left. Over a slow line its blow may be past when the command comes back.
    static bool HasLanded(Blow blow, int hitsBefore) =>
        blow.IsMyTrigger ? !blow.Chara.IsRunningSkill(blow.UniqueId) : blow.Chara.CountHits(blow.UniqueId) > hitsBefore;

    static void ShowResults(SkillResultData data, InGameCharacter executor, int gear)
    {
        UI.ShowSkillResultEffect(data);
        Effects.PlaySkillEffect(new(data.skillData, data.results, executor));
        ExecuteDamageAnimation(data.results, data.executeBattleCharaId, gear);
    }

    public static void ExecuteDamageAnimation(ISkillResult[] results, string executorCharaId, int gear)
    {
        foreach (var result in results)
            if (Hurts(result))
                InGamePerformManager.Instance.Damaged(result, result.TargetId, executorCharaId, gear);
    }

    static bool Hurts(ISkillResult result) => result is { ConversionHp: < 0, TargetType: BattleTargetType.BATTLE_CHARACTR };

    // ---- the killing blow

    public void ShowLastAttackSkillResult(LastAttackSkillInfo info, Action<LastAttackSkillInfo>? onComplete)
    {
        World.GetInGameCharacter(info.ExecuteBattleCharaId).Live?.SetLastAttackInfo(info);
        if (info.IsQuestClearAttack && !_isQuestClearAttacked)
        {
            _isQuestClearAttacked = true;
            InGameAudioManager.Instance.StopBgm(0);
            InGameAudioManager.Instance.PlaySE(SEAudioDefine.INGAME_DAMAGED_00, false, null);
            World.TryChangeCameraState(CameraState.QUEST_LAST_ATTACK, null);
            var target = World.GetInGameCharacter(info.TargetBattleCharaId.FirstOrDefault());
            if (target is not null)
                World.SetLastAttackedEnemy(target);
            Run(SlowMotion(target, InGameView.Data.Tempo.enemyFinalDeadInfo));
            UI.QuestResult();
        }
        onComplete?.Invoke(info);
    }

    static async Routine SlowMotion(InGameCharacter? target, DeadInfo info)
    {
        // The blow is what is worth seeing slowly, not the wind-up before it.
        await Wait.Until(() => target == null || target.IsDead);
        await Wait.Seconds(info.startSlowmotionTime);
        try
        {
            Clock.Speed = info.slowTimeScale;
            await Wait.Seconds(info.slowmotionDuration);
        }
        finally
        {
            Clock.Speed = 1; // also when the scene is left meanwhile
        }
    }
}
