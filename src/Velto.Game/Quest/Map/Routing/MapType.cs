namespace Velto;

/// <summary>The map's levels, from above.</summary>
[Spare]
public enum MapType
{
    ROOT,
    WORLD,
    REGION,
}
