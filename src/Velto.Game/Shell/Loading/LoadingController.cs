namespace Velto;

/// <summary>Turns requests for the loading screen and the connecting sign into what their view shows.</summary>
public class LoadingController : LoadingControllerBase
{
    // Of several requests before a transition has ended, all get their answer at its end: somebody waits for each.
    readonly List<Action> _onLoadingTransitionCompleted = [],
        _onConnectionTransitionCompleted = [];

    public LoadingViewModel? Loading => LoadingViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<LoadingEvent>().Subscribe(LoadingEventHandler);
        OnEvent<ConnectingEvent>().Subscribe(ConnectingEventHandler);
        OnEvent<GenericProgressEvent>().Subscribe(progress => Loading?.GenericProgress = progress.ratio);
        OnEvent<LoadingStatusChangedEvent>().Subscribe(status => Loading?.CurrentStatusMessage = status.CurrentStatusMessage);
        OnEvent<LoadingTipsCangeEvent>()
            .Subscribe(change =>
            {
                if (WorkManager.LoadingWork.IsInit)
                    Loading?.TipsData = [.. WorkManager.LoadingWork.GetTips(change.tipsCategory) ?? []];
            });
    }

    protected override void InitializeLoading(LoadingViewModel viewModel)
    {
        base.InitializeLoading(viewModel);
        WorkManager.LoadingWork.Init();
    }

    void LoadingEventHandler(LoadingEvent request)
    {
        if (Loading is not { } loading)
            return;
        if (request.onTransitionCompleted is { } completed)
            _onLoadingTransitionCompleted.Add(completed);
        var shown = loading.LoadingDisplayData;
        loading.LoadingDisplayData =
            request.actionType == LoadingActionType.END
                ? null
                : new()
                {
                    WithTips = request.withTips,
                    LoadingType = request.type,
                    TipsCategory = request.tipsCategory,
                    // Tips that the player is reading stay.
                    Tips =
                        shown?.Tips is { Count: > 0 } || !WorkManager.LoadingWork.IsInit
                            ? shown?.Tips
                            : WorkManager.LoadingWork.GetTips(request.tipsCategory),
                    IsGenericProgress = request.isGenericProgress,
                    MessageText = request.messageText,
                };
    }

    void ConnectingEventHandler(ConnectingEvent request)
    {
        if (Loading is not { } loading)
            return;
        if (request.onTransitionCompleted is { } completed)
            _onConnectionTransitionCompleted.Add(completed);
        loading.ConnectingDisplayData = request.actionType == LoadingActionType.START ? new() : null;
    }

    protected override void CompleteLoadingTransition(LoadingViewModel viewModel) => Complete(_onLoadingTransitionCompleted);

    protected override void CompleteConnectingTransition(LoadingViewModel viewModel) => Complete(_onConnectionTransitionCompleted);

    // A callback may ask for the next transition: what it adds waits for that one.
    static void Complete(List<Action> waiting)
    {
        var completed = waiting.ToArray();
        waiting.Clear();
        foreach (var callback in completed)
            callback();
    }
}
