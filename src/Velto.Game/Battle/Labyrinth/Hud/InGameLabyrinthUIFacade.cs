namespace Velto;

/// <summary>The HUD of a labyrinth battle: each character has its skills on the screen, and nobody else's are there.</summary>
/// <remarks>The results of charge connects are in the other file.</remarks>
public partial class InGameLabyrinthUIFacade : InGameUIFacade
{
    [Scene]
    BattleStrategyView _strategyView;

    [Scene]
    InGameLabyrinthChargeConnect _chargeConnect;

    [Scene]
    InGameLabyrinthChargeSkillDescriptionSet _labyrinthChargeSkillDescriptionSet;

    [Scene]
    InGameLabyrinthBossUserStatuses _bossUserStatuses;

    InGameStrategy _strategy => _strategyView.Strategy;
    InGameLabyrinthCharaOperation LabyrinthOperation => (InGameLabyrinthCharaOperation)_charaOperation;
    LabyrinthSpecialSkill LabyrinthSpecialSkill => (LabyrinthSpecialSkill)_specialSkill;

    public InGameLabyrinthCrossSpecialSkill CrossSpecialSkill => (InGameLabyrinthCrossSpecialSkill)_crossSpecialSkill;

    // ---- phases

    public override void WaveInit()
    {
        HideBossUserStatus();
        _charaOperation.Init();
        _header.Init();
        _footer.Init();
        _combo.Init();
        _waveTime.Init();
        _fieldUserStatusController.Init();
        _overlayScreen.SetActiveTapToNext(false);
    }

    /// <summary>The menu stops time, which it may do only in the fight.</summary>
    public override void FirstWaveStart()
    {
        base.FirstWaveStart();
        _option.SetActiveButton(false);
    }

    public override void WaveStart() => _battleLog.MakeRoomForBoss(InGameView.Data.IsBossWave());

    public override void Join()
    {
        ShowControls();
        _strategy.Show();
        _chargeConnect.Show();
    }

    public override void WaveBattle()
    {
        WaveBattleOnFirstTutorial();
        _strategy.Show();
        _chargeConnect.Show();
    }

    public override void WaveBattleOnFirstTutorial()
    {
        ShowControls();
        UpdateFieldStatus();
        ShowBossUserStatus();
    }

    public override void WaveResult()
    {
        _option.SetActiveButton(false);
        _charaOperation.Hide();
        _combo.Hide();
        _waveTime.Hide();
        _fieldUserStatusController.Hide();
        HideBossUserStatus();
        EndSpecialSkill();
        CrossSpecialSkill.HideButtons();
        _strategy.Hide();
        _chargeConnect.Hide();
    }

    public override void QuestResult()
    {
        HideHeader();
        _footer.Hide();
        WaveResult();
        _battleLog.Hide(disable: true);
    }

    void ShowControls()
    {
        _charaOperation.Show();
        _combo.Show();
        _waveTime.Show();
        ShowHeader();
        _footer.Show();
    }

    // ---- special skills

    public void ShowSpecialSkill(
        string mainCharaAssetId,
        int mainCharaLimitbreak,
        Attribute mainCharaAttr,
        string? mainCharaId,
        string[]? crossWaitCharaIds,
        string?[]? skillNames
    ) =>
        LabyrinthSpecialSkill.StartLabyrinthSpecialCutin(
            mainCharaAssetId,
            mainCharaLimitbreak,
            mainCharaAttr,
            crossWaitCharaIds,
            skillNames,
            isEnemy: false
        );

    public override void ShowEnemySpecialSkill(string mainCharaAssetId) =>
        LabyrinthSpecialSkill.StartLabyrinthSpecialCutin(mainCharaAssetId, 0, Attribute.NONE, null, null, isEnemy: true);

    public void OnFailedCrossWait(string battleCharaId) => LabyrinthOperation.OnFailedCrossWait(battleCharaId);

    // ---- charge skills

    public void OnExecuteChargeSkill(ISkillData? skillData, int charaIndex, int skillIndex)
    {
        if (skillData is not null)
            _chargeConnect.OnExecuteChargeSkill(new(skillData, charaIndex, skillIndex));
    }

    public void OnExecuteChargeConnect(ChargeConnectInfo info, bool isSpecial, Action? onComplete) =>
        _chargeConnect.OnExecuteChargeConnect(info, isSpecial, onComplete);

    public SceneObject? GetChargeSkillRectTr(int charaIndex, int skillIndex) =>
        LabyrinthOperation.GetChargeSkillRectTr(charaIndex, skillIndex);

    public void OnCharaActionQueueClear(string battleCharaId) => LabyrinthOperation.OnActionQueueClear(battleCharaId);

    public void SetupChargeSkillDescription(int charaIndex, int skillIndex, string description) =>
        _labyrinthChargeSkillDescriptionSet.Setup(GetChargeSkillRectTr(charaIndex, skillIndex), charaIndex, skillIndex, description);

    public void ShowChargeSkillDescription(int charaIndex, int skillIndex) =>
        _labyrinthChargeSkillDescriptionSet.Show(charaIndex, skillIndex);

    public void HideChargeSkillDescription() => _labyrinthChargeSkillDescriptionSet.Hide();

    /// <summary>One for all characters, so that a finger can slide from one's skill to another's.</summary>
    public bool IsShowChargeSkillDescription() => LabyrinthOperation.IsShowChargeSkillDescription;

    public void SetIsShowChargeSkillDescription(bool isShow) => LabyrinthOperation.IsShowChargeSkillDescription = isShow;

    // ---- statuses

    public void SwitchTargetBoss(string battleCharaId) => _bossUserStatuses.Switch(battleCharaId);

    public override void ShowBossUserStatus()
    {
        if (InGameView.Data.IsBossWave())
            _bossUserStatuses.Show();
    }

    public override void HideBossUserStatus() => _bossUserStatuses.Hide();

    public override void OnAttackedMyUser(string executer) => _bossUserStatuses.OnAttackedMyUser(executer);

    public override void OnSpRegenerate(bool isGrowing) => _fieldMyUserStatus.OnSpRegenerate(isGrowing);

    public override void Damaged(CameraShakeState state) => _uiField.Damaged(state);

    public override bool IsFieldSkillResultNumberShowable(InGameCharacter targetChara, SceneObject container, out Vector2 screenPos) =>
        SkillResultUtility.IsLabyrinthFieldSkillResultNumberShowable(targetChara, container, out screenPos);

    // ---- what isn't there

    public override void OnChangeMyTarget(bool isInstant) { }

    public override void UpdateChainSkillGear(int gear) { }

    public override void ShowMyUserStatusChangeHp(string charaId, int hp) { }

    public override void ShowSideUserStatusChangeHp(string charaId, int hp) { }

    public override void PlayAutoChainSkillUIEffect(int gear) { }

    public override void PlayAutoDefenseUIEffect(DefenseState state) { }

    public override void KillDefenseButtonAnimation() { }

    public override void KillMainButtonAnimation() { }

    public override void ShowSideUserStatus() { }

    public override void HideSideUserStatus() { }

    public override void UpdateLevelSync() { }

    public override void SetActiveOverviewStatus(bool enabled) { }

    public override void RequestSendStamp(string stampId) { }

    public override void OpenChat(bool isClosable) { }
}
