namespace Velto.Workshop;

/// <summary>The hand of a player in a lesson without a picture: he reads what the guide says and does it, and otherwise hits what is in front of him.</summary>
static class Pupil
{
    /// <summary>The guide is the one view that a lesson can't do without.</summary>
    public static void MeetGuide()
    {
        if (TutorialView.Instance is null)
            new SceneObject("Guide", Engine.Current.Root).AddChild<TutorialView>();
    }

    public static void Act(BaseBattleController controller)
    {
        var hud = controller.VMHelper;
        var balloon = TutorialView.Instance!.Object.AllBelow<TutorialMessage>().LastOrDefault();
        if (balloon is { IsClosed: false })
            balloon.OnButtonClick();
        else if (hud.AutoVM.IsShowTutorialArrow)
            hud.AutoVM.ExecuteToggleAuto();
        else if (hud.MyUserStatusVM is { IsShowTutorialThumbArrow: true } cards)
            cards.ExecuteChangeCharacter(hud.MyBattleCharaVMs.First(static each => !each.IsActiveCharacter).Id);
        else if (hud.OperationVM.IsShowTutorialDefenseArrow)
            hud.OperationVM.ExecuteDefense(DefenseState.EXECUTE);
        else if (hud.ChargeSkillSetVM.IsShowTutorialArrow)
            hud.ChargeSkillSetVM.ChargeSkills[0].ExecuteFireChargeSkill();
        else if (!controller.IsAutoMode)
            UseMainButton(hud);
    }

    static void UseMainButton(BattleViewModelHelper hud)
    {
        var state = hud.MyBattleUser.ActiveBattleCharacter.ActionState;
        if (state == BattleActionState.DEFENSE)
            hud.OperationVM.ExecuteDefenseCancel(DefenseState.CANCEL);
        else if (state == BattleActionState.CROSS_WAIT_PARENT)
            hud.CrossVM.ExecuteSpecialSkillAttack(SpecialSkillState.EXECUTE);
        else if (state == BattleActionState.IDLE && hud.ChainSkillVM.IsOnSpecialSkillTutorial)
            hud.CrossVM.ExecuteSpecialSkillAttack(SpecialSkillState.CROSS_WAIT);
        else if (state == BattleActionState.IDLE && hud.OperationVM.IsEnableMainButton)
            hud.ChainSkillVM.ExecuteFireChainSkill(false);
    }
}
