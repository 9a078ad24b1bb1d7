using static Velto.GameState;

namespace Velto;

/// <summary>What loading screens tell the player, by occasion.</summary>
public class TipsDataManager : AbsCachedDictionaryDataManager<string, ITipsData>
{
    ILookup<TipsCategory, ITipsData>? _cachedTipsCategoryDataMap;

    public TipsDtoConverter Converter { get; } = new();

    public List<ITipsData> GetTipsByTipsCategory(TipsCategory category)
    {
        LoadCachedData();
        return category == TipsCategory.NONE ? [] : CheckConditionSet([.. _cachedTipsCategoryDataMap![category]]);
    }

    /// <summary>Those that the player is ready for.</summary>
    public List<ITipsData> CheckConditionSet(List<ITipsData>? tipsList) =>
        tipsList?.FindAll(tip => Works.ConditionDataManager.CheckConditionSetSatisfied(tip.ConditionSet)) ?? [];

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnTipMasterChanged += ClearCachedData;
        master.OnCharacterMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, ITipsData> LoadData() => GetTipsDataMap();

    /// <summary>A tip without a category is never shown.</summary>
    public Dictionary<string, ITipsData> GetTipsDataMap()
    {
        List<ITipsData> tips =
        [
            .. (Master.tip?.data ?? []).Select(Converter.ConvertTipMasterResponse).Where(tip => tip.Category.Count > 0),
        ];
        _cachedTipsCategoryDataMap = tips.SelectMany(static tip => tip.Category, static (tip, category) => (tip, category))
            .ToLookup(static pair => pair.category, static pair => pair.tip);
        return ById<ITipsData, ITipsData>(tips, static tip => tip, static tip => tip.TipsId);
    }
}
