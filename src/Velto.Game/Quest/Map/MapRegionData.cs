namespace Velto;

/// <inheritdoc cref="IMapRegionData"/>
public class MapRegionData : IMapRegionData
{
    public string MapRegionId { get; set; } = "";
    public string MapWorldId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string ConditionSetId { get; set; } = "";
    public int Order { get; set; }
    public Vector2 Position { get; set; }

    public MapRegionData() { }

    public MapRegionData(IMapRegionData? source)
    {
        if (source is null)
            return;
        MapRegionId = source.MapRegionId;
        MapWorldId = source.MapWorldId;
        AssetId = source.AssetId;
        Name = source.Name;
        Description = source.Description;
        ConditionSetId = source.ConditionSetId;
        Order = source.Order;
        Position = source.Position;
    }

    public override string ToString() =>
        $"[MapRegionData: MapRegionId={MapRegionId}, MapWorldId={MapWorldId}, AssetId={AssetId}, Name={Name}, "
        + $"Description={Description}, ConditionSetId={ConditionSetId}, Order={Order}, Position={Position}]";
}
