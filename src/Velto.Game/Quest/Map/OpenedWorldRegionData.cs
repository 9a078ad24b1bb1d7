namespace Velto;

/// <summary>Tells the player that a region has opened.</summary>
public class OpenedWorldRegionData
{
    public MapConditionalRegionData MapConditionalRegionData { get; set; } = null!;
    public Action<string>? Callback { get; set; }
}
