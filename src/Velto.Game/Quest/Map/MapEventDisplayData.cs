namespace Velto;

/// <summary>The map's button for events.</summary>
public class MapEventDisplayData
{
    public int EventCount { get; set; }
    public bool IsGuerrilla { get; set; }
}
