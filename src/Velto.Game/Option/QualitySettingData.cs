namespace Velto;

/// <summary>What the player has given up for speed.</summary>
public class QualitySettingData
{
    public Quality ResolutionSetting { get; set; } = Quality.MIDDLE;
    public bool IsLowFrameRate { get; set; }
    public bool IsEffectOff { get; set; }
    public bool IsSpCameraOff { get; set; }
    public bool IsVoiceOff { get; set; }
    public bool IsBGMOff { get; set; }
}
