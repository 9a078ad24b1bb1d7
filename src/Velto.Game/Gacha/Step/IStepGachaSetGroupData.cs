namespace Velto;

/// <summary>A draw offer whose content changes from step to step.</summary>
public interface IStepGachaSetGroupData
{
    string StepGachaSetGroupId { get; }
    IConditionSetData? ConditionSet { get; }
    string Description { get; }
    List<IGachaSetFeatureData> FeaturedList { get; }
    string FeaturedImageId { get; }
    List<IGachaSetData> GachaSets { get; }
    int Priority { get; }
    string NewsUrl { get; }
    ITermData? Term { get; }
    int LoopTarget { get; }
    int LastStep { get; }
}
