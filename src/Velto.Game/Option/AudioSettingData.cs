namespace Velto;

/// <summary>The player's volumes, 0 to 1.</summary>
public class AudioSettingData
{
    public float seVolume, bgmVolume, voiceVolume;
}
