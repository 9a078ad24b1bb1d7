using static Velto.BattleActionState;
using static Velto.CharacterDefine;

namespace Velto;

// Chain and charge skills, the wind-up of an enemy, and the flash of a new skill.
public partial class InGameCharacter
{
    const float FLASH_SCREEN_DELAY = 0.2f,
        FLASH_SECONDS = 0.4f;

    protected readonly HashSet<string> _runningSkillIdSet = [];
    readonly Dictionary<string, int> _hitCounts = [];
    readonly Dictionary<string, string?> _spsgKeys = [];
    string? _chainSgKey;
    string? _chargeSgAttackKey;
    string? _chargeSgSkillKey;
    bool _isFlashing;

    /// <summary>What enemies do while the player's special skill fills the screen is not shown.</summary>
    protected bool IsBehindMySpecial => !IsPlayerCharacter && World.IsMyCharaSPAttackExecuting();

    public void SetEffectSettingKeys(InGameCharaCreateInfo createInfo)
    {
        foreach (var skill in CharaEffectUtil.ResolveSpecialSkill(createInfo)?.OfType<ISkillData>() ?? [])
            _spsgKeys[skill.SkillId] = CharaEffectUtil.ResolveSpsgName(skill, createInfo);
        _chainSgKey = CharaEffectUtil.ResolveChainSgName(createInfo);
        _chargeSgAttackKey = CharaEffectUtil.ResolveChargeSgName(createInfo, CharaEffectUtil.ATTACK);
        _chargeSgSkillKey = CharaEffectUtil.ResolveChargeSgName(createInfo, CharaEffectUtil.SKILL);
    }

    /// <summary>From the start of its motion until its blow lands.</summary>
    public bool IsRunningSkill(string uniqueId) => _runningSkillIdSet.Contains(uniqueId);

    /// <summary>How often that skill has landed. Unlike <see cref="IsRunningSkill"/> it also tells of a blow that began and ended within one frame.</summary>
    public int CountHits(string uniqueId) => _hitCounts.GetValueOrDefault(uniqueId);

    /// <summary>The step of a chain or charge skill, which keeps track of its running.</summary>
    protected InGameCharaSkillActionData CreateSkillAction(BattleActionState state, string uniqueId, Action? fireCommand, Action play)
    {
        var action = new InGameCharaSkillActionData(state, fireCommand, Start, Land) { onHit = CheckLastAttack };
        action.onHit += Land;
        return action;

        void Start()
        {
            _runningSkillIdSet.Add(uniqueId);
            play();
        }

        // Also at the end, for a step that is dropped before its blow.
        void Land()
        {
            if (_runningSkillIdSet.Remove(uniqueId))
                _hitCounts[uniqueId] = CountHits(uniqueId) + 1;
        }
    }

    /// <summary>A tap also needs an opponent who stands. What has been struck already must be seen, whoever has fallen meanwhile.</summary>
    protected bool CanStrike => !IsCantOperation && !IsDead;

    /// <summary>A fighter without a body shows nothing, but its command is sent.</summary>
    protected bool SendsUnseen(string uniqueId, Action? fireCommand)
    {
        if (IsCharacterInit)
            return false;
        _runningSkillIdSet.Remove(uniqueId);
        fireCommand?.Invoke();
        return true;
    }

    // A motion that is missing, or was cut off by a break or a death, will never say that it is done.
    protected override void OnFrame()
    {
        WaitingTaps.Turn();
        if (_actionController?.CurrentSkill is { actionState: CHAIN_SKILL or CHARGE_SKILL } skill && !_isFlashing && !PlaysBlow())
            skill.MarkAsComplete();
    }

    bool PlaysBlow()
    {
        if (Body?.CharaAnim.GetAnimator().Line is not [var motion, ..])
            return false;
        for (var i = 0; i < motion.Marks.Count; i++)
            if (motion.Marks[i].Text == ANIM_TIMING_DONE)
                return true;
        return false;
    }

    public bool IsShowableMotionEffect(SkillType skillType, string skillId)
    {
        if (InGameCharaUtil.Quality is { IsEffectOff: true })
            return false;
        if (skillType == SkillType.CHARGE)
            return true;
        if (skillId.Contains("default", StringComparison.Ordinal))
            return false;
        return IsMine || InGameCharaUtil.GetMyTargetCharacter()?.BattleCharaId == BattleCharaId;
    }

    // ---- chain skills

    /// <returns>Whether it was handed to the queue, which may still refuse a tap.</returns>
    public virtual bool RegisterChainSkillAction(
        ISkillData skillData,
        SkillDependence dependence,
        int gear,
        bool isQuick,
        Action? fireCommand
    )
    {
        if (!CanStrike || fireCommand is not null && BelongUser.TargetUser.Live is not { IsAllCharacterDead: false })
            return false;
        // One quick blow after the other would never let them have their turn.
        if (fireCommand is not null && !WaitingTaps.IsEmpty)
            return false;
        var uniqueId = SkillResultUtility.GetSkillUniqueId(skillData.SkillId, gear, SkillType.CHAIN);
        if (SendsUnseen(uniqueId, fireCommand))
            return false;
        var action = CreateSkillAction(CHAIN_SKILL, uniqueId, fireCommand, () => ExecuteChainSkill(skillData, gear, isQuick));
        _actionController.RegisterChainSkillAction(action);
        return true;
    }

    public virtual void ExecuteChainSkill(ISkillData skillData, int gear, bool isQuick)
    {
        if (IsDead || IsBehindMySpecial)
            return;
        PlayChainVoice(gear);
        PlayChainEffects(skillData, gear);
        PlayChainMotion(gear);
        if (!IsMine)
            return;
        if (isQuick)
            UI.ShowQuick(this);
        World.TryCameraAction(ResolveChainCameraAction(gear, isQuick));
    }

    protected void PlayChainVoice(int gear)
    {
        var voice = CreatePlayVoiceData();
        var isPlayed = IsPlayerCharacter ? Voices.PlayChainSkillVoice(voice, gear) : Voices.PlayWeakAttack(voice);
        RequestVoiceFace(isPlayed, 1, Face.ANGRY, 0.5f);
    }

    protected void PlayChainEffects(ISkillData skillData, int gear)
    {
        if (CreateChainSkillEffectData(skillData, gear, IsShowableMotionEffect(skillData.SkillType, skillData.SkillId)) is { } data)
            CharaSkillEffectManager.Instance?.ExecuteChainSkill(data);
    }

    protected void PlayChainMotion(int gear)
    {
        WeaponAnimType? motion = gear switch
        {
            <= 1 => WeaponAnimType.ATTACK1,
            2 => WeaponAnimType.ATTACK2,
            3 => WeaponAnimType.ATTACK3,
            _ => null,
        };
        if (motion is not null)
            PlayAnimation(motion, 0);
    }

    protected static CameraAction ResolveChainCameraAction(int gear, bool isQuick) =>
        !isQuick ? CameraAction.CHAIN_SKILL_1ST
        : gear is >= 0 and <= 3 ? CameraAction.CHAIN_SKILL_1ST + gear
        : CameraAction.NONE;

    public ChainSkillEffectData? CreateChainSkillEffectData(ISkillData? skillData, int gear, bool isShowableEffect)
    {
        if (skillData is null)
        {
            Log.Error("CreateChainSkillEffectData , skillData is null");
            return null;
        }
        var isHeard = InGameCharaUtil.IsPlayableSE(this, false);
        return new(Object, _createInfo, _chainSgKey, skillData.Attribute, DependenceOf(skillData), gear, isShowableEffect, isHeard);
    }

    static SkillDependence DependenceOf(ISkillData skill) =>
        CharaEffectUtil.ResolveDamageSkillDependence(skill.SkillEffects, skill.SkillId);

    // ---- charge skills

    /// <param name="passiveSkillId">The passive skill that let it follow, if any.</param>
    /// <returns>False for a tap that comes too early or finds nobody to strike, and for what nobody can show.</returns>
    public virtual bool RegisterChargeSkillAction(
        ISkillData skillData,
        Action? fireCommand,
        string? passiveSkillId,
        int index,
        bool isMyTrigger
    )
    {
        if (!CanStrike || fireCommand is not null && BelongUser.TargetUser.Live?.ActiveCharacter.Live is not { IsDead: false })
            return false;
        var uniqueId = ResolveChargeSkillUniqueId(skillData, passiveSkillId, index);
        if (SendsUnseen(uniqueId, fireCommand))
            return fireCommand is not null;
        var action = CreateSkillAction(CHARGE_SKILL, uniqueId, fireCommand, () => ExecuteChargeSkill(skillData));
        return RegisterTapOrQueue(action, isMyTrigger);
    }

    protected static string ResolveChargeSkillUniqueId(ISkillData skillData, string? passiveSkillId, int index) =>
        string.IsNullOrEmpty(passiveSkillId)
            ? SkillResultUtility.GetSkillUniqueId(skillData.SkillId, index, SkillType.CHARGE)
            : SkillResultUtility.GetSkillUniqueId(passiveSkillId, index, SkillType.PASSIVE);

    bool RegisterTapOrQueue(InGameCharaActionData action, bool isTap)
    {
        if (isTap)
            return _actionController.RegisterImmediateAction(action);
        _actionController.EnqueueAction(action);
        return true;
    }

    public virtual void ExecuteChargeSkill(ISkillData skillData)
    {
        if (IsDead || IsBehindMySpecial)
            return;
        PlayChargeMotion(skillData);
        if (IsMine)
        {
            ShowChargeSkillName(skillData);
            World.TryCameraAction(CameraAction.CHARGE_SKILL);
        }
        if (_createInfo.IsEnemyBoss())
            UI.ShowEnemyChargeSkillText(skillData.Name);
        RequestVoiceFace(Voices.PlayStrongAttack(CreatePlayVoiceData()), 1, Face.ANGRY, 1);
    }

    /// <summary>With its effects and sounds.</summary>
    protected void PlayChargeMotion(ISkillData skillData)
    {
        var motion = InGameCharaUtil.ResolveChargeSkillAnimationKey(skillData.SkillEffects);
        PlayAnimation(motion, 0);
        var isShowable = IsShowableMotionEffect(skillData.SkillType, skillData.SkillId);
        CharaSkillEffectManager.Instance?.ExecuteChargeSkill(CreateChargeSkillEffectData(skillData, motion, isShowable));
    }

    /// <summary>The confused and the charmed may do something else than they were told, so the name would lie.</summary>
    protected void ShowChargeSkillName(ISkillData skillData)
    {
        if (!_isConfusion && !_statusAilument.IsCharm)
            UI.ShowSkillText(skillData.Name, CharaEffectUtil.ResolveSkillAttribute(skillData.Attribute, CharaAttr));
    }

    public ChargeSkillEffectData CreateChargeSkillEffectData(ISkillData skillData, WeaponAnimType animTrigger, bool isShowableEffect)
    {
        var key = animTrigger == WeaponAnimType.ATTACK2 ? _chargeSgAttackKey : _chargeSgSkillKey;
        var isHeard = InGameCharaUtil.IsPlayableSE(this, false);
        return new(Object, _createInfo, animTrigger, key, skillData.Attribute, DependenceOf(skillData), isShowableEffect, isHeard);
    }

    // ---- an enemy winds up

    public void ExecutePreAction(SkillType skillType)
    {
        if (!IsPlayerCharacter)
            ExecutePreEnemyAttack(skillType);
    }

    public virtual void ExecutePreEnemyAttack(SkillType skillType)
    {
        CharacterColor.CheckAttackEnemyColor();
        Effects.PlayPreEnemyAttack(this);
        var hitsMe = skillType is SkillType.CHARGE or SkillType.SPECIAL && SkillResultUtility.IsMyEffectedSkill(_reserveEnemySkillInfo);
        World.TryTargetLine(BelongUser, hitsMe);
    }

    // ---- a new skill comes to its mind

    public void ExecuteSkillFlash()
    {
        _isFlashing = true;
        PlayAnimation(CommonAnimType.FLASH, 0);
        RequestVoiceFace(Voices.PlaySkillFlash(CreatePlayVoiceData()), 1, Face.SMILE, 1);
        if (IsMine)
        {
            UI.SkillFlash();
            After(FLASH_SCREEN_DELAY, UI.FlashDisplay);
        }
        After(FLASH_SECONDS, LandSkillFlash);
    }

    void LandSkillFlash()
    {
        _isFlashing = false;
        if (IsMine)
            World.TryShake(CameraShakeState.SKILL_FLASH);
        if (ActionState is CHAIN_SKILL or CHARGE_SKILL)
        {
            _actionController.OnHitAnimEvent();
            _actionController.CompleteBattleAction();
        }
        PlaySE(SEAudioDefine.INGAME_DAMAGED_00, isEnforcePlay: true);
        Effects.PlaySkillFlashEffect(this);
    }
}
