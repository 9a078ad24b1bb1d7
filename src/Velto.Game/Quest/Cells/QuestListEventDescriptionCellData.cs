namespace Velto;

/// <summary>A line about the event above its quests.</summary>
public class QuestListEventDescriptionCellData : IQuestListCellData
{
    public string DescriptionText { get; set; } = "";

    public QuestListCellType CellType => QuestListCellType.EventDescription;
}
