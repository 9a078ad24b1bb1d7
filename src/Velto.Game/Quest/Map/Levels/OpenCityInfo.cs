namespace Velto;

/// <summary>A town whose opening is about to be shown.</summary>
public class OpenCityInfo
{
    public required SceneObject iconAnchor;
    public required CityIcon cityIcon;
}
