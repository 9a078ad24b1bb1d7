namespace Velto;

/// <summary>Tibb has seen the sword learn something, and sends the player to his party.</summary>
public class SkillTreeCompletedPopupTutorialView : GrowthGuide
{
    SkillTreeCompletedPopupView _popupView = null!;

    protected override void Hook()
    {
        _popupView = Object.Get<SkillTreeCompletedPopupView>()!;
        _popupView.OnStart = StartTutorial;
    }

    public void StartTutorial()
    {
        if (IsAt(TutorialEnhanceProgress.EVOLVE_TREE_COMPLETED))
            Run(PointAtOk());
    }

    async Routine PointAtOk()
    {
        await Talk("TUTORIAL_EVOLVE_TREE_5");
        if (_popupView.TutorialOKButton is not { } button)
        {
            Log.Error("OKButton is null");
            return;
        }
        Guide.ShowArrow(TutorialView.ArrowDirection.DOWN, button, EvolveTreeTutorialEnd);
        Guide.UnBlockAllTap();
    }

    // The tap has closed the popup, and this guide with it.
    static void EvolveTreeTutorialEnd()
    {
        Guide.HideArrow();
        Guide
            .ShowMessageBalloon(
                I18nHelper.Get("TUTORIAL_EVOLVE_TREE_6"),
                static () =>
                {
                    FooterTutorialView.Instance?.ShowTutorialArrow(OutGameContentsType.Deck);
                    Guide.ExecuteSetEnhanceProgress(TutorialEnhanceProgress.END);
                }
            )
            ?.SetChara(TutorialMessage.Chara.KELMORA);
    }
}
