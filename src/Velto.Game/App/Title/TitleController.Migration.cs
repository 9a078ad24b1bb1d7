using QVX.DTO;
using static Velto.GameState;
using SocialAccountLinkState = Velto.VeltoNativePlatformManager.SocialAccountLinkState;

namespace Velto.App;

/// <remarks>Taking over an account that the player has already.</remarks>
public partial class TitleController
{
    static VeltoNativePlatformManager Platform => ServiceContainer.VeltoNativePlatformManager;

    async Routine StartMigrationProcess()
    {
        if (!await AreServicesHere())
            return;
        var (maintenance, error) = await this.WaitConnecting<(MaintenanceResponseDto?, ErrorData?)>(answered =>
            Works.StartUpWork.Maintenance((response, fault) => answered((response, fault)))
        );
        if (error is null && maintenance?.maintenance is not null)
        {
            OpenMaintenancePopup(maintenance);
            return;
        }
        error ??= await this.WaitConnecting<ErrorData?>(Works.StartUpWork.GetCommonSetting);
        if (error is not null)
        {
            OpenAPIErrorPopup(error);
            return;
        }
        var way = await ShowSelectMigrationPopup();
        if (way == MigrationWay.PassCode)
            PublishPopup<OptionPassCodeInputPopupViewModel>(static (popup, _) => popup.Id = "PassCodeInputPopup");
        else if (way == MigrationWay.LinkedAccount)
            await TakeOverLinkedAccount();
    }

    async Routine TakeOverLinkedAccount()
    {
        var (state, error) = await this.WaitConnecting<(SocialAccountLinkState, Error?)>(Platform.FindLink);
        if (error is not null)
        {
            OnMigrationError(error);
            return;
        }
        switch (state)
        {
            case SocialAccountLinkState.SAME:
                Tell("LINK_MIGRATION_USER_POPUP_TITLE", "ALREADY_MIGRATED_POPUP_ANDROID");
                return;
            case SocialAccountLinkState.NOT_CONNECT:
                Tell("LINK_MIGRATION_USER_POPUP_TITLE", "MIGRATION_USER_NOT_FOUND_POPUP_ANDROID");
                return;
            case SocialAccountLinkState.NONE:
                Log.Error($"[TitleController] SocialAccountLinkState error. LinkState is {state}");
                return;
        }
        // It replaces the account on this machine, so the player is asked twice.
        if (!await Confirmed("MIGRATION_USER_POPUP") || !await Confirmed("MIGRATION_USER_CONFIRM_POPUP"))
            return;
        if (await this.WaitConnecting<Error?>(answered => Platform.ApplyMigration(() => answered(null), answered)) is { } fault)
            OnMigrationError(fault);
        else
        {
            Title?.State = TitleState.RELOADED;
            Tell(null, "APPLY_MIGRATION_COMPLETE");
        }
    }

    enum MigrationWay
    {
        None,
        PassCode,
        LinkedAccount,
    }

    async Routine<MigrationWay> ShowSelectMigrationPopup()
    {
        var way = MigrationWay.None;
        await Answer.Of<bool>(closed =>
            PublishPopup<SelectMigrationPopupViewModel>(
                (popup, data) =>
                {
                    popup.Id = "SelectMigrationPopup";
                    data.Title = I18nHelper.Get("DATA_TAKE_OVER");
                    data.ButtonType = PopupFooterButtonType.CLOSE;
                    popup.OnClickPassCodeButton = () => way = MigrationWay.PassCode;
                    popup.OnClickGameCenterButton = () => way = MigrationWay.LinkedAccount;
                },
                onClose: (_, isCancel) => closed(isCancel)
            )
        );
        return way;
    }

    async Routine<bool> Confirmed(string bodyKey) =>
        !await Answer.Of<bool>(closed =>
            PublishSimplePopup(
                (_, data) =>
                {
                    data.Title = I18nHelper.Get("LINK_MIGRATION_USER_POPUP_TITLE");
                    data.BodyText = I18nHelper.Get(bodyKey);
                    data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                },
                onClose: closed
            )
        );

    void Tell(string? titleKey, string bodyKey) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = PopupFooterButtonType.OK;
                data.SimplePopupType = titleKey is null ? SimplePopupType.SIMPLE_NO_TITLE : SimplePopupType.SIMPLE_TITLE;
                data.Title = titleKey is null ? null : I18nHelper.Get(titleKey);
            }
        );

    void OnMigrationError(Error error)
    {
        Log.Error($"[TitleController]QVXエラー domain:{error.domain}, code:{error.code}, msg:{error.message}");
        if (error.message is VeltoConfig.GAMECENTER_LOGIN_ERROR_MESSAGE or VeltoConfig.GOOGLEPLAY_LOGIN_CANCEL_MESSAGE)
            return; // the player gave up
        if (error.message == QVX.ErrorCode.Migration.VerificationFailed)
            Log.Info("[TitleController] ios GameCenter Signature Expired");
        var reason = error.message switch
        {
            QVX.ErrorCode.Migration.VerificationFailed => "ERROR_RETRY",
            QVX.ErrorCode.Storage.Full => "STORAGE_FULL",
            _ => "UNSPECIFIED_ERROR",
        };
        Tell("SIMPLE_ERROR", reason);
    }
}
