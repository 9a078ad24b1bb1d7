namespace Velto;

/// <summary>The first scene: empty, it only leads on.</summary>
public class InitScene : SceneRoot
{
    public new InitSceneSettings? Settings => base.Settings as InitSceneSettings;
}
