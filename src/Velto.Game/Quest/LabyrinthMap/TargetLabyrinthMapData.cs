namespace Velto;

/// <summary>Opens the labyrinth's map of an event.</summary>
public class TargetLabyrinthMapData : ISubContentChangeData
{
    public string EventScheduleId { get; set; } = "";
}
