namespace Velto;

/// <inheritdoc cref="IGachaSetData"/>
public class GachaSetData : IGachaSetData
{
    public string GachaSetId { get; set; } = "";
    public string ConditionSetId { get; set; } = "";
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public int Priority { get; set; }
    public PointType Type { get; set; }
    public ITermData? Term { get; set; }
    public IGachaData[] GachaList { get; set; } = [];
    public IGachaSetFeatureData[]? FeaturedList { get; set; }
    public Dictionary<Rarity, string>? AppearanceRarityRatioMap { get; set; }
    public Dictionary<Rarity, List<IGachaSetAppearanceData>>? AppearanceRarityMap { get; set; }
    public string NewsUrl { get; set; } = "";
    public string FeatureImageId { get; set; } = "";

    public GachaSetData() { }

    public GachaSetData(IGachaSetData? source)
    {
        if (source is null)
            return;
        GachaSetId = source.GachaSetId;
        ConditionSetId = source.ConditionSetId;
        Name = source.Name;
        Description = source.Description;
        Priority = source.Priority;
        Type = source.Type;
        Term = new TermData(source.Term);
        GachaList = [.. source.GachaList];
        FeaturedList = source.FeaturedList is null ? null : [.. source.FeaturedList.Select(each => new GachaSetFeatureData(each))];
        AppearanceRarityRatioMap = source.AppearanceRarityRatioMap is null ? null : new(source.AppearanceRarityRatioMap);
        AppearanceRarityMap = source.AppearanceRarityMap is null ? null : new(source.AppearanceRarityMap);
        NewsUrl = source.NewsUrl;
        FeatureImageId = source.FeatureImageId;
    }

    public override string ToString() =>
        $"GachaSetData: [GachaSetId={GachaSetId}, Name={Name}, Priority={Priority}, Type={Type}, Term={Term}, "
        + $"GachaList={string.Concat(GachaList?.Select(gacha => gacha + ", ") ?? [])}, FeaturedList={FeaturedList}, "
        + $"AppearanceRarityRatioMap={AppearanceRarityRatioMap}, AppearanceRarityMap={AppearanceRarityMap}, "
        + $"NewsUrl={NewsUrl}]";
}
