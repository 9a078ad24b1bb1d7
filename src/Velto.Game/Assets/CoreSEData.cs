namespace Velto;

/// <summary>A sound that an effect or a motion plays.</summary>
public class CoreSEData
{
    public string seId = "";

    /// <summary>In seconds.</summary>
    public float delay;
    public int priority = 5;
}
