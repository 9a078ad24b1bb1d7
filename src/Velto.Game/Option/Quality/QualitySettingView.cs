namespace Velto;

/// <summary>One check box for everything that spares the device, and the way to each of them.</summary>
public class QualitySettingView : Component
{
    const float PARTLY = 0.3f;

    [Scene]
    LabeledCheckBox _qualityCheck;

    [Scene]
    VeltoButtonBase _settingButton;
    Action<QualitySettingData>? _onChanged;

    public void Init(QualitySettingData data, Action<QualitySettingData> onChanged, Action onClicked)
    {
        _onChanged = onChanged;
        _qualityCheck.Setup(data.IsAnyLowSetting, OnChangeQuality);
        _settingButton.OnClickHandler = onClicked;
        OnChangeData(data);
    }

    public void OnChangeData(QualitySettingData? data)
    {
        if (data is null)
            return;
        _qualityCheck.SetSelected(data.IsAnyLowSetting);
        _qualityCheck.SetMarkAlpha(data.IsAnyLowSetting && !data.IsAllLowSetting ? PARTLY : 1);
    }

    void OnChangeQuality(bool isLow)
    {
        _qualityCheck.SetMarkAlpha(1);
        _onChanged?.Invoke(
            new()
            {
                ResolutionSetting = isLow ? Quality.LOW : Quality.MIDDLE,
                IsLowFrameRate = isLow,
                IsEffectOff = isLow,
                IsSpCameraOff = isLow,
                IsVoiceOff = isLow,
                IsBGMOff = isLow,
            }
        );
    }
}
