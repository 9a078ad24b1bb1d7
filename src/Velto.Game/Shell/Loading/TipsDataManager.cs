using static Velto.GameState;

namespace Velto;

/// <summary>What loading screens tell the player, by occasion.</summary>
public class TipsDataManager : AbsCachedDictionaryDataManager<string, ITipsData>
{
    public TipsDtoConverter Converter { get; } = new();

    public List<ITipsData> GetTipsByTipsCategory(TipsCategory category) =>
        category == TipsCategory.NONE ? [] : CheckConditionSet(GetAllDataList().FindAll(tip => tip.Category.Contains(category)));

    /// <summary>Those that the player is ready for.</summary>
    public List<ITipsData> CheckConditionSet(List<ITipsData>? tipsList) =>
        tipsList?.FindAll(tip => Works.ConditionDataManager.CheckConditionSetSatisfied(tip.ConditionSet)) ?? [];

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnTipMasterChanged += ClearCachedData;
        master.OnCharacterMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, ITipsData> LoadData()
    {
        var tips = new Dictionary<string, ITipsData>();
        foreach (var tip in (Master.tip?.data ?? []).Select(Converter.ConvertTipMasterResponse))
            if (tip.Category.Count > 0)
                tips[tip.TipsId] = tip;
        return tips;
    }
}
