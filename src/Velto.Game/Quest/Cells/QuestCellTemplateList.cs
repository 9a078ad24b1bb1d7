namespace Velto;

/// <summary>Which row shows which kind of entry.</summary>
public class QuestCellTemplateList : Component
{
    [Scene]
    public Template<QuestListItemBase> questListCellTemplate,
        questADVListCellTemplate,
        questGroupListCellTemplate,
        questEventDescriptionListCellTemplate,
        questEventKeyItemListCellTemplate;

    public Template<QuestListItemBase>? GetQuestCellTemplateByType(QuestListCellType cellType) =>
        cellType switch
        {
            QuestListCellType.Battle => questListCellTemplate,
            QuestListCellType.ADV => questADVListCellTemplate,
            QuestListCellType.Group => questGroupListCellTemplate,
            QuestListCellType.EventDescription => questEventDescriptionListCellTemplate,
            QuestListCellType.EventKeyItem => questEventKeyItemListCellTemplate,
            _ => null,
        };

    public Vector2 GetQuestCellSizeByType(QuestListCellType cellType) => GetQuestCellTemplateByType(cellType)?.Size ?? default;
}
