namespace Velto;

/// <summary>The skills of all four characters in a frame of their own. A flick over the field changes the target.</summary>
public class InGameLabyrinthCharaOperation : InGameCharaOperation
{
    const float FADE_DURATION = 0.2f,
        BACK_ALPHA = 0.7f,
        ORNAMENT_DELAY = 0.15f,
        HIDE_DELAY = 0.1f;

    [Scene(4)]
    InGameLabyrinthSkillOperations[] _skillOperations;

    [Scene]
    LabyrinthUIOrnament _ornament;

    [Scene]
    Image _uiBackGround;

    public bool IsShowChargeSkillDescription { get; set; }

    static InGameCharacter? MyCharacter => InGameView.World.GetMyActiveCharacter().Live;

    protected override void OnWake()
    {
        for (var i = 0; i < _skillOperations.Length; i++)
            _skillOperations[i].Identify(i);
    }

    public override void Init()
    {
        ListenToFlicks();
        foreach (var operations in _skillOperations)
            operations.Init();
    }

    public override void Show()
    {
        foreach (var operations in _skillOperations)
            operations.Show();
        _ornament.Show(ORNAMENT_DELAY);
        FadeBack(BACK_ALPHA);
    }

    public override void Hide()
    {
        _ornament.Hide();
        foreach (var operations in _skillOperations)
            operations.Hide(HIDE_DELAY);
        FadeBack(0);
    }

    void FadeBack(float alpha)
    {
        Tween.Stop(_uiBackGround.Object);
        _uiBackGround.Object.FadeTo(alpha, FADE_DURATION);
    }

    public SceneObject? GetChargeSkillRectTr(int charaIndex, int skillIndex) =>
        Array.Find(_skillOperations, operations => operations.CharaIndex == charaIndex)?.ChargeSkillSet.GetChargeSkillRectTr(skillIndex);

    public void OnActionQueueClear(string charaId) => Of(charaId)?.OnActionQueueClear();

    public void OnFailedCrossWait(string charaId) => Of(charaId)?.SpGauge.CancelReserve();

    InGameLabyrinthSkillOperations? Of(string charaId) => Array.Find(_skillOperations, operations => operations.CharaId == charaId);

    public override void TargetingChange(TargetingChangeType type)
    {
        if (InGameView.Data.BattleState == BattleState.WAVE_BATTLE)
            InvokeOnTargeingChange(type);
    }

    /// <summary>At once and for each: several enemies may fall in one moment, and each has left somebody without a target.</summary>
    public override void AutoTargetingChange(string deadCharaId)
    {
        if (InGameView.Data.BattleState is BattleState.WAVE_BATTLE or BattleState.QUEST_CONTINUE_WAIT)
            InvokeOnAutoTargetingChange(deadCharaId);
    }

    public override void IsAutoModeChanged(bool isAuto)
    {
        _isAutoMode = isAuto;
        if (MyCharacter is { IsDefenseState: true })
            DefenseCancelOnAutoRelease();
    }

    public override void SetTooLateToGuard(bool isTooLate) { }

    public override bool IsEnableFlickChangeTarget() => true;

    public override void OnMySuccessDefense() { }

    public override void IsDisableSpSkillOnTutorialChanged(bool disableFlag) { }

    public override void IsShowTutorialDefenseArrowChanged(bool isShow) { }

    public override void SetMainButtonEnabled(bool enabled) { }

    public override void SetIsTutorialMode(bool isTutorialMode) { }
}
