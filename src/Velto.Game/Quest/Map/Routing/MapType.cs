namespace Velto;

/// <summary>The map's levels, from above.</summary>
public enum MapType
{
    ROOT,
    WORLD,
    REGION,
}
