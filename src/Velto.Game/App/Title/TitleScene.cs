using Velto.App;

namespace Velto;

/// <summary>The title screen and the way into the game.</summary>
public class TitleScene : SceneRoot
{
    [Scene]
    TitleView _title;

    public new TitleSceneSettings? Settings => base.Settings as TitleSceneSettings;

    protected override void OnWake() => Object.Add<App.TitleController>();
}
