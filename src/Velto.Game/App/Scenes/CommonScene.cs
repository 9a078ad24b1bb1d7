namespace Velto;

/// <summary>What lies over all other scenes for the whole run: popups, the loading screen, notes and the tutorial's guide.</summary>
public class CommonScene : SceneRoot
{
    [Scene]
    DynamicBgView _dynamicBg;

    [Scene]
    PopupManagerView _popups;

    [Scene]
    TutorialView _tutorial;

    [Scene]
    ContentBlockView _contentBlock;

    [Scene]
    MissionCompleteView _missionComplete;

    [Scene]
    LoadingView _loading;

    [Scene]
    AlertView _alerts;

    [Scene]
    TappedEffect _tappedEffect;

    public new CommonSceneSettings? Settings => base.Settings as CommonSceneSettings;
    public override int Height => 10;
}
