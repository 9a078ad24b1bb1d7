namespace Velto;

/// <summary>A quest of an event that was tapped.</summary>
public class EventQuestData
{
    public IQuestListCellData QuestCellData { get; set; } = null!;
    public string EventScheduleId { get; set; } = "";
}
