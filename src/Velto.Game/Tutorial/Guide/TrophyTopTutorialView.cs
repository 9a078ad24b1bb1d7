namespace Velto;

/// <summary>Tibb at the notice board: has the first reward claimed, and leads back home.</summary>
public class TrophyTopTutorialView : Component
{
    TrophyTopView _trophyTopView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _trophyTopView = Object.Get<TrophyTopView>()!;
        _trophyTopView.OnLoadTutorial = OnLoadTutorial;
        _trophyTopView.OnStartTutorial = () => Run(OnStartTutorial());
        _trophyTopView.OnEndTutorial = () => Run(OnEndTutorial());
    }

    void OnLoadTutorial()
    {
        Guide.BlockAllTap();
        _trophyTopView.SetActiveFlick(false);
        _trophyTopView.ChangeTab(TrophyTabType.ACHIEVEMENT);
    }

    async Routine OnStartTutorial()
    {
        _trophyTopView.SetActiveScrollList(false);
        Guide.UnBlockAllTap();
        await Guide.Say(TutorialMessage.Position.MIDDLE, "TUTORIAL_MISSION_1");
        if (_trophyTopView.GetTutorialCellButton() is { } button)
            Guide.ShowArrow(TutorialView.ArrowDirection.UP, button, Guide.HideArrow);
        else
            Log.Error("Mission Receive Button is null");
    }

    async Routine OnEndTutorial()
    {
        await Guide.Say("TUTORIAL_MISSION_2");
        FooterTutorialView.Instance?.ShowTutorialArrow(OutGameContentsType.Home);
    }
}
