namespace Velto;

/// <summary>Opens the first content of the menus.</summary>
public class OutGameSceneLoader : SceneLoader<OutGameScene>
{
    public override async Routine LoadScene(OutGameScene scene) =>
        Publish(
            scene.Settings?.firstContentChangeEvent
                ?? new ContentChangeEvent
                {
                    state = ContentChangeState.START,
                    content = OutGameContentsType.Home,
                    isFromTitle = true,
                }
        );
}
