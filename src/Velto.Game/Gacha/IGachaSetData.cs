namespace Velto;

/// <summary>A draw offer: what can appear and at which prices.</summary>
public interface IGachaSetData
{
    string GachaSetId { get; }
    string ConditionSetId { get; }
    string Name { get; }
    string Description { get; }
    int Priority { get; }
    PointType Type { get; }
    ITermData? Term { get; }
    IGachaData[] GachaList { get; }
    IGachaSetFeatureData[]? FeaturedList { get; }
    Dictionary<Rarity, string>? AppearanceRarityRatioMap { get; }
    Dictionary<Rarity, List<IGachaSetAppearanceData>>? AppearanceRarityMap { get; }
    string NewsUrl { get; }
    string FeatureImageId { get; }
}
