namespace Velto;

/// <summary>Opens an event's page.</summary>
public class EventTopContentData : ISubContentChangeData
{
    public string EventScheduleId { get; set; } = "";
}
