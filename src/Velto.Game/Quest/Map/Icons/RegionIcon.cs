namespace Velto;

/// <summary>A region on the map of its world.</summary>
public class RegionIcon : MapPlaceIcon
{
    MapConditionalRegionData _data = null!;

    public MapConditionalRegionData Data => _data;

    protected override void OnDisabled() => _nextIcon?.Hide();

    public string GetMapRegionId() => _data.RegionData.MapRegionId;

    public void Setup(MapAnimationContext context, MapConditionalRegionData data)
    {
        var region = data.RegionData;
        _context = context;
        _data = data;
        _name.Text = region.Name;
        AddCount(data.UnClearedQuestCount);
        _button.OnClickHandler = () => context.root.OnGoto?.Invoke(region.MapWorldId, region.MapRegionId, null);
        Object.Position = new(region.Position, 0);
        Object.Active = !data.IsNewOpen;
    }

    public Routine Open() =>
        MapCues.Unveil(Object, SEAudioDefine.MAP_REGION_OPEN, () => Object.Active = true, _data, _context.root.OnUnloackRegion);
}
