namespace Velto;

/// <summary>Leads to the title at the start of the game.</summary>
public class CommonSceneLoader : SceneLoader<CommonScene>
{
    public override async Routine LoadScene(CommonScene scene) =>
        OnEvent<SceneEvent>()
            .Where(static loaded => loaded is { State: SceneState.Loaded, Name: VeltoSceneManager.COMMON_SCENE_NAME })
            .Take(1)
            .Subscribe(static _ =>
            {
                if (VeltoSceneManager.GetActiveSceneName() == "")
                    VeltoSceneManager.LoadTitleScene();
            });

    public override async Routine UnloadScene(CommonScene scene) => Log.Error("common scene should not be unloaded");
}
