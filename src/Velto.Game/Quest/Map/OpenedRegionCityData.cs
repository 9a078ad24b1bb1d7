namespace Velto;

/// <summary>Tells the player that a place has opened.</summary>
public class OpenedRegionCityData
{
    public MapConditionalCityData MapConditionalCityData { get; set; } = null!;
    public Action<string>? Callback { get; set; }
}
