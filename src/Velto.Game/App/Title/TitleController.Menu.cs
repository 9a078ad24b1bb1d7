using Vessa;

namespace Velto.App;

public partial class TitleController
{
    async Routine ClearCache()
    {
        var isCancel = await Answer.Of<bool>(closed =>
            PublishSimplePopup(
                (_, data) =>
                {
                    data.Title = I18nHelper.Get("TITLE_CACHE_CLEAR");
                    data.BodyText = I18nHelper.Get("TITLE_CACHE_CELAR_DESCRIPTION");
                    data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                },
                onClose: closed
            )
        );
        if (isCancel)
            return;
        Log.Info("[TitleController] Start ClearCache");
        using (new ConnectingSign(Kernel))
        {
            ServiceContainer.VeltoMasterDataManager.DeleteMasterData();
            await VeltoAssetManager.Instance.CleanCache();
        }
        Log.Info("[TitleController] Complete ClearCache");
    }

    void ShowDownloadAllAssetsConfirmPopup() =>
        Ask("ASSETDL_TITLE", "ASSETDL_DESC", "DOWNLOAD_CANCEL_BUTTON", "DOWNLOAD", () => Run(DownloadAllAssets()));

    async Routine DownloadAllAssets()
    {
        Screen.KeepAwake = true;
        await Cover(TipsCategory.HOME);
        Say(I18nHelper.Get("LOADING_ALLASSETS"));
        if (await Download(VeltoAssetManager.Instance.GetAllAssetBundleNameList()) is { } error)
        {
            Fail(() =>
                OpenPredownloadErrorPopup(
                    error,
                    isCancel =>
                    {
                        if (!isCancel)
                            Run(DownloadAllAssets());
                    }
                )
            );
            return;
        }
        Screen.KeepAwake = false;
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = I18nHelper.Get("COMPLETE_TITLE");
                data.BodyText = I18nHelper.Get("COMPLETE_DOWNLOAD");
                data.ButtonType = PopupFooterButtonType.CLOSE;
            },
            onClose: _ => PublishLoadingEndEvent()
        );
    }

    async Routine OpenHelp()
    {
        if (!await AreServicesHere())
            return;
        PublishPopup<HelpPopupViewModel>(
            (popup, data) =>
            {
                popup.GroupId = VeltoConfig.HELP_QA_URL;
                popup.ContentId = "";
                data.Title = I18nHelper.Get("HELP");
            }
        );
    }

    /// <summary>On a slow machine the title is there before them. The player waits, or reads why they don't come.</summary>
    async Routine<bool> AreServicesHere()
    {
        string? trouble;
        using (new ConnectingSign(Kernel))
            trouble = await ServiceKeeper.Trouble();
        if (trouble is not null)
            OpenError(trouble, PopupFooterButtonType.CLOSE);
        return trouble is null;
    }

    bool OnBackButtonPressed()
    {
        if (
            GetViewModel<ContentBlockViewModel>() is { IsBlocking: true }
            || GetViewModel<LoadingViewModel>() is not { LoadingDisplayData: null, ConnectingDisplayData: null }
        )
            return true;
        if (GetViewModel<PopupManagerViewModel>()?.CurrentPopup is { } popup)
            popup.ExecutePopupBack();
        else
        {
            VeltoAudioManager.Instance.PlaySE(SEAudioDefine.TAP_CACNEL_SE, false);
            Ask("CONFIRM", "QUIT_CONFIRM_MESSAGE", "CANCEL", "OK", () => Engine.Current.Stop());
        }
        return true;
    }

    void Ask(string titleKey, string bodyKey, string cancelKey, string okKey, Action confirmed) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = I18nHelper.Get(titleKey);
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonDatas = PopupFooterButtonElementTypeData.Choice(cancelKey, okKey);
                data.DynamicBgType = DynamicBgType.NONE; // the title stays in sight
            },
            onClose: isCancel =>
            {
                if (!isCancel)
                    confirmed();
            }
        );
}
