namespace Velto;

/// <summary>Tibb at the question whether a node is to be learnt.</summary>
public class SkillTreeCompleteConfirmPopupTutorialView : Component
{
    SkillTreeCompleteConfirmPopupView _popupView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _popupView = Object.Get<SkillTreeCompleteConfirmPopupView>()!;
        _popupView.OnStart = StartTutorial;
    }

    public void StartTutorial()
    {
        if (Guide.Tutorial?.EnhanceProgress == TutorialEnhanceProgress.EVOLVE_TREE_CONFIRM)
            Run(PointAtOk());
    }

    async Routine PointAtOk()
    {
        await Guide.Say("TUTORIAL_EVOLVE_TREE_4");
        Guide.UnBlockAllTap();
        if (_popupView.TutorialOKButton is not { } button)
        {
            Log.Error("OKButton is null");
            return;
        }
        Guide.ShowArrow(
            TutorialView.ArrowDirection.DOWN,
            button,
            static () =>
            {
                Guide.HideArrow();
                Guide.BlockAllTap();
                Guide.ExecuteSetEnhanceProgress(TutorialEnhanceProgress.EVOLVE_TREE_COMPLETED);
            }
        );
    }
}
