namespace Velto;

/// <summary>An open region and what is left to do there.</summary>
public class MapConditionalRegionData
{
    public IMapRegionData RegionData { get; set; } = null!;
    public IConditionSetData? RegionCondition { get; set; }
    public bool IsConditionSatisfied { get; set; }
    public int UnClearedQuestCount { get; set; }
    public bool HasUnclearedMainQuest { get; set; }
    public bool IsNewOpen { get; set; }
}
