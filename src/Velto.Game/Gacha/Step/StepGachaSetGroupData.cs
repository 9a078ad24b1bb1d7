namespace Velto;

/// <inheritdoc cref="IStepGachaSetGroupData"/>
public class StepGachaSetGroupData : IStepGachaSetGroupData
{
    public string StepGachaSetGroupId { get; set; } = "";
    public IConditionSetData? ConditionSet { get; set; }
    public string Description { get; set; } = "";
    public List<IGachaSetFeatureData> FeaturedList { get; set; } = [];
    public string FeaturedImageId { get; set; } = "";
    public List<IGachaSetData> GachaSets { get; set; } = [];
    public int Priority { get; set; }
    public string NewsUrl { get; set; } = "";
    public ITermData? Term { get; set; }
    public int LoopTarget { get; set; }
    public int LastStep { get; set; }
}
