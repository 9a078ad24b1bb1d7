namespace Velto;

/// <summary>Base of the controllers of all contents: fetches what the screen needs, then lets the view build itself, then takes the loading screen away.</summary>
public class ContentController : ContentControllerBase
{
    Routine? _initContentRoutine;

    /// <summary>The content on screen, whichever controller asks.</summary>
    public ContentViewModel? Content => ContentViewModelManager.First;

    protected override void ContentCreated(ContentViewModel viewModel)
    {
        _initContentRoutine?.Stop();
        _initContentRoutine = StartRoutine(InitContent());
    }

    async Routine InitContent()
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
        Content?.OnLoadContentView = true;
    }

    /// <summary>A failure that has no way out of its own would leave a screen that is still loading empty for ever.</summary>
    protected override void OnApiError(ErrorData? errorData) =>
        this.ShowApiError(
            errorData,
            _initContentRoutine is { IsEnded: false }
            && errorData is not null
            && ApiErrorUtility.GetErrorHandlingData(errorData) is { ErrorActionType: ErrorActionType.DO_ANY_PROCESSING }
                ? BackToHome
                : null
        );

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
