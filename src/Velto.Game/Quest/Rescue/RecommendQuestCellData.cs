namespace Velto;

/// <summary>Somebody's battle that the player could join.</summary>
public class RecommendQuestCellData : IQuestListCellData
{
    public QuestListCellType CellType => QuestListCellType.Recommend;
    public bool IsConditionSatisfied { get; set; }
    public IUserQuestRescueData? QuestRescueData { get; set; }
    public QuestKeyFreeData? KeyFreeData { get; set; }
}
