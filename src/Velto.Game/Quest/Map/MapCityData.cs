namespace Velto;

/// <inheritdoc cref="IMapCityData"/>
public class MapCityData : IMapCityData
{
    public string MapCityId { get; set; } = "";
    public string MapRegionId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string ConditionSetId { get; set; } = "";
    public string IconId { get; set; } = "";
    public int Order { get; set; }
    public Vector2 Position { get; set; }
    public Vector2 IconSize { get; set; }

    public MapCityData() { }

    public MapCityData(IMapCityData? source)
    {
        if (source is null)
            return;
        MapCityId = source.MapCityId;
        MapRegionId = source.MapRegionId;
        AssetId = source.AssetId;
        Name = source.Name;
        Description = source.Description;
        ConditionSetId = source.ConditionSetId;
        IconId = source.IconId;
        Order = source.Order;
        Position = source.Position;
        IconSize = source.IconSize;
    }

    public override string ToString() =>
        $"[MapCityData: MapCityId={MapCityId}, MapRegionId={MapRegionId}, AssetId={AssetId}, Name={Name}, "
        + $"Description={Description}, ConditionSetId={ConditionSetId}, IconId={IconId}, Order={Order}, "
        + $"Position={Position}, IconSize={IconSize}]";
}
