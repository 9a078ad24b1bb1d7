namespace Velto;

/// <summary>A place of a region where quests are found.</summary>
public interface IMapCityData
{
    string MapCityId { get; }
    string MapRegionId { get; }
    string AssetId { get; }
    string Name { get; }
    string Description { get; }
    string ConditionSetId { get; }
    string IconId { get; }
    int Order { get; }
    Vector2 Position { get; }
    Vector2 IconSize { get; }
}
