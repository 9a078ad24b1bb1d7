namespace Velto;

/// <summary>Sound, pictures, notices, phrases and account.</summary>
[Family(Loader = "Option", Order = 1)]
public partial class OptionViewModel : ContentViewModel
{
    public partial AudioSettingData? AudioData { get; set; }

    [Bound]
    public partial IUserPushNotificationData? PushData { get; set; }

    [Bound]
    public partial QualitySettingData? QualityData { get; set; }

    [Command]
    public partial void ExecuteShowPhrasePopup();

    [Command]
    public partial void ExecuteShowPassCodeGeneratePopup();

    [Command]
    public partial void ExecuteShowAccountLink();

    [Command]
    public partial void ExecutePushNotiStateChange(PushNotiChangeEvent arg);

    [Command]
    public partial void ExecuteSoundVolumeChange(SoundVolumeChangeEvent arg);

    [Command]
    public partial void ExecuteShowAssetDownloadPopup();

    [Command]
    public partial void ExecuteShowAssetDeletePopup();

    [Command]
    public partial void ExecuteQualitySettingChange(QualitySettingData arg);

    [Command]
    public partial void ExecuteShowQualitySettingPopup();

    [Command]
    public partial void ExecuteVibrationSettingChange(VibrationSettingData arg);
}
