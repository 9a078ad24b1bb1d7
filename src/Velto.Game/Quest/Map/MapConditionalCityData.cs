namespace Velto;

/// <summary>A place and what is left to do there.</summary>
public class MapConditionalCityData
{
    public IMapCityData CityData { get; set; } = null!;
    public IMapCityData? ParentCityData { get; set; }
    public IConditionSetData? CityCondition { get; set; }
    public bool IsConditionSatisfied { get; set; }
    public int UnClearedQuestCount { get; set; }
    public bool HasUnclearedMainQuest { get; set; }
    public bool IsNewOpen { get; set; }
    public bool HasMainQuest { get; set; }
}
