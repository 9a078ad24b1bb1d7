namespace Velto;

/// <summary>The menus: one content at a time between header and footer.</summary>
public class OutGameScene : SceneRoot
{
    [Scene]
    OutGameView _outGame;

    public new OutGameSceneSettings? Settings => base.Settings as OutGameSceneSettings;
}
