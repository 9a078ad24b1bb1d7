namespace Velto;

/// <summary>Tells the player that a call failed, and takes the way out that belongs to the failure.</summary>
public static class ControllerErrors
{
    extension(IGameController controller)
    {
        /// <param name="onClosed">Runs after the way out was taken; not for calls that were ended on purpose.</param>
        public void ShowApiError(ErrorData? errorData, Action? onClosed = null)
        {
            var events = controller.Kernel.Events;
            Unblock(events);
            if (
                (errorData is null ? ApiErrorUtility.GetErrorHandlingData((string?)null) : ApiErrorUtility.GetErrorHandlingData(errorData))
                is not { } way
            )
                return;
            Log.Warn($"A call failed: {way.ErrorCode} {errorData?.StatusCode} {errorData?.ErrorMessage}");
            errorData?.WillRetry = way.ErrorActionType == ErrorActionType.DO_RETRY && errorData.Retry is not null;
            PopupRequests.Alert(
                controller.Kernel,
                ApiErrorUtility.GetVeltoErrorCodeToCreateMessage(way, errorData?.ErrorResponse),
                PopupFooterButtonType.OK,
                _ =>
                {
                    Unblock(events);
                    Take(controller.Kernel, way.ErrorActionType, errorData?.Retry);
                    onClosed?.Invoke();
                },
                way.ErrorTitleFormatType == ErrorTitleFormatType.HIDE ? SimplePopupType.SIMPLE_NO_TITLE : SimplePopupType.SIMPLE_CAUTION
            );
        }

        /// <summary>The same while a screen still loads. Where the failure has no way out of its own, the player goes home.</summary>
        /// <param name="onFailed">It has failed for good: the screen is never built.</param>
        public void ShowLoadError(ErrorData? errorData, Action onFailed, Action backToHome)
        {
            var way = errorData is null ? null : ApiErrorUtility.GetErrorHandlingData(errorData);
            controller.ShowApiError(errorData, way is { ErrorActionType: ErrorActionType.DO_ANY_PROCESSING } ? backToHome : null);
            if (errorData is { WillRetry: true })
                return;
            onFailed();
            if (errorData is { IsCanceled: true } && VeltoSceneManager.GetActiveSceneName() == VeltoSceneManager.OUTGAME_SCENE_NAME)
                backToHome();
        }
    }

    // The loading screen stays where something is still on its way: there is nothing to see behind it yet.
    static void Take(Kernel kernel, ErrorActionType way, Action? retry)
    {
        if (way == ErrorActionType.DO_RETRY && retry is not null)
            ServiceContainer.Instance.Run(TryAgain(kernel, retry));
        else if (way is ErrorActionType.TO_TITLE or ErrorActionType.TO_APP_STORE)
        {
            if (way == ErrorActionType.TO_APP_STORE)
                Screen.OpenInBrowser(VeltoConfig.PLATFORM_STORE_URL);
            VeltoSceneManager.LoadTitleScene();
        }
        else
        {
            kernel.Events.Publish(new LoadingEvent { actionType = LoadingActionType.END });
            if (way == ErrorActionType.RELOAD_CONTENT && kernel.Container.Manager<OutGameViewModel>().First is { } shell)
                kernel.Events.Publish(
                    new ContentChangeEvent
                    {
                        content = shell.CurrentContentsType,
                        nextSubContentData = shell.CurrentContent?.InitSubContentData,
                    }
                );
        }
    }

    // Under the sign that says so: a second tap on what has just failed would do it twice.
    static async Routine TryAgain(Kernel kernel, Action retry)
    {
        using var sign = new ConnectingSign(kernel);
        while (await ServiceKeeper.Trouble() is { } trouble)
            await Answer.Of<bool>(closed => PopupRequests.Alert(kernel, trouble, PopupFooterButtonType.OK, closed));
        retry();
        await Wait.Until(static () => Marlo.MarloClient.Instance.InFlight == 0);
    }

    static void Unblock(EventAggregator events)
    {
        events.Publish(new ConnectingEvent { actionType = LoadingActionType.END });
        events.Publish(new BlockContentClickEvent { block = false });
    }
}
