using static Velto.BattleActionState;
using static Velto.CharacterDefine;

namespace Velto;

// A blow goes to the fighter's own target, with a line that shows to whom.
public partial class InGameLabyrinthCharacter
{
    LabyrinthTargetLineObject? ShowTargetLine(UserType userType)
    {
        if (TargetCharacter is not { IsDead: false } target)
            return null;
        // Not below the striker: he may still be turning, and the line would turn with him.
        var line = InGamePoolObjectManager.Instance.GetPoolObject<LabyrinthTargetLineObject>(BelongUser.Object);
        line.ShowTargetLine(target.Object, _cachedTr, userType);
        return line;
    }

    // ---- chain skills

    public override bool RegisterChainSkillAction(
        ISkillData skillData,
        SkillDependence dependence,
        int gear,
        bool isQuick,
        Action? fireCommand
    )
    {
        if (!CanStrike || fireCommand is not null && TargetCharacter is not { IsDead: false })
            return false;
        var uniqueId = SkillResultUtility.GetSkillUniqueId(skillData.SkillId, gear, SkillType.CHAIN);
        if (SendsUnseen(uniqueId, fireCommand))
            return false;
        LookAtTargetCharacter();
        var action = CreateSkillAction(CHAIN_SKILL, uniqueId, fireCommand, Strike);
        action.onComplete += FaceTargetAgain;
        _actionController.RegisterChainSkillAction(action);
        return true;

        void Strike()
        {
            ExecuteChainSkill(skillData, gear, isQuick);
            if (IsPlayerCharacter)
                _targetLine = ShowTargetLine(UserType.MY_PLAYER);
        }
    }

    void FaceTargetAgain()
    {
        if (!IsPlayerCharacter)
            LookAtTargetCharacter();
    }

    public override void ExecuteChainSkill(ISkillData skillData, int gear, bool isQuick)
    {
        if (IsDead)
            return;
        PlayChainVoice(gear);
        if (IsPlayerCharacter && gear > 1)
            PlayChainEffects(skillData, gear);
        PlayChainMotion(gear);
        if (IsMine)
            World.TryCameraAction(ResolveChainCameraAction(gear, isQuick));
    }

    public override void ExecutePreEnemyAttack(SkillType skillType)
    {
        LookAtTargetCharacter();
        CharacterColor.CheckAttackEnemyColor();
        Effects.PlayPreEnemyAttack(this);
        ShowTargetLine(UserType.ENEMY);
    }

    // ---- charge skills

    public override bool RegisterChargeSkillAction(
        ISkillData skillData,
        Action? fireCommand,
        string? passiveSkillId,
        int index,
        bool isMyTrigger
    )
    {
        if (!CanStrike || fireCommand is not null && TargetCharacter is not { IsDead: false })
            return false;
        var uniqueId = ResolveChargeSkillUniqueId(skillData, passiveSkillId, index);
        if (SendsUnseen(uniqueId, fireCommand))
            return fireCommand is not null;
        var isPassive = !string.IsNullOrEmpty(passiveSkillId);
        var action = CreateSkillAction(CHARGE_SKILL, uniqueId, fireCommand, () => ExecuteChargeSkill(skillData, index, isPassive));
        action.onComplete += FaceTargetAgain;
        action.onComplete += () => OnCompleteChargeSkillAction?.Invoke();
        return Queue(action);
    }

    // A tap waits behind a chain and ends a pose. What has been struck already is only shown, so nothing may refuse it.
    bool Queue(InGameCharaActionData action)
    {
        var isBehindChain = ActionState is CHAIN_SKILL or CHAIN_SKILL_QUICK && !_actionController.IsRegisteredAction(CHARGE_SKILL);
        if (!isBehindChain && !LeavePose() && action.fireCommand is not null)
            return _actionController.RegisterImmediateAction(action);
        _actionController.RegisterAction(action);
        return true;
    }

    bool LeavePose()
    {
        if (_actionController.IsDefenseState)
            RegisterDefenseCancelAction(null, null);
        else if (_actionController.IsSpRegeneState)
            RegisterSpRegeneEndAction(null);
        else
            return false;
        return true;
    }

    public void ExecuteChargeSkill(ISkillData skillData, int skillIndex, bool isPassive)
    {
        if (IsDead || IsBehindMySpecial)
            return;
        PlayChargeMotion(skillData);
        if (IsMine)
        {
            ShowChargeSkillName(skillData);
            if (!isPassive)
                LabyrinthUI?.OnExecuteChargeSkill(skillData, Index, skillIndex);
            if (!BelongUser.IsAutoMode)
                (World.GetWorldCamera() as LabyrinthWorldCamera)?.ExecuteCameraAction(CameraAction.CHARGE_SKILL, this);
        }
        if (_createInfo.enemyGrade == EnemyGrade.BOSS)
            UI.ShowEnemyChargeSkillText(skillData.Name);
        RequestVoiceFace(Voices.PlayStrongAttack(CreatePlayVoiceData()), 1, Face.ANGRY, 1);
    }

    // ---- special skills

    public override void RegisterCrossWaitAction(bool isChild)
    {
        if (IsDead)
            return;
        LeavePose();
        base.RegisterCrossWaitAction(isChild);
    }

    /// <summary>The one who began the wait shows the cut-in for all.</summary>
    public override void ShowSpecialSkillUI(string[]? crossWaitCharaIds, string? parentCharaId)
    {
        if (crossWaitCharaIds is not { Length: > 0 } || parentCharaId != BattleCharaId || !crossWaitCharaIds.Contains(parentCharaId))
            return;
        var names = Array.ConvertAll(crossWaitCharaIds, static id => World.GetInGameCharacter(id)?.CreateInfo.specialSkill?.Name);
        var attribute = CharaEffectUtil.ResolveSkillAttribute(_createInfo.specialSkill.Attribute, CharaAttr);
        LabyrinthUI?.ShowSpecialSkill(_createInfo.CutinAssetId, LimitBreak, attribute, null, crossWaitCharaIds, names);
        if (!FillsScreen(crossWaitCharaIds))
            return;
        World.TryChangeCameraState(CameraState.SPECIAL, null);
        DarkenStageFor(crossWaitCharaIds);
    }

    // While others fight on, the camera stays with them.
    bool FillsScreen(string[]? crossWaitCharaIds) =>
        InGameCharaUtil.Quality is not { IsSpCameraOff: true } && crossWaitCharaIds?.Length >= BelongUser.GetAliveCharacters().Count();

    public override SpecialSkillEffectData CreateSpecialSkillEffectData(
        string spsgKey,
        bool isShowableSpEffect,
        string? parentBattleCharaId,
        string[]? crossWaitCharaIds,
        Action? onHit,
        Action<int, string?>? onHitEffect,
        Action? onComplete
    )
    {
        var data = base.CreateSpecialSkillEffectData(
            spsgKey,
            isShowableSpEffect,
            parentBattleCharaId,
            crossWaitCharaIds,
            onHit,
            onHitEffect,
            onComplete
        );
        data.targetChara = TargetCharacter?.Object;
        data.isSelf = BattleCharaId == parentBattleCharaId;
        if (data.isSelf)
            data.isCameraOff = !FillsScreen(crossWaitCharaIds);
        else if (IsPlayerCharacter)
            data.isShowableEffect = false;
        return data;
    }

    // ---- blows that it takes

    public override void DamageReaction(bool isGuardSuccess) => KnockBack(PlayerPlace, isGuardSuccess);

    public override void OnCompleteDeadAction()
    {
        if (!IsDead)
            return;
        if (IsPlayerCharacter)
            LabyrinthUI?.OnCharaActionQueueClear(BattleCharaId);
        else
        {
            UI.OnDefeatCompleteChangeTarget(BattleCharaId);
            Vanish();
        }
        _statusAilument.StopAllStatusAilmentEffect();
        StopLoops();
    }

    public override void DeadEnemy()
    {
        HideCursor();
        base.DeadEnemy();
    }

    public override async Routine LastEnemyDead(Action? onComplete)
    {
        HideCursor();
        await base.LastEnemyDead(onComplete);
    }
}
