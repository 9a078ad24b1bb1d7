namespace Velto;

/// <summary>Each choice between a good picture and a fast one by itself.</summary>
public class QualitySettingPopupContent : Component
{
    [Scene]
    QualitySettingButtonGroup _frameRateGroup,
        _resolutionGroup,
        _bgmGroup,
        _voiceGroup,
        _effectGroup;

    public void Setup(
        Action<Quality> onResolutionChanged,
        Action<bool> onFrameRateChanged,
        Action<bool> onBGMChanged,
        Action<bool> onVoiceChanged,
        Action<bool> onEffectChanged
    )
    {
        var now = VeltoQualitySettingManager.Instance.CurrentQuality;
        _frameRateGroup.Setup(now.IsLowFrameRate, onFrameRateChanged);
        _resolutionGroup.Setup(now.ResolutionSetting == Quality.LOW, isLow => onResolutionChanged(isLow ? Quality.LOW : Quality.MIDDLE));
        _voiceGroup.Setup(now.IsVoiceOff, onVoiceChanged);
        _effectGroup.Setup(now.IsEffectOff, onEffectChanged);
        _bgmGroup.Setup(now.IsBGMOff, onBGMChanged);
    }
}
