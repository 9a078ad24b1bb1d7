namespace Velto;

/// <summary>Whether an event has shown how it is played.</summary>
public class EventTopOpenData
{
    public string eventScheduleId = "";
    public bool isOpened;
}
