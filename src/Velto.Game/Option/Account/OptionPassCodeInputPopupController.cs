namespace Velto;

/// <summary>Loads the account, with which the game begins anew at the title.</summary>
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
            Tell(null, "PASSCODE_INPUT_COMPLETE", stashCurrentPopup: false, MoveToTitle);
        else
            Tell("PASSCODE_INPUT_ERROR", ReasonOf(error), stashCurrentPopup: true, null); // one wrong letter, and he would type it all again
    }

    static string ReasonOf(QVX.DTO.Error error) =>
        error.message switch
        {
            QVX.ErrorCode.Migration.NotFound or QVX.ErrorCode.Migration.VerificationFailed => "PASSCODE_INPUT_ERROR_DESCRIPTION",
            QVX.ErrorCode.Migration.TooManyTries => "PASSCODE_INPUT_TOO_MANY_TRIES",
            _ => "NETWORK_TIMEOUT",
        };

    void Tell(string? titleKey, string bodyKey, bool stashCurrentPopup, Action? onClose) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = PopupFooterButtonType.OK;
                (data.SimplePopupType, data.Title) = titleKey is null
                    ? (SimplePopupType.SIMPLE_NO_TITLE, null)
                    : (SimplePopupType.SIMPLE_TITLE, I18nHelper.Get(titleKey));
            },
            stashCurrentPopup,
            _ => onClose.SafeInvoke()
        );

    void MoveToTitle()
    {
        if (VeltoSceneManager.GetActiveSceneName() == VeltoSceneManager.TITLE_SCENE_NAME && GetViewModel<TitleViewModel>() is { } title)
            title.State = TitleState.RELOADED;
        else
            LoadTitleScene();
    }
}
