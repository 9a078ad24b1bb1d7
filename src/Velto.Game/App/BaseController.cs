namespace Velto;

/// <summary>Base of components that drive a scene's screens from outside: the title, the battles, the menus' side panels.</summary>
public abstract class BaseController : Component, IGameController
{
    public Kernel Kernel => Engine.Current.Kernel;
    protected MissionCompleteViewModel? MissionCompleteVM => GetViewModel<MissionCompleteViewModel>();

    protected sealed override void OnWake()
    {
        OnEvent<SceneEvent>().Where(static happened => happened.State == SceneState.Loaded).Subscribe(OnLoadedScene).EndWith(this);
        AfterAwake();
    }

    protected virtual void AfterAwake() { }

    protected virtual void OnLoadedTitleScene(TitleSceneSettings? settings) { }

    protected virtual void OnLoadedOutGameScene(OutGameSceneSettings? settings) { }

    protected virtual void OnLoadedInGameScene(InGameSceneSettings? settings) { }

    /// <summary>Handed to calls as what happens when they fail.</summary>
    protected virtual void OnApiError(ErrorData? errorData) { }

    /// <inheritdoc cref="Controller.Call(Action{Action, OnFail}, OnFail?)"/>
    public Routine<bool> Call(Action<Action, OnFail> call, OnFail? onFail = null) =>
        ControllerCalls.Await(Kernel, call, onFail ?? OnApiError);

    /// <inheritdoc cref="Controller.Call(BaseWork, Action{OnFail}, OnFail?)"/>
    public Routine<bool> Call(BaseWork work, Action<OnFail> call, OnFail? onFail = null) =>
        ControllerCalls.Await(Kernel, work, call, onFail ?? OnApiError);

    /// <summary>Handed to calls that may complete missions.</summary>
    protected virtual void OnMissionComplete(IUserMissionCompleteData? completeData) => MissionCompleteVM.Tell(completeData);

    void OnLoadedScene(SceneEvent loaded)
    {
        var settings = loaded.Root?.Settings;
        switch (loaded.Name)
        {
            case VeltoSceneManager.TITLE_SCENE_NAME:
                OnLoadedTitleScene(settings as TitleSceneSettings);
                break;
            case VeltoSceneManager.OUTGAME_SCENE_NAME:
                OnLoadedOutGameScene(settings as OutGameSceneSettings);
                break;
            case VeltoSceneManager.INGAME_SCENE_NAME:
                OnLoadedInGameScene(settings as InGameSceneSettings);
                break;
        }
    }

    protected void Publish<T>(T eventMessage) => Kernel.Events.Publish(eventMessage);

    protected Observable<T> OnEvent<T>() => Kernel.Events.OnEvent<T>();

    protected IReadOnlyCollection<T> GetViewModels<T>()
        where T : ViewModel => Kernel.Container.Manager<T>();

    protected T? GetViewModel<T>()
        where T : ViewModel => Kernel.Container.Manager<T>().First;

    protected T? CreateViewModel<T>(string? identifier = null)
        where T : ViewModel => Kernel.Create<T>(identifier);

    protected void PublishPopup<T>(
        Action<T, GenericPopupData>? setupAction,
        bool stashCurrentPopup = false,
        Action<T, bool>? onClose = null
    )
        where T : PopupViewModel => PopupRequests.PublishPopup(Kernel, setupAction, stashCurrentPopup, onClose);

    protected void PublishSimplePopup(
        Action<SimplePopupViewModel, SimplePopupData>? setupAction,
        bool stashCurrentPopup = false,
        Action<bool>? onClose = null
    ) => PopupRequests.PublishSimplePopup(Kernel, setupAction, stashCurrentPopup, onClose);

    protected void ShowStashedPopup(bool isPopupStash) => Publish(new PopStashedPopupEvent { IsPopupStash = isPopupStash });

    protected void PublishLoadingStartEvent(
        LoadingType loadingType = LoadingType.DOWNLOAD,
        TipsCategory tipsCategory = TipsCategory.NONE,
        Action? onCompleted = null,
        bool isGenericProgress = false,
        string? msg = null
    ) => ControllerExtensions.PublishLoadingStartEvent(this, loadingType, tipsCategory, onCompleted, msg, isGenericProgress);

    protected void PublishLoadingEndEvent(Action? onEnd = null) => ControllerExtensions.PublishLoadingEndEvent(this, onEnd);

    public void PublishConnectingStartEvent(Action? onCompleted = null) =>
        ControllerExtensions.PublishConnectingStartEvent(this, onCompleted);

    public void PublishConnectingEndEvent(Action? onCompleted = null) => ControllerExtensions.PublishConnectingEndEvent(this, onCompleted);

    protected void PublishDisableInteractableEvent() => ControllerExtensions.PublishDisableInteractableEvent(this);

    protected void PublishEnableInteractableEvent() => ControllerExtensions.PublishEnableInteractableEvent(this);

    protected void LoadTitleScene(TitleSceneSettings? settings = null, Action? onComplete = null) =>
        VeltoSceneManager.LoadTitleScene(settings, onComplete);

    protected void LoadInGameScene(InGameSceneSettings settings, Action? onComplete = null) =>
        VeltoSceneManager.LoadInGameScene(settings, onComplete);

    protected void LoadOutGameScene(OutGameSceneSettings? settings = null, Action? onComplete = null) =>
        VeltoSceneManager.LoadOutGameScene(settings, onComplete);

    /// <summary>Waits for the next event of that kind.</summary>
    protected Routine WaitForPublishEvent<T>(Action<T>? callback) => ControllerExtensions.WaitForPublishEvent(this, callback);

    /// <summary>Begins the task and waits until the view answers, as a rule by a command.</summary>
    protected Routine WaitUntilExecuteVMCommand<T>(Action? task, Observable<T> observable) =>
        StreamRoutines.WaitFor(observable, null, task);

    protected static void GCCollect(string label) => MemoryUtils.GCCollect(label);

    protected static long GetGCTotalMemorySize() => MemoryUtils.GetGCTotalMemorySize();
}
