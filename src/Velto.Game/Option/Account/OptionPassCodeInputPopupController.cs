namespace Velto;

/// <summary>Loads the account; either way the game begins anew at the title.</summary>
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
            End(null, "PASSCODE_INPUT_COMPLETE", TitleState.RELOADED);
        else
            End("PASSCODE_INPUT_ERROR", ReasonOf(error), TitleState.LOAD_NEXT_SCENE_PROCESS_ERROR); // the account is still the same
    }

    static string ReasonOf(QVX.DTO.Error error) =>
        error.message switch
        {
            QVX.ErrorCode.Migration.NotFound or QVX.ErrorCode.Migration.VerificationFailed => "PASSCODE_INPUT_ERROR_DESCRIPTION",
            QVX.ErrorCode.Migration.TooManyTries => "PASSCODE_INPUT_TOO_MANY_TRIES",
            _ => "NETWORK_TIMEOUT",
        };

    void End(string? titleKey, string bodyKey, TitleState state) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.BodyText = I18nHelper.Get(bodyKey);
                data.ButtonType = PopupFooterButtonType.OK;
                (data.SimplePopupType, data.Title) = titleKey is null
                    ? (SimplePopupType.SIMPLE_NO_TITLE, null)
                    : (SimplePopupType.SIMPLE_TITLE, I18nHelper.Get(titleKey));
            },
            onClose: _ => MoveToTitle(state)
        );

    void MoveToTitle(TitleState state)
    {
        if (VeltoSceneManager.GetActiveSceneName() == VeltoSceneManager.TITLE_SCENE_NAME && GetViewModel<TitleViewModel>() is { } title)
            title.State = state;
        else
            LoadTitleScene();
    }
}
