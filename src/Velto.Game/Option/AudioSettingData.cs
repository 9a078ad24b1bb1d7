namespace Velto;

/// <summary>The player's volumes, from 0 to 1.</summary>
public sealed class AudioSettingData
{
    public float seVolume = 0.5f;
    public float bgmVolume = 0.5f;
    public float voiceVolume = 0.5f;

    /// <summary>What is neither voice nor sound effect is music.</summary>
    public AudioSettingData UpdateVolumeData(string? type, float volume)
    {
        if (type == "Voice")
            voiceVolume = volume;
        else if (type == "SE")
            seVolume = volume;
        else
            bgmVolume = volume;
        return this;
    }

    public override string ToString() =>
        FormattableString.Invariant($"[AudioSettingData: Se={seVolume}, Bgm={bgmVolume}, Voice={voiceVolume}]");
}
