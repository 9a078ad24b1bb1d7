namespace Velto;

/// <summary>The fan of charge skills around the main button.</summary>
public class InGameChargeSkillSet : InGameViewModuleBase
{
    public const float CENTER_Y = 178;
    static readonly Vector2[] POSITIONS = [new(-291, 264), new(-142, 446), new(142, 446), new(291, 264)];

    [Scene(4)]
    protected InGameChargeSkill[] _skillButtons;

    [Scene]
    InGameChargeSkillDescriptionSet _skillDescriptionSet;

    [Scene]
    SceneObject _arc;

    public virtual Vector2[] Positions => POSITIONS;

    /// <summary>A long press shows one.</summary>
    public virtual bool IsShowDescription { get; set; }

    static InGameAnimationTempoInfo Tempo => InGameView.Data.Tempo;

    // The slots may get their skills, and so their descriptions, before the battle begins.
    protected override void OnWake()
    {
        for (var i = 0; i < _skillButtons.Length; i++)
        {
            _skillButtons[i].ChargeSkillSet = this;
            _skillButtons[i].ChargeSkillIndex = i;
        }
    }

    public virtual void Init()
    {
        _arc.Alpha = 0;
        foreach (var slot in _skillButtons)
        {
            slot.Object.Scale = Vector3.Zero;
            slot.Object.Offset = new(0, CENTER_Y);
        }
    }

    public virtual void Show()
    {
        var move = Tempo.chargeSkillButtonMoveShowInfo;
        var scale = Tempo.chargeSkillButtonScaleShowInfo;
        for (var i = 0; i < _skillButtons.Length; i++)
            InGameTweenUtility.ChargeSkillButton(i, _skillButtons[i].Object, Positions[i], 1, move, scale);
        FadeArc(1, move.duration);
    }

    public virtual void Hide()
    {
        var move = Tempo.chargeSkillButtonMoveHideInfo;
        var scale = Tempo.chargeSkillButtonScaleHideInfo;
        for (var i = 0; i < _skillButtons.Length; i++)
            InGameTweenUtility.ChargeSkillButton(i, _skillButtons[i].Object, new(0, CENTER_Y), 0, move, scale);
        FadeArc(0, move.duration);
        IsShowDescription = false;
        HideAllDescription();
    }

    public virtual void ShowDescription(int index) => _skillDescriptionSet.Show(index);

    public virtual void HideAllDescription() => _skillDescriptionSet.HideAll();

    public virtual void SetupDescription(string desc, int index) => _skillDescriptionSet.Setup(desc, index);

    public virtual void IsAutoModeChanged(bool isAuto)
    {
        foreach (var slot in _skillButtons)
            slot.SetIsAutoMode(isAuto);
    }

    public void OnExecuteChargeSkill(int executorIndex)
    {
        foreach (var slot in _skillButtons)
            if (slot.ChargeSkillIndex != executorIndex)
                slot.OnExecuteOtherChargeSkill();
    }

    public void ForceCompleteShowTween()
    {
        foreach (var slot in _skillButtons)
            Tween.Finish(slot.Object);
    }

    public SceneObject? GetTutorialShowArrowTargetRectTr() =>
        Array.Find(_skillButtons, static slot => slot.IsActiveChargeSkill())?.GetRootRectTransform();

    void FadeArc(float alpha, float seconds)
    {
        Tween.Stop(_arc);
        _arc.FadeTo(alpha, seconds);
    }
}
