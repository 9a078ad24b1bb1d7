namespace Velto;

/// <inheritdoc cref="IMapWorldData"/>
public class MapWorldData : IMapWorldData
{
    public string MapWorldId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public string ConditionSetId { get; set; } = "";

    public MapWorldData() { }

    public MapWorldData(IMapWorldData? source)
    {
        if (source is null)
            return;
        MapWorldId = source.MapWorldId;
        AssetId = source.AssetId;
        Name = source.Name;
        Description = source.Description;
        ConditionSetId = source.ConditionSetId;
    }

    public override string ToString() =>
        $"[MapWorldData: MapWorldId={MapWorldId}, AssetId={AssetId}, Name={Name}, Description={Description}, "
        + $"ConditionSetId={ConditionSetId}]";
}
