using static Velto.BattleActionState;
using static Velto.CharacterDefine;
using static Velto.EffectDefine;

namespace Velto;

// Special skills: gathering SP, waiting for the others, the staging, and the warning of the greatest bosses.
public partial class InGameCharacter
{
    protected const float CROSS_JOIN_SECONDS = 0.5f,
        CROSS_SINK_SECONDS = 0.8f;
    const float CROSS_CANCEL_SECONDS = 1,
        CROSS_FLOAT_HEIGHT = 0.6f,
        CROSS_RISE_SECONDS = 2,
        UNSHAKEN_SECONDS = 2,
        SMOKE_FADE_SECONDS = 1.5f;

    readonly Dictionary<string, int> _loopSeDic = [];
    readonly List<int> _spReserveStepIds = [];
    ReserveEnemySkillInfo? _reserveEnemySkillInfo;
    EffectLv _spReserveFxLv = EffectLv.LV_1;

    // The blow at which life is taken: with the first number, so that nobody falls before it is seen.
    int _tellingBlow;

    /// <summary>How many blows the staging of its latest special skill shows.</summary>
    public int SpecialBlowCount { get; private set; }

    // ---- gathering SP

    /// <param name="fireCommand">With one the step only sends it; the glow comes with the answer.</param>
    public void RegisterSpRegeneStartAction(Action? fireCommand)
    {
        if (!IsDead)
            _actionController.RegisterSpRegeneStartAction(
                new(SP_REGENERATION, fireCommand, fireCommand is null ? ExecuteSpRegeneStart : null, null, 0)
            );
    }

    public void RegisterSpRegeneEndAction(Action? fireCommand)
    {
        if (fireCommand is not null)
            _actionController.EnqueueAction(new(SP_REGENERATION, fireCommand, null, null, 0));
        else
            _actionController.EnqueueAction(new(IDLE, null, ExecuteSpRegeneEnd, null, 0) { isSpregeneEnd = true });
    }

    public void ExecuteSpRegeneStart()
    {
        if (IsDead || Data.BattleState != BattleState.WAVE_BATTLE)
            return;
        if (IsMine)
        {
            const string smoke = SEAudioDefine.INGAME_SMOKE_02;
            if (!_loopSeDic.ContainsKey(smoke) && PlaySE(smoke, isLoop: true) is >= 0 and var playId)
                _loopSeDic[smoke] = playId;
            UI.OnSpRegenerate(true);
        }
        Effects.PlaySpRegeneEffect(this);
    }

    public void ExecuteSpRegeneEnd()
    {
        StopSmokeSe();
        if (IsMine)
            UI.OnSpRegenerate(false);
        Effects.StopSpRegeneLoopEffect(BattleCharaId);
    }

    bool StopSmokeSe()
    {
        if (!_loopSeDic.Remove(SEAudioDefine.INGAME_SMOKE_02, out var playId))
            return false;
        Audio.Live?.StopSE(playId, SMOKE_FADE_SECONDS);
        return true;
    }

    // ---- waiting for the others

    protected static BattleActionState CrossWaitStateOf(bool isChild) => isChild ? CROSS_WAIT_CHILD : CROSS_WAIT_PARENT;

    public void RegisterMyCharaCrossWait(bool isChild, Action? fireCommand)
    {
        if (!IsDead)
            _actionController.RegisterCrossWaitAction(new(CrossWaitStateOf(isChild), fireCommand, null, null, 0));
    }

    public virtual void RegisterCrossWaitAction(bool isChild)
    {
        if (!IsDead)
            _actionController.RegisterCrossWaitAction(
                new(CrossWaitStateOf(isChild), null, () => ExecuteCharaCrossWait(isChild), null, isChild ? CROSS_JOIN_SECONDS : 0)
            );
    }

    public void ExecuteCharaCrossWait(bool isChild)
    {
        if (!isChild)
            return;
        PlayAnimation(CommonAnimType.LOOKUP_READY, 0);
        StartFloat(CROSS_FLOAT_HEIGHT, CROSS_RISE_SECONDS, Ease.OutSine);
    }

    public void RegisterMyCharaCrossWaitCancel(Action? fireCommand) =>
        _actionController.RegisterCrossWaitCancelAction(new(IDLE, fireCommand, null, null, 0) { isCrossWaitCancel = true });

    public void RegisterCrossWaitCancelAction() =>
        _actionController.RegisterCrossWaitCancelAction(
            new(IDLE, null, ExecuteCrossWaitCancel, null, CROSS_CANCEL_SECONDS) { isCrossWaitCancel = true }
        );

    public virtual void ExecuteCrossWaitCancel()
    {
        ChangeIdleState();
        StopFloat(CROSS_SINK_SECONDS);
    }

    // ---- the staging

    public void RegisterMyCharaSpecialSkill(Action? fireCommand)
    {
        if (!IsDead)
            _actionController.EnqueueAction(new(SPECIAL_SKILL, fireCommand, null, null, 0));
    }

    /// <summary>Whatever becomes of it, <paramref name="onHit"/> is called once, and after it <paramref name="onComplete"/>.</summary>
    public void RegisterSpecialSkillAction(
        SpecialSkillInfo specialSkillInfo,
        Action? onHit,
        Action? onComplete,
        Action<int, string?>? onHitEffect
    )
    {
        var hit = _answers.Promise(onHit);
        var complete = hit + _answers.Promise(onComplete);
        if (IsCantOperation || IsDead)
        {
            Log.Warn("[InGameCharacter] RegisterSpecialSkillAction, IsParalysis or IsDead");
            RegisterCrossWaitCancelAction(); // or it would wait, and refuse all taps, for the rest of the wave
            complete();
            return;
        }
        if (_actionController.CantExecuteSpecialSkillAction())
        {
            complete();
            return;
        }
        InGameCharaSkillActionData action = new(
            SPECIAL_SKILL,
            null,
            () => ExecuteSpecialSkill(specialSkillInfo, hit, onHitEffect, complete),
            null
        );
        action.onComplete = () =>
        {
            // A staging that has begun answers at its own end, unless that never comes.
            if (!action.IsOnActionExecuted || action.IsTimeOut())
                complete();
        };
        _actionController.RegisterSpecialSkillAction(action);
    }

    public void ExecuteSpecialSkill(SpecialSkillInfo info, Action? onHit, Action<int, string?>? onHitEffect, Action? onComplete)
    {
        _actionController.CurrentSkill?.BeginStaging(0);
        SpecialBlowCount = 0;
        StopFloat(0);
        Voices.PlaySpecial(CreatePlayVoiceData());
        if (info.SkillData is null)
            Log.Error($"Invalid chara spskill : CharaID = {MasterCharaId}");
        if (info.SkillData is not { } skill || FindSpsgKey(skill) is not { } key)
        {
            onHit?.Invoke();
            FinishSpecialSkill(onComplete);
            return;
        }

        var setting = EffectPoolManager.Instance.GetSpecialSkillSetting(key);
        if (!IsPlayerCharacter)
            AnnounceEnemySpecialSkill(info, setting);
        if (!IsPlayerCharacter && setting is null or { isUseEnemyCommonSp: true })
        {
            onHit?.Invoke();
            onHitEffect?.Invoke(0, null);
            FinishSpecialSkill(onComplete);
            _isDamagableMotion = false;
            After(UNSHAKEN_SECONDS, () => _isDamagableMotion = true);
            return;
        }

        var crossWaitCharaIds = IsPlayerCharacter ? info.CommandResult?.crossWaitCharaIds ?? [] : [];
        var isShowable = IsShowableSpecialSkillMotionEffect(info.CommandResult is { IsContainsMyCharacter: true });
        _actionController.CurrentSkill?.BeginStaging(setting?.duration ?? 0);
        SpecialBlowCount = setting?.hitEffectList.Count ?? 0;
        _tellingBlow = SkillResultUtility.IsManyDamageSkill(skill) ? 0 : SpecialBlowCount - 1;
        _bioCtrl.HideBio();
        ShowSpecialSkillUI(crossWaitCharaIds, info.ParentBattleCharaId);
        PlaySpecialMotion(skill);
        // Last: without a setting it ends inside the call, and must then find something to put back.
        SpecialSkillManager.Instance.Execute(
            CreateSpecialSkillEffectData(key, isShowable, info.ParentBattleCharaId, crossWaitCharaIds, onHit, onHitEffect, onComplete)
        );
    }

    string? FindSpsgKey(ISkillData skill)
    {
        if (_spsgKeys.GetValueOrDefault(skill.SkillId) is { } key)
            return key;
        Log.Error($"SpeicalSkill Setting File is not registered : SP_SKILL_ID = {skill.SkillId} CharaMasterID = {MasterCharaId}");
        return null;
    }

    void AnnounceEnemySpecialSkill(SpecialSkillInfo info, SpecialSkillSetting? setting)
    {
        CharacterColor.CheckAttackEnemyColor();
        Effects.PlayBossSpShockWave(this);
        if (SkillResultUtility.ContainsMyCharacter(BattleCharaId, info.CommandResult?.SkillResults))
            UI.ShowEnemySpecialSkill(_createInfo.CutinAssetId);
        if (setting is ExBossSpecialSkillSetting)
            EndSpReserveWarning();
    }

    void PlaySpecialMotion(ISkillData skill)
    {
        ChangeUseWeapon(EquipWeaponType.SPECIAL);
        if (IsPlayerCharacter)
            ChangeIdleState();
        if (string.IsNullOrEmpty(skill.MotionAssetId))
            PlayAnimation(SpecialSkillUtils.ResolveSpecialType(skill.SkillEffects, CharaRarity == Rarity.SSR), 0);
        else
            PlayAnimation(SpecialSkillUtils.ResolveSpecialType(skill.MotionAssetId), 0);
    }

    /// <summary>Where the player takes part himself, the effects of the others would hide his own.</summary>
    public bool IsShowableSpecialSkillMotionEffect(bool isContainsMyCharacter) => !isContainsMyCharacter || IsMine;

    public void ChangeUseWeapon(EquipWeaponType type)
    {
        if (Body is { } body && body.Weapon.HasWeapon(type) && (type == EquipWeaponType.MAIN || CharaRarity == Rarity.SSR))
            body.Weapon.ChangeUseWeapon(type);
    }

    public virtual void ShowSpecialSkillUI(string[]? crossWaitCharaIds, string? parentCharaId)
    {
        if (!IsMine)
            return;
        var skill = _createInfo.specialSkill;
        var attribute = CharaEffectUtil.ResolveSkillAttribute(skill.Attribute, CharaAttr);
        UI.ShowSpecialSkill(_createInfo.CutinAssetId, LimitBreak, attribute, BattleCharaId, crossWaitCharaIds, skill.Name);
        if (InGameCharaUtil.Quality is { IsSpCameraOff: true })
            return;
        World.TryChangeCameraState(CameraState.SPECIAL, null);
        DarkenStageFor(crossWaitCharaIds);
    }

    /// <summary>Of the players the camera of the special skill sees only this one and those who strike with it.</summary>
    protected void DarkenStageFor(string[]? crossWaitCharaIds)
    {
        World.ChangeStageColor(InGameDefine.SP_SKILL_GROUND_COLOR);
        var partners = (crossWaitCharaIds ?? []).Select(World.GetInGameCharacter).OfType<InGameCharacter>().ToArray();
        var camera = SpecialSkillManager.Instance.SpecialCamera;
        camera.SetSkillExecuteUsers(partners.Append(this).Select(static one => one.BelongUser.Index));
        camera.KeepClearOf(partners.Where(one => one.BelongUser != BelongUser).Select(static one => one.Object));
    }

    public virtual SpecialSkillEffectData CreateSpecialSkillEffectData(
        string spsgKey,
        bool isShowableSpEffect,
        string? parentBattleCharaId,
        string[]? crossWaitCharaIds,
        Action? onHit,
        Action<int, string?>? onHitEffect,
        Action? onComplete
    ) =>
        new(Object, _createInfo, spsgKey, isShowableSpEffect)
        {
            isSelf = IsMine,
            targetChara = BelongUser.TargetUser.Live?.ActiveCharacter.Live?.Object,
            isCameraOff = InGameCharaUtil.Quality is { IsSpCameraOff: true },
            isDisableVoice = InGameCharaUtil.Quality is { IsVoiceOff: true },
            onHitEffect = (index, assetId) =>
            {
                onHitEffect?.Invoke(index, assetId);
                if (index >= _tellingBlow)
                    onHit?.Invoke();
            },
            onComplete = () =>
            {
                LeaveStaging();
                FinishSpecialSkill(onComplete);
            },
        };

    void LeaveStaging()
    {
        if (IsDestroyed)
            return;
        if (IsMine)
        {
            World.TryChangeCameraState(CameraState.BATTLE, null);
            if (Data.BattleState == BattleState.WAVE_BATTLE)
                UI.CompleteSpecialSkill();
            World.ResetStageColor();
        }
        ChangeUseWeapon(EquipWeaponType.MAIN);
        ChangeFace(Face.NORMAL);
        if (IsOnField)
            _bioCtrl.ShowBio();
    }

    void FinishSpecialSkill(Action? onComplete)
    {
        onComplete?.Invoke();
        // The queue may have been emptied meanwhile and be playing another skill.
        if (_actionController.CurrentSkill is not { IsStaging: true } action)
            return;
        action.EndStaging();
        _actionController.OnDoneAnimEvent();
    }

    // ---- the warning before the special skill of the greatest bosses

    /// <param name="info">None when the announcement has ended.</param>
    public void OnChangeReserveEnemySkill(ReserveEnemySkillInfo? info)
    {
        _reserveEnemySkillInfo = info;
        if (_createInfo.enemyGrade != EnemyGrade.EXBOSS)
            return;
        if (info is null)
            EndSpReserveWarning();
        else if (
            info.EnemySkill is { SkillType: SkillType.SPECIAL } skill
            && EffectPoolManager.Instance.GetSpecialSkillSetting(FindSpsgKey(skill)) is ExBossSpecialSkillSetting setting
        )
            StartSpReserveWarning(setting.spReserveSetting, info.SecondsLeft);
    }

    void StartSpReserveWarning(ExBossSpSkillReserveSetting setting, float total)
    {
        StopSpReserveAura();
        foreach (var share in setting.changeTimes)
            _spReserveStepIds.Add(After(total * share, () => GrowSpReserveAura(setting, total)));
        UI.ExBossSpReservedStart(total);
    }

    // Each level lasts until the next, and the last one until the skill strikes.
    void GrowSpReserveAura(ExBossSpSkillReserveSetting setting, float total)
    {
        var level = (int)_spReserveFxLv;
        var times = setting.changeTimes;
        var isLast = _spReserveFxLv == EffectLv.LV_3 || level >= times.Length;
        var duration = isLast ? 0 : (times[level] - times[level - 1]) * total;
        var id = EffectColorUtils.GetAttrEffectTemplateName(EF_EXBOSS_SPRESERVE, CharaAttr, _spReserveFxLv)!;
        Effects.PlayExBossSpReserveEffect(this, id, duration, setting);
        _spReserveFxLv = isLast ? EffectLv.LV_1 : _spReserveFxLv + 1;
    }

    void EndSpReserveWarning()
    {
        StopSpReserveAura();
        UI.ExBossSpReservedEnd();
    }

    // With the levels still to come: a boss that is broken in its wind-up must not glow on.
    void StopSpReserveAura()
    {
        _spReserveStepIds.ForEach(DelayedCall.Cancel);
        _spReserveStepIds.Clear();
        _spReserveFxLv = EffectLv.LV_1;
        Effects.StopExBossSpReserveEffect(BattleCharaId);
    }
}
