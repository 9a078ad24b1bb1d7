namespace Velto;

/// <summary>Opens an event's page.</summary>
[Spare]
public class EventTopContentData : ISubContentChangeData
{
    public string EventScheduleId { get; set; } = "";
}
