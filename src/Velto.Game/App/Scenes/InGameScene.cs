namespace Velto;

/// <summary>A battle of any kind; its controller is attached when the scene is ready.</summary>
public class InGameScene : SceneRoot
{
    [Scene]
    SceneObject _controllerRoot;

    [Scene]
    InGameView _view;

    public new InGameSceneSettings? Settings => base.Settings as InGameSceneSettings;

    // Subscribed here, before the loader is: the controller must stand before the battle is announced.
    protected override void OnWake() =>
        Engine
            .Current.Kernel.Events.OnEvent<SceneEvent>()
            .Where(static loaded =>
                loaded
                    is {
                        State: SceneState.Loaded,
                        Name: VeltoSceneManager.INGAME_SCENE_NAME or VeltoSceneManager.LABYRINTH_INGAME_SCENE_NAME
                    }
            )
            .Take(1)
            .Subscribe(_ => ApplySettings())
            .EndWith(this);

    void ApplySettings() => ControllerOf(Settings).BlurBgTargetSourceChange(Object);

    BaseBattleController ControllerOf(InGameSceneSettings? settings)
    {
        switch (settings?.InGameType)
        {
            case InGameType.TUTORIAL:
                var tutorial = _controllerRoot.GetOrAdd<BattleTutorialController>();
                tutorial.SetTutorialProgress(settings.TutorialProgress);
                return tutorial;
            case InGameType.LABYRINTH:
                return _controllerRoot.GetOrAdd<BattleLabyrinthController>();
            case InGameType.HUNT:
                return _controllerRoot.GetOrAdd<BattleHuntController>();
            case null or InGameType.NORMAL:
                break;
            default:
                Log.Error($"Invalid SceneSetting , InGameType : {settings.InGameType}");
                break;
        }
        return _controllerRoot.GetOrAdd<BattleMainController>();
    }
}
