namespace Velto;

/// <summary>A world and whether it is open.</summary>
public class MapConditionalWorldData
{
    public IMapWorldData WorldData { get; set; } = null!;
    public IConditionSetData? WorldCondition { get; set; }
    public bool IsConditionSatisfied { get; set; }
    public bool IsNewOpen { get; set; }
}
