namespace Velto;

/// <summary>A volume was moved; the type is the group of sounds.</summary>
public class SoundVolumeChangeEvent
{
    public string? Type;
    public float Volume;
}
