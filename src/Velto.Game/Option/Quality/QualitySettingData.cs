namespace Velto;

/// <summary>The player's choices between a good picture and a fast one.</summary>
public sealed class QualitySettingData
{
    public bool IsEffectOff;
    public bool IsVoiceOff;
    public Quality ResolutionSetting;
    public bool IsLowFrameRate;
    public bool IsSpCameraOff;
    public bool IsBGMOff;

    bool IsAllOff => IsEffectOff && IsVoiceOff && IsLowFrameRate && IsSpCameraOff && IsBGMOff;
    bool IsAnyOff => IsEffectOff || IsVoiceOff || IsLowFrameRate || IsSpCameraOff || IsBGMOff;

    public bool IsAllLowSetting => IsAllOff && ResolutionSetting == Quality.LOW;
    public bool IsAnyLowSetting => IsAnyOff || ResolutionSetting == Quality.LOW;

    public QualitySettingData Clone() => (QualitySettingData)MemberwiseClone();
}
