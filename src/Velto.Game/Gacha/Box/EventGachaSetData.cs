namespace Velto;

/// <inheritdoc cref="IEventGachaSetData"/>
public class EventGachaSetData : IEventGachaSetData
{
    public string EventGachaSetId { get; set; } = "";
    public List<List<IEventGachaPrizeData>> Boxes { get; set; } = [];
    public IGachaSetData GachaSetData { get; set; } = null!;

    public EventGachaSetData() { }

    public EventGachaSetData(IEventGachaSetData? source)
    {
        if (source is null)
            return;
        EventGachaSetId = source.EventGachaSetId;
        Boxes = source.Boxes;
        GachaSetData = source.GachaSetData;
    }
}
