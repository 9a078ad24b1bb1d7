namespace Velto;

/// <summary>A world of the map.</summary>
public interface IMapWorldData
{
    string MapWorldId { get; }
    string AssetId { get; }
    string Name { get; }
    string Description { get; }
    string ConditionSetId { get; }
}
