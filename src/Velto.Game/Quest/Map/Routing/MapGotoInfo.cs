namespace Velto;

/// <summary>A move on the map, or one hop of it.</summary>
public class MapGotoInfo(MapInfo currentInfo, MapInfo gotoInfo)
{
    public MapInfo currentInfo = currentInfo;
    public MapInfo gotoInfo = gotoInfo;

    public MapGotoInfo Clone() => new(currentInfo.Clone(), gotoInfo.Clone());
}
