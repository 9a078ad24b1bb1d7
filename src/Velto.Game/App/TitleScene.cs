namespace Velto;

/// <summary>The title screen.</summary>
public class TitleScene : SceneRoot
{
    [Scene] TitleView _title;

    public new TitleSceneSettings? Settings => base.Settings as TitleSceneSettings;
}
