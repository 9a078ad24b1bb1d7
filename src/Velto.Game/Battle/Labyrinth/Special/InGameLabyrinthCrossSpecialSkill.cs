namespace Velto;

/// <summary>Shows who waits to strike together, and lets the player give the sign.</summary>
public class InGameLabyrinthCrossSpecialSkill : InGameCrossSpecialSkill
{
    [Scene]
    LabyrinthSpExecuteButtons _buttons;

    static InGameCharacter? WaitingParent =>
        InGameView.World.GetMyUser()?.GetCharacter(static one => one.IsCrossWaitAsParent) is { IsExecutableSpAttack: true } parent
            ? parent
            : null;

    protected override void OnWake()
    {
        onSpecialSkillAttack += () => _enableCancel = false;
        _parentBattleChara = null;
        ResetThumbs();
        _buttons.Initialize(LabyrinthSpecialSkillAttack, LabyrinthCrossWaitCancel);
    }

    /// <summary>Whether he began the wait, or would begin it.</summary>
    public bool IsParent(string charaId) => _parentBattleChara.Live is not { } parent || parent.BattleCharaId == charaId;

    public override void AddCrossWaitCharacters(string battleCharaId, bool isChild)
    {
        if (InGameView.World.GetInGameCharacter(battleCharaId).Live is not { } character)
            return;
        character.IsCrossWaitAsParent = !isChild;
        if (isChild)
            _buttons.OnAddCrossWaitCharacter();
        else
        {
            _parentBattleChara = character;
            _buttons.Show();
        }
        // Here the first one rises as the others do.
        character.RegisterCrossWaitAction(true);
        ShowThumb(battleCharaId, character);
    }

    public override void RemoveCrossWaitCharacters(string battleCharaId, bool isCancel, bool isChild)
    {
        HideThumb(battleCharaId);
        if (!isChild)
        {
            _buttons.Hide();
            _parentBattleChara.Live?.IsCrossWaitAsParent = false;
            _parentBattleChara = null;
        }
        if (isCancel)
            OnFailedCrossWait(battleCharaId);
    }

    public override void OnFailedCrossWait(string battleCharaId)
    {
        (InGameView.UI as InGameLabyrinthUIFacade)?.OnFailedCrossWait(battleCharaId);
        InGameView.World.GetInGameCharacter(battleCharaId).Live?.RegisterCrossWaitCancelAction();
    }

    public override void OnCompleteSpecialSkill() => ResetThumbs();

    public void HideButtons() => _buttons.Hide();

    public void LabyrinthSpecialSkillAttack() => WaitingParent?.RegisterMyCharaSpecialSkill(InvokeOnSpecialSkillAttack);

    public void LabyrinthCrossWaitCancel() => WaitingParent?.RegisterMyCharaCrossWaitCancel(InvokeOnCrossWaitCancel);

    // ---- each character's own panel shows these

    public override void ChangeActiveCharacter(string battleCharaId) { }

    public override void OnChangeSp(float sp) { }

    public override void OnChangeIsExecutableSpAttack(bool isExecutableSpAttack) { }

    public override void ChangeSpeicalSkillWaitGesture(bool isGesture) { }

    public override void SetSpecialSkillWaitAction(bool enabled) { }

    public override void OnExecutableSpSkillChanged(bool isExecutable) { }
}
