namespace Velto;

/// <summary>Tibb on the map: points at the first region, then at its first town.</summary>
public class MapTutorialView : Component
{
    const float BELOW_THE_NAME = 290;

    MapView _mapView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _mapView = Object.Get<MapView>()!;
        _mapView.OnStartRegionTutorial = () => Run(PointAt(_mapView.GetRegionIcon, "TUTORIAL_QUEST_MAP_0_0", "TUTORIAL_QUEST_MAP_0_1"));
        _mapView.OnStartCityTutorial = () => Run(PointAt(_mapView.GetCityIcon, "TUTORIAL_QUEST_MAP_1_0", "TUTORIAL_QUEST_MAP_1_1"));
    }

    static async Routine PointAt(Func<VeltoButtonBase?> icon, params string[] keys)
    {
        if (Guide.Tutorial?.Progress != TutorialProgress.QUEST_SELECT)
            return;
        await Guide.Say(keys);
        Guide.ShowArrow(TutorialView.ArrowDirection.UP, icon(), Guide.HideArrow, distance: BELOW_THE_NAME);
    }
}
