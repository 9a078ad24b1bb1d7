namespace Velto;

/// <summary>An event in the list of events.</summary>
[Spare]
public class EventListCellData
{
    public required IEventScheduleData EventSchedule { get; set; }
}
