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

    // The fighter has taken it, and strikes first.
    bool _isBehindBlow;

    LabyrinthChargeSkillButton? LabyrinthBtn => _chargeSkillButton as LabyrinthChargeSkillButton;
    InGameLabyrinthChargeSkillSet? LabyrinthChargeSkillSet => ChargeSkillSet.Live as InGameLabyrinthChargeSkillSet;

    protected override InGameCharacter? Fighter => Chara.Live;

    protected override bool Use()
    {
        var isTaken = base.Use();
        _isBehindBlow = isTaken && Chara.Live?.ActionState is BattleActionState.CHAIN_SKILL or BattleActionState.CHAIN_SKILL_QUICK;
        if (!isTaken || _isBehindBlow)
            Reserve();
        return isTaken;
    }

    protected override void Fire()
    {
        _isBehindBlow = false;
        base.Fire();
    }

    void Reserve()
    {
        if (LabyrinthChargeSkillSet is not { IsChargeSkillReserved: false })
            return;
        LabyrinthBtn?.OnLabyrinthChargeSkillBtnClicked();
        IsReserved = true;
    }

    protected override void OnFrame()
    {
        if (!IsReserved || _isBehindBlow || Chara.Live?.WaitingTaps.Contains(this) == true)
            return;
        IsReserved = false;
        LabyrinthBtn?.OnFireChargeSkill();
    }

    public void OnActionQueueClear()
    {
        _isBehindBlow = false;
        Chara.Live?.WaitingTaps.Forget(this);
    }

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
