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
            if ((errorData is null ? ApiErrorUtility.GetErrorHandlingData((string?)null) : ApiErrorUtility.GetErrorHandlingData(errorData)) is not { } way) return;
            Log.Warn($"A call failed: {way.ErrorCode} {errorData?.StatusCode} {errorData?.ErrorMessage}");
            PopupRequests.PublishSimplePopup(controller.Kernel, (_, data) =>
            {
                (data.Title, data.BodyText) = (I18nHelper.Get("ERROR_COMMON_TITLE"), ApiErrorUtility.GetVeltoErrorCodeToCreateMessage(way, errorData?.ErrorResponse));
                data.SimplePopupType = way.ErrorTitleFormatType == ErrorTitleFormatType.HIDE ? SimplePopupType.SIMPLE_NO_TITLE : SimplePopupType.SIMPLE_CAUTION;
                (data.ButtonType, data.DisableCloseButton) = (PopupFooterButtonType.OK, true);
            }, false, _ =>
            {
                Unblock(events);
                events.Publish(new LoadingEvent { actionType = LoadingActionType.END });
                controller.Take(way.ErrorActionType, errorData);
                if (way.ErrorActionType is not (ErrorActionType.TO_TITLE or ErrorActionType.DO_RETRY)) events.Publish(new PopStashedPopupEvent { IsPopupStash = true });
                onClosed.SafeInvoke();
            });
        }

        void Take(ErrorActionType way, ErrorData? errorData)
        {
            switch (way)
            {
                case ErrorActionType.DO_RETRY: errorData?.Retry.SafeInvoke(); break;
                case ErrorActionType.TO_TITLE: VeltoSceneManager.LoadTitleScene(); break;
                case ErrorActionType.TO_APP_STORE:
                    Screen.OpenInBrowser(VeltoConfig.PLATFORM_STORE_URL);
                    VeltoSceneManager.LoadTitleScene();
                    break;
                case ErrorActionType.RELOAD_CONTENT when controller.Kernel.Container.Manager<OutGameViewModel>().First is { } shell:
                    controller.Kernel.Events.Publish(new ContentChangeEvent { content = shell.CurrentContentsType, nextSubContentData = shell.CurrentContent?.InitSubContentData });
                    break;
            }
        }
    }

    static void Unblock(EventAggregator events)
    {
        events.Publish(new ConnectingEvent { actionType = LoadingActionType.END });
        events.Publish(new BlockContentClickEvent { block = false });
    }
}
