namespace Velto;

/// <summary>Brings the common scene after the first one.</summary>
public class InitSceneLoader : SceneLoader<InitScene>
{
    public override async Routine LoadScene(InitScene scene) =>
        OnEvent<SceneEvent>()
            .Where(static loaded => loaded is { State: SceneState.Loaded, Name: VeltoSceneManager.INIT_SCENE_NAME })
            .Take(1)
            .Subscribe(static _ => VeltoSceneManager.LoadCommonScene());
}
