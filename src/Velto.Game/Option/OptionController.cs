namespace Velto;

/// <summary>Hands each setting to whoever keeps it. What has to do with files and the account: OptionController.Actions.cs.</summary>
public partial class OptionController : OptionControllerBase
{
    public OptionViewModel? Option => OptionViewModelManager.First;

    protected override async Routine OnLoadContent()
    {
        var work = WorkManager.OptionWork;
        work.Init();
        if (Option is not { } settings)
            return;
        settings.AudioData = VeltoUserDataStorageUtility.GetStorage<AudioSettingData>(VeltoMachineStorageKey.SOUND_CONFIG);
        settings.PushData = work.PushNotificationData;
        settings.QualityData = VeltoQualitySettingManager.Instance.CurrentQuality;
        await Wait.Frame;
    }

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();

    protected override void SoundVolumeChange(OptionViewModel viewModel, SoundVolumeChangeEvent arg) =>
        VeltoAudioManager.Instance.UpdateVolume(arg.Type!, arg.Volume, true);

    protected override void VibrationSettingChange(OptionViewModel viewModel, VibrationSettingData arg) =>
        VeltoVibrationManager.Instance.ChangeBattleResultVibrate(arg.IsBattleResultVibrate);

    protected override void PushNotiStateChange(OptionViewModel viewModel, PushNotiChangeEvent arg) =>
        StartRoutine(ExecuteUpdatePushNotiState(arg.Type, arg.IsCheck));

    async Routine ExecuteUpdatePushNotiState(PushNotificationType type, bool allow)
    {
        var work = WorkManager.OptionWork;
        if (!await Call(work, fail => work.ExecuteUpdatePushNotiStatus(type, allow, fail, OnMissionComplete)))
            GetViewModel<OptionViewModel>()?.PushData = work.PushNotificationData;
    }

    protected override void QualitySettingChange(OptionViewModel viewModel, QualitySettingData arg) =>
        StartRoutine(
            this.ChangeQualityInTheDark(
                arg,
                arg.ResolutionSetting == Quality.LOW ? "OPTION_LOW_CONFIRM" : "OPTION_LOW_RELEASE_CONFIRM",
                null
            )
        );

    protected override void ShowQualitySettingPopup(OptionViewModel viewModel) =>
        PopupRequests.PublishPopup<QualitySettingPopupViewModel>(
            Kernel,
            static (_, data) =>
            {
                data.Title = I18nHelper.Get("OPTION_QUALITY");
                data.ButtonType = PopupFooterButtonType.CLOSE;
            },
            onClose: (_, _) => viewModel.QualityData = VeltoQualitySettingManager.Instance.CurrentQuality
        );

    protected override void ShowPhrasePopup(OptionViewModel viewModel) =>
        PopupRequests.PublishPopup<OptionPhrasePopupViewModel>(Kernel, static (_, data) => data.Title = I18nHelper.Get("OPTION_PHRASES"));
}
