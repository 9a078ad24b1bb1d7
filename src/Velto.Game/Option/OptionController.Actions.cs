using QVX.DTO;
using SocialAccountLinkState = Velto.VeltoNativePlatformManager.SocialAccountLinkState;

namespace Velto;

public partial class OptionController
{
    const string LINK_TITLE = "LINK_MIGRATION_USER_POPUP_TITLE";
    static VeltoNativePlatformManager Platform => ServiceContainer.VeltoNativePlatformManager;

    void Ask(string titleKey, string bodyKey, string okKey, Action confirmed) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get(titleKey);
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonDatas = PopupFooterButtonElementTypeData.Choice("CANCEL", okKey);
            },
            onClose: isCancel =>
            {
                if (!isCancel)
                    confirmed();
            }
        );

    void Tell(string bodyKey) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = PopupFooterButtonType.OK;
            }
        );

    // ---- what was downloaded

    protected override void ShowAssetDownloadPopup(OptionViewModel viewModel) =>
        Ask(
            "OPTION_ASSET_DOWNLOAD",
            "OPTION_ASSET_DOWNLOAD_BODY",
            "DOWNLOAD",
            () =>
            {
                VeltoActionLogUtil.OptionDLPackageLog(false);
                Download();
            }
        );

    void Download() =>
        StartRoutine(
            StartAllAssetDownload(
                () =>
                {
                    VeltoActionLogUtil.OptionDLPackageLog(true);
                    ShowAllAssetLoadCompletePopup();
                },
                error =>
                    OpenAllAssetsDownloadErrorPopup(
                        error,
                        isCancel =>
                        {
                            if (!isCancel)
                                Download();
                        }
                    )
            )
        );

    protected override void ShowAssetDeletePopup(OptionViewModel viewModel) =>
        Ask(
            "OPTION_ASSET_DELETE",
            "OPTION_ASSET_DELETE_BODY",
            "OK",
            () => StartRoutine(StartAssetDelete(() => Tell("OPTION_ASSET_DELETE_CONFIRM")))
        );

    // ---- the account on another device

    protected override void ShowPassCodeGeneratePopup(OptionViewModel viewModel) =>
        Ask(
            "MODELCHANGE_CONFIRM_TITLE",
            "MODELCHANGE_CONFIRM_BODY",
            "OK",
            () =>
                Platform.GetUserIdHash(
                    hash =>
                    {
                        if (!string.IsNullOrEmpty(hash))
                            PopupRequests.PublishPopup<OptionPassCodeGeneratePopupViewModel>(
                                Kernel,
                                (popup, _) =>
                                {
                                    popup.Id = "PassCodeGeneratePopup";
                                    popup.UserId = hash;
                                }
                            );
                    },
                    error =>
                    {
                        Log.Error($"[OptionController]ModelChangeエラー domain:{error.domain}, code:{error.code}, msg:{error.message}");
                        ShowErrorPopup(
                            I18nHelper.Get("PASSCODE_GENE_ERROR_TITLE"),
                            I18nHelper.Get("PASSCODE_GENE_ERROR_DESCRPITION"),
                            static () => { }
                        );
                    }
                )
        );

    // ---- the link to the games service

    protected override void ShowAccountLink(OptionViewModel viewModel) => StartRoutine(ChangeAccountLink());

    async Routine ChangeAccountLink()
    {
        var (state, error) = await this.WaitConnecting<(SocialAccountLinkState, Error?)>(Platform.FindLink);
        if (error is not null)
        {
            OnGameMigrationError(error);
            return;
        }
        switch (state)
        {
            case SocialAccountLinkState.SAME:
                AskTwice(
                    "ALREADY_LINKED_MIGRATION_USER_POPUP",
                    "REMOVE_MIGRATION_USER_CONFIRM_POPUP",
                    Platform.RemoveMigration,
                    "REMOVE_MIGRATION_COMPLETE"
                );
                break;
            case SocialAccountLinkState.USER_DIFFER:
                AskTwice(
                    "DIFFERENT_USER_LINKED_POPUP",
                    "CREATE_MIGRATION_USER_CONFIRM",
                    Platform.CreateMigration,
                    "LINK_MIGRATION_COMPLETE"
                );
                break;
            case SocialAccountLinkState.NOT_CONNECT:
                AskTwice(
                    "CREATE_MIGRATION_USER_DESCRIPTION",
                    "CREATE_MIGRATION_USER_CONFIRM",
                    Platform.CreateMigration,
                    "LINK_MIGRATION_COMPLETE"
                );
                break;
        }
    }

    void AskTwice(string firstKey, string secondKey, Action<Action?, Action<Error>?> change, string doneKey) =>
        Ask(LINK_TITLE, firstKey, "OK", () => Ask(LINK_TITLE, secondKey, "OK", () => StartRoutine(Change(change, doneKey))));

    async Routine Change(Action<Action?, Action<Error>?> change, string doneKey)
    {
        var error = await this.WaitConnecting<Error?>(answered => change(() => answered(null), answered));
        if (error is null)
            Tell(doneKey);
        else
            OnGameMigrationError(error);
    }

    void OnGameMigrationError(Error error)
    {
        Log.Error($"[OptionController]QVXエラー domain:{error.domain}, code:{error.code}, msg:{error.message}");
        ShowCommonErrorPopup();
    }
}
