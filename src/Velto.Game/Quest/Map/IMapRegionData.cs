namespace Velto;

/// <summary>A region of a world.</summary>
public interface IMapRegionData
{
    string MapRegionId { get; }
    string MapWorldId { get; }
    string AssetId { get; }
    string Name { get; }
    string Description { get; }
    string ConditionSetId { get; }
    int Order { get; }
    Vector2 Position { get; }
}
