namespace Velto;

/// <summary>Registers the chosen password and shows once more what has to be written down.</summary>
public class OptionPassCodeGeneratePopupController : OptionPassCodeGeneratePopupControllerBase
{
    protected override void UpdatePassword(OptionPassCodeGeneratePopupViewModel viewModel, string arg) => viewModel.Password = arg;

    protected override void Applied(OptionPassCodeGeneratePopupViewModel viewModel, Action<bool> arg) =>
        StartRoutine(Register(viewModel.UserId!, viewModel.Password!, arg));

    async Routine Register(string userId, string password, Action<bool> onClose)
    {
        var error = await this.WaitConnecting<QVX.DTO.Error?>(answered =>
            ServiceContainer.VeltoNativePlatformManager.CreateAccountMigration(userId, password, _ => answered(null), answered)
        );
        if (error is not null)
        {
            Log.Error($"[OptionController]CreateAccountMigrationエラー domain:{error.domain}, code:{error.code}, msg:{error.message}");
            ShowErrorPopup(I18nHelper.Get("SIMPLE_ERROR"), I18nHelper.Get("UNSPECIFIED_ERROR_TITLE"), static () => { });
            return;
        }
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get("MODELCHANGE_CONFIRM_TITLE");
                data.BodyText = I18nHelper.Get("MODELCHANGE_COMPLETE", userId, password) + I18nHelper.Get("MODELCHANGE_ATTENTION");
                data.ButtonType = PopupFooterButtonType.OK;
            },
            onClose: onClose
        );
    }
}
