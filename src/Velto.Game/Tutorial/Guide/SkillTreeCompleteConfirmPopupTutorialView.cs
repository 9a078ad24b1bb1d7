namespace Velto;

/// <summary>Tibb explains what a node costs.</summary>
public class SkillTreeCompleteConfirmPopupTutorialView : GrowthGuide
{
    SkillTreeCompleteConfirmPopupView _popupView = null!;

    protected override void Hook()
    {
        _popupView = Object.Get<SkillTreeCompleteConfirmPopupView>()!;
        _popupView.OnStart = StartTutorial;
    }

    public void StartTutorial()
    {
        if (IsAt(TutorialEnhanceProgress.EVOLVE_TREE_CONFIRM))
            Run(PointAtOk());
    }

    async Routine PointAtOk()
    {
        await Talk("TUTORIAL_EVOLVE_TREE_4");
        Leave(
            TutorialView.ArrowDirection.DOWN,
            _popupView.TutorialOKButton,
            "OKButton is null",
            TutorialEnhanceProgress.EVOLVE_TREE_COMPLETED
        );
    }
}
