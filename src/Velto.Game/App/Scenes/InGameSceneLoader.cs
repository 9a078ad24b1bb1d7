namespace Velto;

/// <summary>Announces the battle when its scene and controller stand.</summary>
public class InGameSceneLoader : SceneLoader<InGameScene>
{
    public const float OPENING_PAUSE = 1;

    public override async Routine LoadScene(InGameScene scene)
    {
        var settings = scene.Settings ?? new() { DeckId = ServiceContainer.WorkManager.UserDeckDataManager.GetDeckIdByIndex(0) };
        BattleForerunner.Fetch(settings, scene);
        await Wait.Seconds(OPENING_PAUSE);
        OnEvent<SceneEvent>()
            .Where(static happened => happened.State == SceneState.Loaded)
            .Take(1)
            .Subscribe(_ =>
                Publish(
                    new InGameStartEvent
                    {
                        QuestId = settings.QuestId,
                        DeckId = settings.DeckId,
                        AutoMatchingType = settings.MatchingType,
                        BattleId = settings.BattleId,
                        BattleStartType = InGameStartEvent.StartType.LOAD,
                        JoinType = settings.JoinType,
                        IsRetireConfirm = settings.IsRetireConfirm,
                        EventScheduleId = settings.EventScheduleId,
                    }
                )
            );
        Log.Info(
            $"[InGameScene Loader] Network is {(InternetReachability.IsReachable ? "reachable via WiFi or cable" : "not reachable")}."
        );
    }
}
