using Velto.App;

namespace Velto;

/// <summary>The title screen and the way into the game.</summary>
public class TitleScene : SceneRoot
{
    [Scene]
    TitleView _title;

    public new TitleSceneSettings? Settings => base.Settings as TitleSceneSettings;

    protected override void OnWake()
    {
        Object.Add<App.TitleController>();
        if (DebugTools.IsOn)
            AddDebugView();
    }

    // Each view gives its view model that of the other.
    void AddDebugView()
    {
        var debug = Object.AddChild<TutorialDebugView>();
        debug._TitleViewModel = _title;
        _title._TutorialDebugViewModel = debug;
        debug.Initialises = _title.Initialises = true;
    }
}
