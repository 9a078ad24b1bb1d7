namespace Velto;

/// <summary>Which sounds of a skill's setting are loaded, and for which area.</summary>
public class LoadSeInfo
{
    /// <summary>Sounds below it are left out.</summary>
    public int priority;
    public VeltoAudioManager.AudioTag audioTag;

    /// <summary>Gets the name, the part done, and whether it worked.</summary>
    public Action<string, float, bool>? onLoadComplete;
}
