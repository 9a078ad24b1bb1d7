namespace Velto;

/// <summary>Missions that belong together.</summary>
public interface ITrophyGroupData
{
    string TrophyGroupId { get; }
    TrophyGroupType Type { get; }
    int Order { get; }
    string EventScheduleId { get; }
    string AssetId { get; }
    List<string> Trophies { get; }
    ITermData? Term { get; }
    List<int> FeaturedIndexes { get; }
    List<string> FeaturedMissions { get; }
}
