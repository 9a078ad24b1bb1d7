namespace Velto;

/// <summary>Loads the account, with which the game begins anew at the title. Who has mistyped something may try again.</summary>
public class OptionPassCodeInputPopupController : OptionPassCodeInputPopupControllerBase
{
    protected override void SetPassword(OptionPassCodeInputPopupViewModel viewModel, string arg) => viewModel.Password = arg;

    protected override void ApplyUserMigration(OptionPassCodeInputPopupViewModel viewModel, string arg) =>
        StartRoutine(LoadAccount(arg, viewModel.Password!));

    async Routine LoadAccount(string userId, string password)
    {
        var error = await this.WaitConnecting<QVX.DTO.Error?>(answered =>
            ServiceContainer.VeltoNativePlatformManager.ApplyAccountMigration(userId, password, _ => answered(null), answered)
        );
        if (error is null)
            PublishSimplePopup(
                static (_, data) =>
                {
                    data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                    data.BodyText = I18nHelper.Get("PASSCODE_INPUT_COMPLETE");
                    data.ButtonType = PopupFooterButtonType.OK;
                },
                onClose: _ => MoveToTitle()
            );
        else
            PublishSimplePopup(
                (_, data) =>
                {
                    data.Title = I18nHelper.Get("PASSCODE_INPUT_ERROR");
                    data.BodyText = I18nHelper.Get(ReasonOf(error));
                    data.ButtonType = PopupFooterButtonType.OK;
                },
                stashCurrentPopup: true
            );
    }

    static string ReasonOf(QVX.DTO.Error error) =>
        error.message switch
        {
            QVX.ErrorCode.Migration.NotFound or QVX.ErrorCode.Migration.VerificationFailed => "PASSCODE_INPUT_ERROR_DESCRIPTION",
            QVX.ErrorCode.Migration.TooManyTries => "PASSCODE_INPUT_TOO_MANY_TRIES",
            QVX.ErrorCode.Storage.Full => "STORAGE_FULL",
            _ => "NETWORK_TIMEOUT",
        };

    void MoveToTitle()
    {
        if (VeltoSceneManager.GetActiveSceneName() == VeltoSceneManager.TITLE_SCENE_NAME && GetViewModel<TitleViewModel>() is { } title)
            title.State = TitleState.RELOADED;
        else
            LoadTitleScene();
    }
}
