namespace Velto;

/// <summary>The key that an event's quests use up, and how many the player has.</summary>
public class QuestListEventKeyItemCellData : IQuestListCellData
{
    public IItemData? KeyItemData { get; set; }
    public IUserItemData? KeyItemUserData { get; set; }

    public QuestListCellType CellType => QuestListCellType.EventKeyItem;
}
