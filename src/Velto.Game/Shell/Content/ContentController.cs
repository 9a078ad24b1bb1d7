namespace Velto;

/// <summary>Base of the controllers of all contents: fetches what the screen needs, then lets the view build itself, then takes the loading screen away.</summary>
public class ContentController : ContentControllerBase
{
    Routine? _initContentRoutine;
    bool _hasLoadFailed;

    /// <summary>The content on screen, whichever controller asks.</summary>
    public ContentViewModel? Content => ContentViewModelManager.First;

    protected override void ContentCreated(ContentViewModel viewModel)
    {
        _initContentRoutine?.Stop();
        _hasLoadFailed = false;
        // Known before its first step, in which a call may be refused already.
        _initContentRoutine = InitContent(viewModel);
        StartRoutine(_initContentRoutine);
    }

    async Routine InitContent(ContentViewModel content)
    {
        if (GetViewModel<OutGameViewModel>() is { } shell && shell.CurrentContentsType == shell.PrevContentsType)
            await Wait.Frame;
        try
        {
            await OnLoadContent();
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            GetViewModel<OutGameViewModel>()?.ExecuteBreakDown(fault);
            return;
        }
        if (_hasLoadFailed)
            return;
        content.OnLoadContentView = true;
    }

    /// <summary>A screen whose load fails for good is never built.</summary>
    protected override void OnApiError(ErrorData? errorData)
    {
        if (_initContentRoutine is { IsEnded: false })
            this.ShowLoadError(errorData, () => _hasLoadFailed = true, BackToHome);
        else
            base.OnApiError(errorData);
    }

    /// <summary>Fetch what the screen shows. It must end, or the screen never appears.</summary>
    protected virtual async Routine OnLoadContent() => await Wait.Frame;

    protected override void ContentLoaded(ContentViewModel viewModel) =>
        this.PublishLoadingEndEvent(() => Content?.OnStartContentView = true);

    protected override void ChangeInteractable(ContentViewModel viewModel, bool arg)
    {
        if (arg)
            this.PublishEnableInteractableEvent();
        else
            this.PublishDisableInteractableEvent();
    }

    protected virtual void BackToHome() => Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
}
