namespace Velto;

/// <summary>A group of quests that opens into a list of its own.</summary>
public class QuestListGroupCellData : IQuestListCellData
{
    public IQuestGroupData QuestGroupData { get; set; } = null!;
    public bool IsNew { get; set; }
    public bool IsClear { get; set; }
    public List<IQuestListCellData> QuestDataList { get; set; } = [];

    public QuestListCellType CellType => QuestListCellType.Group;
}
