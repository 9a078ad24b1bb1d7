namespace Velto;

/// <summary>Colours and character of a hunt's top screen.</summary>
public class EventHuntViewData
{
    public string BgPolygonColorHex { get; set; } = "";
    public string BgSplashColorHex { get; set; } = "";
    public ICharacterData? Character { get; set; }
}
