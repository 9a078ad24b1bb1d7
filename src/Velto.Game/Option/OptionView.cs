namespace Velto;

/// <summary>All settings on one page. Each counts from the moment of its change.</summary>
public class OptionView
    : OptionViewBase,
        ISoundSettingAction,
        IPushNotificationSettingAction,
        IChatPhraseSettingAction,
        IPassCodeSettingAction,
        IAccountLinkSettingAction
{
    [Scene]
    SoundSettingView _sound;

    [Scene]
    PushNotificationSettingView _push;

    [Scene]
    ChatPhraseSettingView _chat;

    [Scene]
    PassCodeSettingView _passcode;

    [Scene]
    AccountLinkSettingView _accountLink;

    [Scene]
    PageTitle _title;

    [Scene]
    VeltoButtonBase _download,
        _deleteAsset;

    [Scene]
    QualitySettingView _quality;

    [Scene]
    VibrationSettingView _vibration;

    protected override Routine OnLoadContentView()
    {
        var settings = Option!;
        _sound.Init(settings.AudioData, this);
        _chat.Init(this);
        _title.SetTitle(I18nHelper.Get("OPTION"));
        _download.OnClickHandler = ExecuteShowAssetDownloadPopup;
        _deleteAsset.OnClickHandler = ExecuteShowAssetDeletePopup;
        _quality.Init(settings.QualityData!, ExecuteQualitySettingChange, ExecuteShowQualitySettingPopup);
        _vibration.Init(ExecuteVibrationSettingChange);
        _passcode.Init(this);
        _accountLink.Init(this);
        return base.OnLoadContentView();
    }

    protected override void QualityDataChanged(QualitySettingData? value) => _quality.OnChangeData(value);

    public void UpdateVolume(string type, float volume) => ExecuteSoundVolumeChange(new() { Type = type, Volume = volume });

    public void OnChangeState(PushNotificationType type, bool isCheck) =>
        ExecutePushNotiStateChange(new() { Type = type, IsCheck = isCheck });

    public void ShowPhrasePopup() => ExecuteShowPhrasePopup();

    public void ShowGeneratePopup() => ExecuteShowPassCodeGeneratePopup();

    public void ShowAccountLink() => ExecuteShowAccountLink();

    protected override void PushDataChanged(IUserPushNotificationData? value)
    {
        if (value is not null)
            _push.Init(value, this);
    }
}
