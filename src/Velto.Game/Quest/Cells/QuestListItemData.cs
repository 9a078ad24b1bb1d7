namespace Velto;

/// <summary>A quest in a list, with what it costs now.</summary>
public class QuestListItemData : IQuestListCellData
{
    public IQuestData QuestData { get; set; } = null!;
    public bool HasUnsatisfiedCondition { get; set; }
    public QuestKeyFreeData? KeyFreeData { get; set; }
    public bool IsEmphasisBg { get; set; }
    public bool IsStaminaCampaign { get; set; }
    public int Stamina { get; set; }
    public bool IsSkillFlashCampaign { get; set; }

    public QuestListCellType CellType => QuestData?.Type == QuestType.ADV ? QuestListCellType.ADV : QuestListCellType.Battle;
}
