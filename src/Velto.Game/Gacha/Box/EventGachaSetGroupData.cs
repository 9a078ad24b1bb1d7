namespace Velto;

/// <inheritdoc cref="IEventGachaSetGroupData"/>
public class EventGachaSetGroupData : IEventGachaSetGroupData
{
    public string NewsUrl { get; set; } = "";
    public int Priority { get; set; }
    public string Description { get; set; } = "";
    public ITermData? Term { get; set; }
    public IGachaSetFeatureData[] FeaturedList { get; set; } = [];
    public string EventScheduleId { get; set; } = "";
    public string EventGachaSetGroupId { get; set; } = "";
    public List<IEventGachaSetData> EventGachaSets { get; set; } = [];
}
