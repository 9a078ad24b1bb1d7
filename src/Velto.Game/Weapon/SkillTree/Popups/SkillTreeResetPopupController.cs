namespace Velto;

/// <summary>Has the tree forgotten, and closes the question only when that has succeeded.</summary>
public class SkillTreeResetPopupController : SkillTreeResetPopupControllerBase
{
    static WeaponSkillTreeWork Work => WorkManager.WeaponSkillTreeWork;

    protected override void Reset(SkillTreeResetPopupViewModel viewModel) => StartRoutine(ExecuteReset(viewModel));

    async Routine ExecuteReset(SkillTreeResetPopupViewModel popup)
    {
        if (!await Call(Work, fail => Work.ExecuteReset(fail, OnMissionComplete)))
            return;
        ClosePopupProcess(popup);
        Publish(new SkillTreeActionTypeChangeEvent { Type = SkillTreeActionType.RESET });
    }
}
