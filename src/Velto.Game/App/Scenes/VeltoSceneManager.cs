using System.Diagnostics;

namespace Velto;

/// <summary>Leads from scene to scene: title, menus and battle take each other's place, the resident ones stay.</summary>
public class VeltoSceneManager : Singleton<VeltoSceneManager>
{
    public const string TITLE_SCENE_NAME = "TitleScene",
        INGAME_SCENE_NAME = "InGameScene",
        OUTGAME_SCENE_NAME = "OutGameScene",
        LABYRINTH_INGAME_SCENE_NAME = "LabyrinthInGameScene",
        KERNAL_SCENE_NAME = "VeltoProjectKernelScene",
        INIT_SCENE_NAME = "InitScene",
        COMMON_SCENE_NAME = "CommonScene";

    sealed record Change(string Name, object? Settings, bool Replaces, List<Action?> Completed);

    // One change at a time: two at once would leave two scenes side by side.
    readonly Queue<Change> _changes = [];
    Change? _running;

    static Kernel Kernel => Engine.Current.Kernel;
    static SceneService Scenes => Kernel.Service<SceneService>() ?? throw new InvalidOperationException("The kernel has no scene service.");

    public static void LoadCommonScene(Action? onComplete = null) =>
        Instance.LoadScene(
            COMMON_SCENE_NAME,
            null,
            () =>
            {
                if (Scenes.Root(GetActiveSceneName()) is { } active)
                    Engine.Current.SceneRoot = active.Object;
                onComplete?.Invoke();
            }
        );

    public static void LoadTitleScene(TitleSceneSettings? settings = null, Action? onComplete = null)
    {
        Screen.KeepAwake = false;
        Instance.LoadActiveScene(TITLE_SCENE_NAME, settings, onComplete);
    }

    public static void LoadOutGameScene(OutGameSceneSettings? settings = null, Action? onComplete = null)
    {
        Screen.KeepAwake = false;
        Instance.LoadActiveScene(OUTGAME_SCENE_NAME, settings, onComplete);
    }

    public static void LoadInGameScene(InGameSceneSettings settings, Action? onComplete = null)
    {
        if (settings.InGameType == InGameType.NONE)
            settings.InGameType = InGameType.NORMAL;
        Screen.KeepAwake = true;
        Instance.LoadActiveScene(
            settings.InGameType == InGameType.LABYRINTH ? LABYRINTH_INGAME_SCENE_NAME : INGAME_SCENE_NAME,
            settings,
            onComplete
        );
    }

    /// <summary>The scene that the player is in; empty while only resident ones are loaded.</summary>
    public static string GetActiveSceneName() => Scenes.Loaded.FirstOrDefault(static name => !IsResidentScene(name)) ?? "";

    /// <summary>Whether that scene is about to take the place of another, or of itself.</summary>
    public static bool IsOnTheWayTo(string name) => Instance.Live?._running?.Name == name;

    public static bool IsResidentScene(string name) => name is INIT_SCENE_NAME or COMMON_SCENE_NAME or KERNAL_SCENE_NAME;

    public static bool IsLoadedCommonScene() => IsLoadedScene(COMMON_SCENE_NAME);

    public static bool IsLoadedScene(string name) => Scenes.Root(name) is not null;

    /// <summary>Beside those that are loaded.</summary>
    public void LoadScene(string name, object? settings, Action? onComplete) => Request(name, settings, replaces: false, onComplete);

    /// <summary>In place of the scene that the player is in.</summary>
    public void LoadActiveScene(string name, object? settings, Action? onComplete) => Request(name, settings, replaces: true, onComplete);

    public void UnloadScene(string name, Action? onComplete) => Run(UnloadAnd(name, onComplete));

    async Routine UnloadAnd(string name, Action? onComplete)
    {
        await Unload(name);
        onComplete?.Invoke();
    }

    void Request(string name, object? settings, bool replaces, Action? onComplete)
    {
        // A second tap on the same way out must not lead there twice.
        if ((_changes.LastOrDefault() ?? _running) is { } last && last.Name == name)
        {
            if (settings is not null && !settings.Equals(last.Settings))
                Log.Warn($"Two ways lead to {name} at once: the settings of the second are dropped");
            last.Completed.Add(onComplete);
            return;
        }
        _changes.Enqueue(new(name, settings, replaces, [onComplete]));
        if (_running is null)
            Run(WorkOff());
    }

    async Routine WorkOff()
    {
        while (_changes.TryDequeue(out var change))
        {
            _running = change;
            if (change.Replaces && GetActiveSceneName() is { Length: > 0 } active)
            {
                Pointer.OneFinger = change.Settings is InGameSceneSettings;
                Kernel.Events.Publish(new ClearPopupEvent()); // they would speak of what is gone
                await Unload(active);
            }
            await Load(change);
            _running = null;
            foreach (var completed in change.Completed)
                completed?.Invoke();
            if (change.Name == OUTGAME_SCENE_NAME)
                Kernel.Events.Publish(new OutGameEnterEvent());
        }
    }

    /// <summary>Of the game's own objects, in KB.</summary>
    public long GetGCTotalMemorySize() => MemoryUtils.GetGCTotalMemorySize();

    /// <summary>Of the whole program, in KB.</summary>
    public uint GetAppUsedMemorySize() => Marlo.NativeMemoryInfo.GetAppUsedMemorySize() >> 10;

    async Routine Load(Change change)
    {
        var watch = Stopwatch.StartNew();
        Log.Info(FormattableString.Invariant($"[LoadScene] START scene:{change.Name} usedAppMemorySize:{GetAppUsedMemorySize():#,0}Kb"));
        await WaitFor(SceneState.Loaded, change.Name, () => Kernel.Events.Publish(new LoadSceneRequest(change.Name, change.Settings)));
        Log.Info(
            FormattableString.Invariant(
                $"[LoadScene] END scene:{change.Name} time:{watch.ElapsedMilliseconds}ms usedAppMemorySize:{GetAppUsedMemorySize():#,0}Kb"
            )
        );
    }

    async Routine Unload(string name)
    {
        var watch = Stopwatch.StartNew();
        Log.Info(FormattableString.Invariant($"[UnLoadScene] START scene:{name} usedAppMemorySize:{GetAppUsedMemorySize():#,0}Kb"));
        await WaitFor(SceneState.Destructed, name, () => Kernel.Events.Publish(new UnloadSceneRequest(name)));
        ReleaseEffects();
        await Wait.Frame;
        MemoryUtils.GCCollect("");
        ReleaseUnusedAssets();
        Log.Info(
            FormattableString.Invariant(
                $"[UnLoadScene] END scene:{name} time:{watch.ElapsedMilliseconds}ms usedAppMemorySize:{GetAppUsedMemorySize():#,0}Kb"
            )
        );
    }

    // What nothing refers to any more still holds memory that the collector knows nothing of.
    void ReleaseUnusedAssets()
    {
        const string step = "[ReleaseUnusedAssets]";
        var watch = Stopwatch.StartNew();
        Log.Info(FormattableString.Invariant($"{step} START usedAppMemorySize:{GetAppUsedMemorySize():#,0}Kb"));
        GC.WaitForPendingFinalizers(); // behind the loading screen
        Log.Info(
            FormattableString.Invariant($"{step} END time:{watch.ElapsedMilliseconds}ms usedAppMemorySize:{GetAppUsedMemorySize():#,0}Kb")
        );
    }

    static void ReleaseEffects()
    {
        EffectLoader.Instance.CancelLoading();
        CharaEffectLoader.Instance.CancelLoading();
        EffectPoolManager.Instance.DeleteAllCache();
        VeltoAudioManager.Instance.Unload(VeltoAudioManager.AudioTag.EFFECT);
    }

    static Routine WaitFor(SceneState state, string name, Action begin) =>
        StreamRoutines.WaitFor(
            Kernel.Events.OnEvent<SceneEvent>().Where(happened => happened.State == state && happened.Name == name),
            null,
            begin
        );
}
