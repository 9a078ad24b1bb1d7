namespace Velto;

/// <summary>Base of all screen controllers: the shared overlays and Works, scene changes and simple messages.</summary>
/// <remarks>Routines that it runs end with the scene, so that none works on for a screen that is gone.</remarks>
public abstract partial class Controller : FamilyController, IGameController
{
    // A game lives on one thread, so that several can run side by side.
    [ThreadStatic]
    static bool _isProcessing;

    /// <summary>The back key does nothing while this is set.</summary>
    public static bool IsProcessing
    {
        get => _isProcessing;
        set => _isProcessing = value;
    }

    protected TutorialViewModel? TutorialVM => GetViewModel<TutorialViewModel>();
    protected LoadingViewModel? LoadingVM => GetViewModel<LoadingViewModel>();
    protected MissionCompleteViewModel? MissionCompleteVM => GetViewModel<MissionCompleteViewModel>();
    protected static WorkManager WorkManager => ServiceContainer.WorkManager;
    protected static ApiConnectionManager ApiConnectionManager => ServiceContainer.ApiConnectionManager;

    protected void LoadTitleScene(TitleSceneSettings? settings = null, Action? onComplete = null) =>
        VeltoSceneManager.LoadTitleScene(settings, onComplete);

    protected void LoadOutGameScene(OutGameSceneSettings? settings = null, Action? onComplete = null) =>
        VeltoSceneManager.LoadOutGameScene(settings, onComplete);

    protected static void GCCollect(string label) => MemoryUtils.GCCollect(label);

    protected static long GetGCTotalMemorySize() => MemoryUtils.GetGCTotalMemorySize();
}
