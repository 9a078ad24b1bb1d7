/*
 * Closes the first day: the end popup, the optional tweet with its gift, and the choice between
 * downloading everything and going on with the minimum. The close callback of one popup starts the
 * next, so the flow lives in callbacks and keeps no state here. The short way and the tweet's both
 * lead to StartAllAssetDownloadSection, and from there to OnTutorialEnd, which frees the footer
 * and opens Home.
 */
namespace Velto;

public partial class TutorialController
{
    static string TWITTER_URL_FORMAT => DeploymentSettings.Get("TWITTER_HOST", VeltoUrlConfig.PAGE_URL) + "/intent/tweet?text={0}";

    protected override void ShowTutorialEndPopoup(TutorialViewModel viewModel)
    {
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get("TUTORIAL_END_POPUP_TITLE");
                data.BodyText = I18nHelper.Get("TUTORIAL_END_POPUP_BODY");
                data.ButtonType = PopupFooterButtonType.OK;
                data.DisableCloseButton = true;
            },
            onClose: _ =>
            {
                if (VeltoCommonSetting.tutorial_tweet.ENABLE)
                    ShowTwitterCampaignPopup();
                else
                    StartAllAssetDownloadSection();
            }
        );
        // Stands outside onClose, so the step is reported without waiting for the player to close
        // the popup.
        Finish(TutorialProgress.END_HOME);
        VeltoAdTrackingManager.SendFinishTutorialLTV();
    }

    // ---- telling others

    void ShowTwitterCampaignPopup() =>
        PopupRequests.PublishPopup<TwitterCampaignPopupViewModel>(
            Kernel,
            static (popup, data) =>
            {
                popup.Description = I18nHelper.Get("TWITTER_CAMPAIGN_DESCRIPTION", VeltoCommonSetting.tutorial_tweet.STONE);
                data.ButtonDatas = PopupFooterButtonElementTypeData.Choice("NO", "YES");
            },
            onClose: (_, canceled) =>
            {
                if (canceled)
                    StartAllAssetDownloadSection();
                else
                    ShowTwitterPostPopup();
            }
        );

    void ShowTwitterPostPopup()
    {
        // No template list, an empty list and an empty text all fall back to the default message.
        var text = Work.TweetTemplates is { Count: > 0 } texts ? Chance.Of(texts) : null;
        if (string.IsNullOrEmpty(text))
            text = I18nHelper.Get("TWITTER_DEFAULT_MESSAGE");
        // The text becomes part of a query string and must be escaped: "a&b" goes in as "a%26b",
        // else the ampersand would end the text parameter.
        this.ShowSimpleWebViewPopup(
            string.Format(TWITTER_URL_FORMAT, Uri.EscapeDataString(text)),
            I18nHelper.Get("TWITTER_WEBVIEW_TITLE"),
            OnTwitterPostPopupCloseed,
            isOtherDomain: true
        );
    }

    void OnTwitterPostPopupCloseed()
    {
        // The matching end event comes from StartAllAssetDownloadSection, which is handed on both
        // for success and for an error that the player can stay with.
        this.PublishConnectingStartEvent();
        // A gift that is refused must not leave the footer locked.
        Work.ExecuteCampaignTweet(
            StartAllAssetDownloadSection,
            error => ShowErrorAndStay(error, StartAllAssetDownloadSection),
            OnMissionComplete
        );
    }

    // ---- everything, or just enough

    void StartAllAssetDownloadSection()
    {
        this.PublishConnectingEndEvent();
        VeltoActionLogUtil.TutorialFullDLPackageLog(null);
        AskAboutDownload(
            "DL_ALL",
            "TUTORIAL_ALL_ASSET_DOWNLOAD_POPUP_BODY",
            PopupFooterButtonElementTypeData.Choice("DOWNLOAD_MAX_BUTTON", "DOWNLOAD_MINIMUM_BUTTON"),
            canClose: false,
            wantsAll =>
            {
                // The flag is true for the first button of the pair, which in the other popups
                // means cancel. Here that button is DOWNLOAD_MAX_BUTTON, so true means everything;
                // swapping the buttons would swap the two outcomes.
                if (wantsAll)
                    ConfirmAllAssetDownload();
                else
                    EndWithMinimum();
            }
        );
    }

    void ConfirmAllAssetDownload() =>
        AskAboutDownload(
            "ASSETDL_TITLE",
            "TUTORIAL_ALL_ASSET_DOWNLOAD_CONFIRM_POPUP_BODY",
            PopupFooterButtonElementTypeData.Choice("CANCEL", "DOWNLOAD_MAX_BUTTON"),
            canClose: true,
            canceled =>
            {
                // Cancelling goes back to the first question, which has no close button, so the
                // player must still choose.
                if (canceled)
                    StartAllAssetDownloadSection();
                else
                    _StartAllAssetDownload();
            }
        );

    void _StartAllAssetDownload()
    {
        // Logged false at the start and true on completion, so a download that fails leaves only
        // the false entry.
        VeltoActionLogUtil.TutorialFullDLPackageLog(false);
        StartRoutine(
            StartAllAssetDownload(
                () =>
                {
                    VeltoActionLogUtil.TutorialFullDLPackageLog(true);
                    ShowAllAssetLoadCompletePopup(OnTutorialEnd);
                },
                error =>
                    OpenAllAssetsDownloadErrorPopup(
                        error,
                        canceled =>
                        {
                            // Giving up after a failed download ends the tutorial with the minimum
                            // instead of asking again; otherwise the whole download starts over
                            // and logs its start once more.
                            if (canceled)
                                EndWithMinimum();
                            else
                                _StartAllAssetDownload();
                        }
                    )
            )
        );
    }

    void EndWithMinimum()
    {
        VeltoActionLogUtil.TutorialPartialDLPackageLog(true);
        OnTutorialEnd();
    }

    void OnTutorialEnd()
    {
        // The footer is released before Home opens; without a FooterTutorialView both calls are
        // skipped.
        FooterTutorialView.Instance?.UnBlockFooterTap();
        FooterTutorialView.Instance?.ResetButtonAction();
        Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
    }

    void AskAboutDownload(
        string titleKey,
        string bodyKey,
        List<PopupFooterButtonElementTypeData> buttons,
        bool canClose,
        Action<bool> onClose
    ) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get(titleKey);
                data.BodyText = I18nHelper.Get(bodyKey, I18nHelper.Get("ASSETDL_DL_SIZE"));
                data.ButtonDatas = buttons;
                data.DisableCloseButton = !canClose;
            },
            onClose: onClose
        );
}
