namespace Velto;

/// <summary>One charge skill of a character of the labyrinth. While it waits for its turn, it blinks.</summary>
public class InGameLabyrinthChargeSkill : InGameChargeSkill
{
    public InGameLabyrinthCharacter? Chara
    {
        get;
        set => _chargeSkillButton.Owner = field = value;
    }
    public bool IsReserved { get; private set; }

    LabyrinthChargeSkillButton? LabyrinthBtn => _chargeSkillButton as LabyrinthChargeSkillButton;
    InGameLabyrinthChargeSkillSet? LabyrinthChargeSkillSet => ChargeSkillSet.Live as InGameLabyrinthChargeSkillSet;

    protected override InGameCharacter? Fighter => Chara.Live;

    protected override void PassOnTap()
    {
        base.PassOnTap();
        if (IsTapWaiting || Chara.Live?.ActionState is BattleActionState.CHAIN_SKILL or BattleActionState.CHAIN_SKILL_QUICK)
            Reserve();
    }

    void Reserve()
    {
        if (LabyrinthChargeSkillSet is not { IsChargeSkillReserved: false })
            return;
        LabyrinthBtn?.OnLabyrinthChargeSkillBtnClicked();
        IsReserved = true;
    }

    protected override void ForgetTap()
    {
        base.ForgetTap();
        IsReserved = false;
        LabyrinthBtn?.OnFireChargeSkill();
    }

    public void OnActionQueueClear() => ForgetTap();

    public void OnCharacterIsDeadChanged(bool isDead) => LabyrinthBtn?.OnChangeCharacterIsDead(isDead);

    public override void ShowDescriptionOnDrag()
    {
        if (LabyrinthChargeSkillSet is not { IsShowDescription: true } set)
            return;
        set.HideAllDescription();
        set.ShowDescription(ChargeSkillIndex);
    }

    // ---- what lies over the neighbours

    public void SetSkillNameParent(SceneObject parent) => LabyrinthBtn?.SetSkillNameParent(parent);

    public void SetChargeSkillButtonPartsParent(SceneObject parent) => LabyrinthBtn?.SetPartsParent(parent);

    public void SetChargeSkillButtonPartsPosition()
    {
        if (IsActiveChargeSkill())
            LabyrinthBtn?.SetPartsPosition();
    }

    public void ShowSkillName() => LabyrinthBtn?.ShowSkillName();

    public void HideSkillName() => LabyrinthBtn?.HideSkillName();
}
