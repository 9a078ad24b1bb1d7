using Vessa;

namespace Velto.App;

public partial class TitleController
{
    const string QVX_ERROR_USER_NOT_FOUND = "user.notFound";

    void OpenAPIErrorPopup(ErrorData errorData)
    {
        var layout = SimplePopupType.SIMPLE_TITLE;
        var message = "";
        if (!errorData.IsInternetReachable || errorData.IsTimeout || errorData.StatusCode == 0)
            message = I18nHelper.Get("NETWORK_NOT_REACHABLE");
        else if (errorData.ErrorResponse is { } response)
        {
            if (response.code == "marlo.version.updateRequired")
            {
                OpenForceUpdatePopup();
                return;
            }
            if (response.code == "master.version")
                layout = SimplePopupType.SIMPLE_NO_TITLE;
            message = ErrorResponseToMessage(response);
        }
        if (string.IsNullOrEmpty(message))
            message = I18nHelper.Get("ERROR_COMMON_MESSAGE", $"status.code.{errorData.StatusCode}");
        OpenError(message, PopupFooterButtonType.CLOSE, layout: layout);
    }

    static string? ErrorResponseToMessage(ErrorResponseDto errorResponse) =>
        errorResponse.code switch
        {
            null or "" => null,
            "user.banned" => I18nHelper.Get("USER_BANNED"),
            "user.limit_of_registration" => I18nHelper.Get("USER_LIMIT_OF_REGISTRATION"),
            "master.version" => I18nHelper.Get("MASTER_VERSION"),
            "maintenance.under_maintenance" => I18nHelper.Get("MAINTENANCE_UNDER_MAINTENANCE"), // it began after the title had asked
            QVX.ErrorCode.Storage.Full => I18nHelper.Get("STORAGE_FULL"),
            _ => I18nHelper.Get("ERROR_COMMON_MESSAGE", errorResponse.id),
        };

    void OpenForceUpdatePopup() =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.OK;
                data.DisableCloseButton = true;
                data.BodyText = I18nHelper.Get("MARLO_VERSION_UPDATEREQUIRED", VeltoConfig.PLATFORM_STORE_NAME);
            },
            onClose: static _ => Screen.OpenInBrowser(VeltoConfig.PLATFORM_STORE_URL)
        );

    void OpenLoginErrorPopup(ErrorData errorData)
    {
        if (errorData.QVXError is not { } error)
            OpenAPIErrorPopup(errorData);
        else
            OpenError(
                I18nHelper.Get(
                    error.message switch
                    {
                        QVX_ERROR_USER_NOT_FOUND => "QVX_USER_NOT_FOUND",
                        QVX.ErrorCode.Storage.Full => "STORAGE_FULL",
                        _ => "QVX_COMMON_ERROR",
                    }
                ),
                PopupFooterButtonType.CLOSE
            );
    }

    void AskToBeginAnew() =>
        OpenError(
            I18nHelper.Get("PROGRESS_LOST", I18nHelper.Get("DATA_TAKE_OVER")),
            PopupFooterButtonType.YES_NO,
            isCancel =>
            {
                if (!isCancel)
                    QVX.LostProgress.Settle();
                RetryUnless(isCancel);
            }
        );

    void OpenUpdateVessaDbErrorPopup(DownloadError downloadError, Action<bool> onClose) =>
        OpenError(
            Controller.GetVessaErrorMessage(downloadError),
            Controller.IsPopupButtonTypeClosed(downloadError) ? PopupFooterButtonType.CLOSE : PopupFooterButtonType.CONFIRM_OK,
            onClose
        );

    void OpenPredownloadErrorPopup(DownloadError error, Action<bool> onClose) =>
        OpenError(
            error.Code == DownloadErrorCode.IOStorageFull ? Controller.GetVessaErrorMessage(error) : I18nHelper.Get("RETRY_DESC"),
            PopupFooterButtonType.CONFIRM_OK,
            onClose
        );

    void OpenError(
        string message,
        PopupFooterButtonType buttons,
        Action<bool>? onClose = null,
        SimplePopupType layout = SimplePopupType.SIMPLE_TITLE
    ) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = layout;
                data.Title = I18nHelper.Get("ERROR_COMMON_TITLE");
                data.BodyText = message;
                data.ButtonType = buttons;
            },
            onClose: onClose
        );

    void OpenMaintenancePopup(MaintenanceResponseDto mainteInfo) =>
        PublishPopup<MaintenancePopupViewModel>(
            (popup, _) =>
            {
                var notice = mainteInfo.maintenance;
                popup.Id = "MaintenancePopupView";
                popup.Content = notice.content;
                popup.Message = notice.message;
                popup.Start = DateUtils.ToDateTime(notice.term.start, true);
                popup.End = DateUtils.ToDateTime(notice.term.end, true);
            }
        );
}
