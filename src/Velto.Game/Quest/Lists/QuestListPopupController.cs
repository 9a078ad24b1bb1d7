namespace Velto;

/// <summary>Asks for the tapped quest.</summary>
public class QuestListPopupController : QuestListPopupControllerBase
{
    protected override void StartPopupQuest(QuestListPopupViewModel viewModel, IQuestListCellData cell)
    {
        if (cell is QuestListItemData item)
            Publish(new QuestStartRequestEvent { quest = item.QuestData });
    }

    protected override void ShowPopupQuestConditionInfoPopup(QuestListPopupViewModel viewModel, IQuestListCellData cell)
    {
        if (cell is QuestListItemData { CellType: QuestListCellType.Battle } battle)
            Publish(new QuestConditionInfoEvent { questData = battle.QuestData });
    }
}
