namespace Velto;

/// <summary>The worlds to choose from.</summary>
public class MapWorldSelectDisplayData
{
    public List<MapConditionalWorldData> WorldSelectWorlds { get; set; } = [];
    public List<MapConditionalWorldData> ConditionSatisfiedWorldSelectWorlds { get; set; } = [];
    public MapConditionalWorldData? NextWorld { get; set; }
}
