using Vessa;

namespace Velto;

public abstract partial class Controller
{
    /// <summary>Behind the loading screen. The error is null when single files failed but not the download as a whole.</summary>
    protected async Routine StartAllAssetDownload(Action? onComplete, Action<DownloadError?>? onError)
    {
        Screen.KeepAwake = true;
        await Cover();
        var works = GameState.Works;
        var all = VeltoAssetManager.Instance.GetAllAssetBundleNameList();
        var cleared = works.UserQuestDataManager.GetAllDataList().FindAll(static quest => quest is { Type: QuestType.ADV, IsClear: true });
        var open = works.EventScheduleDataManager.GetOpenEventListWithReceiptTerm();
        var wanted = await Workers.Run(() => FullDownload.Choose(all, cleared.Select(static quest => quest.QuestId), open));

        LoadingVM?.CurrentStatusMessage = I18nHelper.Get("LOADING_ALLASSETS");
        var (isError, error) = await Answer.Of<(bool, DownloadError?)>(answered =>
            VeltoAssetManager.Instance.PreDownload(
                wanted,
                errors => answered((errors is { Count: > 0 }, null)),
                fatal => answered((true, fatal))
            )
        );
        this.PublishLoadingEndEvent();
        if (isError)
            onError?.Invoke(error);
        else
            onComplete?.Invoke();
        Screen.KeepAwake = false;
    }

    /// <summary>Deletes what has not been used for ten days.</summary>
    protected async Routine StartAssetDelete(Action? onComplete)
    {
        Screen.KeepAwake = true;
        await Cover();
        await VeltoAssetManager.Instance.DeleteExpiredCaches();
        this.PublishLoadingEndEvent();
        onComplete?.Invoke();
        Screen.KeepAwake = false;
    }

    async Routine Cover() => await Answer.To(shown => this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.HOME, shown, ""));

    protected void ShowAllAssetLoadCompletePopup(Action? onClose = null) =>
        ShowSimplePopup(I18nHelper.Get("COMPLETE_TITLE"), I18nHelper.Get("COMPLETE_DOWNLOAD"), SimplePopupType.SIMPLE_TITLE, onClose);

    protected void ShowAssetDeleteCompletePopup(Action? onClose = null) => ShowAllAssetLoadCompletePopup(onClose);

    /// <param name="onClose">Learns whether the player gave up.</param>
    protected void OpenAllAssetsDownloadErrorPopup(DownloadError? downloadError, Action<bool>? onClose) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = I18nHelper.Get("ERROR_COMMON_TITLE");
                data.BodyText = GetVessaErrorMessage(downloadError);
                data.ButtonType = IsPopupButtonTypeClosed(downloadError) ? PopupFooterButtonType.CLOSE : PopupFooterButtonType.CONFIRM_OK;
            },
            onClose: onClose
        );

    public static string GetVessaErrorMessage(DownloadError? error) =>
        error?.Code switch
        {
            DownloadErrorCode.NetworkCommunication => I18nHelper.Get("VESSA_COMMUNICATION"),
            DownloadErrorCode.IOStorageFull => I18nHelper.Get("VESSA_STORAGE_FULL"),
            DownloadErrorCode.NetworkNotFound => I18nHelper.Get("VESSA_NETWORK_NOT_FOUND", ClientErrorCode.VSX_ERROR_UPDATE_DB),
            _ when error.CanRetry => I18nHelper.Get("VESSA_TIMEOUT"),
            _ => I18nHelper.Get("ERROR_COMMON_MESSAGE", ClientErrorCode.VSX_ERROR_UPDATE_DB),
        };

    /// <summary>Trying again would not help, so the player is not asked.</summary>
    public static bool IsPopupButtonTypeClosed(DownloadError? error) => !error.CanRetry;
}
