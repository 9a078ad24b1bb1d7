namespace Velto;

/// <summary>Has the nodes learnt, under the connecting sign, so that nothing is paid twice.</summary>
public class SkillTreeCompleteConfirmPopupController : SkillTreeCompleteConfirmPopupControllerBase
{
    static WeaponSkillTreeWork Work => WorkManager.WeaponSkillTreeWork;

    protected override void ClosePopup(PopupViewModel viewModel)
    {
        base.ClosePopup(viewModel);
        Publish(new SkillTreeActionTypeChangeEvent { Type = SkillTreeActionType.COMPLETE_CANCEL });
    }

    protected override void UseSkillTreePoint(SkillTreeCompleteConfirmPopupViewModel viewModel)
    {
        if (viewModel.WillClose)
            return;
        ClosePopupProcess(viewModel); // not as a cancel
        StartRoutine(APIProcess(viewModel.UpdateId));
    }

    async Routine APIProcess(int treeNodeId)
    {
        var step = TutorialVM?.Progress <= TutorialProgress.END_HOME ? TutorialProgress.EVOLVE_TREE : TutorialProgress.NONE;
        if (await Call((done, fail) => Work.Execute(treeNodeId, done, fail, OnMissionComplete, step)))
            APIAfterTask();
        else
            Publish(new SkillTreeActionTypeChangeEvent { Type = SkillTreeActionType.COMPLETE_CANCEL });
    }

    void APIAfterTask()
    {
        Publish(new SetTutorialProgressEvent());
        Publish(new SkillTreeActionTypeChangeEvent { Type = SkillTreeActionType.COMPLETE });
    }
}
