namespace Velto;

/// <summary>The box draws of an event.</summary>
public interface IEventGachaSetGroupData
{
    string NewsUrl { get; }
    int Priority { get; }
    string Description { get; }
    ITermData? Term { get; }
    IGachaSetFeatureData[] FeaturedList { get; }
    string EventScheduleId { get; }
    string EventGachaSetGroupId { get; }
    List<IEventGachaSetData> EventGachaSets { get; }
}
