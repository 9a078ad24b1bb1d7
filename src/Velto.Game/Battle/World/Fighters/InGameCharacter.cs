namespace Velto;

/// <summary>One character in the battle world.</summary>
public class InGameCharacter : Component
{
    public InGameCharaCreateInfo CreateInfo { get; private set; } = new();

    public InGameUser BelongUser { get; private set; } = null!;

    public BaseCharaController? Content { get; set; }

    public float Height { get; set; }

    public bool IsCharacterInit { get; set; }

    public EnemySize EnemySize => CreateInfo.enemySize;

    public int CharaLv => CreateInfo.charaLv;

    public string CharaName => CreateInfo.charaName;

    public Attribute CharaAttr => CreateInfo.attribute;

    public string BattleCharaId => CreateInfo.BattleCharaId;

    public int LimitBreak => CreateInfo.limitBreak;

    public virtual bool IsOnField => BelongUser.ActiveCharacter == this;

    public virtual bool IsMyTargetCharacter => false;

    public Vector3 WorldPosition => Object.WorldPosition;

    public BattleActionState ActionState { get; set; }

    public bool IsDefenseState { get; set; }

    public bool IsQuickable { get; set; }

    public bool IsPlayerCharacter => BelongUser.IsPlayerUser;

    public bool IsBurn { get; set; }

    public bool IsCantOperation { get; set; }

    public bool IsDead { get; set; }

    public bool IsExecutableSpAttack { get; set; }

    public bool IsCrossWaitAsParent { get; set; }

    public int Index { get; set; }

    public virtual void Setup(InGameCharaCreateInfo charaInfo, InGameUser user)
    {
        CreateInfo = charaInfo;
        BelongUser = user;
    }

    public virtual void Show() { }

    public bool IsVisible()
    {
        return default;
    }

    public void PlayAnimation(Enum type, float duration) { }

    public virtual Vector3 GetHeightWorldPosition(float ratio)
    {
        return default;
    }

    public bool IsRunningSkill(string uniqueId)
    {
        return default;
    }

    public virtual bool RegisterChainSkillAction(
        ISkillData skillData,
        SkillDependence dependence,
        int gear,
        bool isQuick,
        Action? fireCommand
    )
    {
        fireCommand?.Invoke();
        return default;
    }

    public virtual bool RegisterChargeSkillAction(
        ISkillData skillData,
        Action? fireCommand,
        string? passiveSkillId,
        int index,
        bool isMyTrigger
    )
    {
        fireCommand?.Invoke();
        return default;
    }

    public void RegisterMyCharaSpecialSkill(Action? fireCommand)
    {
        fireCommand?.Invoke();
    }

    public void RegisterMyCharaCrossWait(bool isChild, Action? fireCommand)
    {
        fireCommand?.Invoke();
    }

    public virtual void RegisterCrossWaitAction(bool isChild) { }

    public void RegisterMyCharaCrossWaitCancel(Action? fireCommand)
    {
        fireCommand?.Invoke();
    }

    public void RegisterSpRegeneStartAction(Action? fireCommand)
    {
        fireCommand?.Invoke();
    }

    public void RegisterSpRegeneEndAction(Action? fireCommand)
    {
        fireCommand?.Invoke();
    }

    public void RegisterDefenseAction(Action? fireCommand, Action? onComplete)
    {
        fireCommand?.Invoke();
        onComplete?.Invoke();
    }

    public void RegisterDefenseCancelAction(Action? fireCommand, Action? onComplete)
    {
        fireCommand?.Invoke();
        onComplete?.Invoke();
    }

    public void RegisterDeadAction(bool isDead, Action? onComplete)
    {
        onComplete?.Invoke();
    }

    public void ExecutePowerUpBoss(int lv) { }

    public Routine ExecuteWaveStart(bool isPlayVoice, Action<bool>? onPlayVoice)
    {
        return Routine.Done;
    }

    public virtual void ExecuteBattleStart() { }

    public virtual void ExecuteWaveResult(WaveResultPattern pattern, bool isPlayVoice, Action<bool>? onPlayVoice) { }

    public virtual void ExecuteQuestResult(bool isMvp) { }

    public Routine ExecuteContinue()
    {
        return Routine.Done;
    }

    public void RegisterCharaChangeAction(bool isShow, bool isImmediate, Action? fireCommand, Action? onComplete)
    {
        fireCommand?.Invoke();
        onComplete?.Invoke();
    }

    public void RegisterChangeTargetAction(Action? fireCommand, Action? onAction, Action? onComplete)
    {
        fireCommand?.Invoke();
        onAction?.Invoke();
        onComplete?.Invoke();
    }

    public void PlayHuntRankupVoice(int rank) { }

    public void PlayHuntRankdownVoice(int rank) { }

    public void ExecuteParalysisEffect(bool isOn) { }

    public void ExecutePoisonEffect(bool isOn) { }

    public void ExecuteCurseEffect(bool isOn) { }

    public void ExecuteConfusionEffect(bool isOn) { }

    public void ExecuteBlindEffect(bool isOn) { }

    public void ExecuteSpecialSealEffect(bool isOn) { }

    public void ExecuteChargeSealEffect(bool isOn) { }

    public void ExecuteFaintEffect(bool isOn) { }

    public void ExecuteFrozenEffect(bool isOn) { }

    public void ExecuteCharmEffect(bool isOn) { }

    public void ExecuteBurnEffect(bool isOn) { }

    public void Hide() { }

    public void OnRemove() { }

    public void UpdateModel() { }

    public void ResetModelBright() { }

    public void ShowMampWithAttribute() { }

    public void RegisterCrossWaitCancelAction() { }

    public void ExecuteRetire() { }

    public void ExecuteJoin() { }

    public void OnCompleteTargetChange() { }
}
