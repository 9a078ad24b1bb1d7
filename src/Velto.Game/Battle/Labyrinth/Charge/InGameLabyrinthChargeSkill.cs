namespace Velto;

/// <summary>One charge skill of a character of the labyrinth. While he strikes, it waits for its turn.</summary>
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

    public override void ExecuteMyCharaChargeSkill()
    {
        if (_chargeSkillData is null)
        {
            Log.Error("実行しようとしているSkillDataがnullです");
            return;
        }
        if (!_isExecutableChargeSkill || Chara.Live is not { } character)
            return;
        // A tap that is refused leaves nothing that could wait.
        if (character.RegisterChargeSkillAction(_chargeSkillData, Fire, null, ChargeSkillIndex, isMyTrigger: true))
            Reserve();
    }

    void Fire()
    {
        OnFireChargeSkill();
        EndReserve();
        ChargeSkillSet.Live?.OnExecuteChargeSkill(ChargeSkillIndex);
    }

    void Reserve()
    {
        if (
            LabyrinthChargeSkillSet is not { IsChargeSkillReserved: false }
            || Chara.Live?.ActionState is not (BattleActionState.CHAIN_SKILL or BattleActionState.CHAIN_SKILL_QUICK)
        )
            return;
        LabyrinthBtn?.OnLabyrinthChargeSkillBtnClicked();
        IsReserved = true;
    }

    void EndReserve()
    {
        IsReserved = false;
        LabyrinthBtn?.OnFireChargeSkill();
    }

    public void OnActionQueueClear() => EndReserve();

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
