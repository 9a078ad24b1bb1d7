namespace Velto;

/// <summary>Tibb at the first skill that was learnt; then he sends the player to his party.</summary>
public class SkillTreeCompletedPopupTutorialView : Component
{
    SkillTreeCompletedPopupView _popupView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _popupView = Object.Get<SkillTreeCompletedPopupView>()!;
        _popupView.OnStart = StartTutorial;
    }

    public void StartTutorial()
    {
        if (Guide.Tutorial?.EnhanceProgress == TutorialEnhanceProgress.EVOLVE_TREE_COMPLETED)
            Run(PointAtOk());
    }

    async Routine PointAtOk()
    {
        await Guide.Say("TUTORIAL_EVOLVE_TREE_5");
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
                EvolveTreeTutorialEnd();
            }
        );
    }

    // The popup, and this guide with it, is already closing.
    static void EvolveTreeTutorialEnd()
    {
        Guide.UnBlockAllTap();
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
