namespace Velto.OutGame.Home;

/// <summary>Tibb on the home screen: points to the missions, and says the last words of the first day.</summary>
public class HomeTutorialView : Component
{
    HomeView _homeView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        _homeView = Object.Get<HomeView>()!;
        _homeView.OnStartTutorial = StartTutorial;
    }

    public void StartTutorial()
    {
        switch (Guide.Tutorial?.Progress)
        {
            case TutorialProgress.END_HOME:
                Run(ShowTutorialEnd());
                break;
            case TutorialProgress.MISSION_GET:
                MissionGetTutorial();
                break;
            default:
                Destroy();
                break;
        }
    }

    void MissionGetTutorial() =>
        Guide
            .ShowMessageBalloon(
                I18nHelper.Get("TUTORIAL_MISSION_0"),
                () => Guide.ShowArrow(TutorialView.ArrowDirection.UP, _homeView.Menu.MissionBtn, Guide.HideArrow)
            )
            ?.SetPosition(TutorialMessage.Position.MIDDLE)
            .SetChara(TutorialMessage.Chara.KELMORA);

    async Routine ShowTutorialEnd()
    {
        await Guide.Say(TutorialMessage.Position.MIDDLE, "TUTORIAL_END_HOME_0", "TUTORIAL_END_HOME_1");
        Guide.ExecuteShowTutorialEndPopoup();
    }
}
