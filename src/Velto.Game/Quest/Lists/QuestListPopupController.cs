namespace Velto;

/// <summary>Asks for the tapped quest, and takes all popups away when it begins.</summary>
public class QuestListPopupController : QuestListPopupControllerBase
{
    protected override void StartPopupQuest(QuestListPopupViewModel viewModel, IQuestListCellData cell) =>
        StartQuest(viewModel, cell as QuestListItemData);

    void StartQuest(QuestListPopupViewModel viewModel, QuestListItemData? item)
    {
        if (item is not null)
            Publish(new QuestStartRequestEvent { quest = item.QuestData, callback = Leave });

        void Leave(QuestStartSuccessData _)
        {
            ClosePopupProcess(viewModel);
            ClearStashedPopup();
        }
    }

    protected override void ShowPopupQuestConditionInfoPopup(QuestListPopupViewModel viewModel, IQuestListCellData cell)
    {
        if (cell is QuestListItemData { CellType: QuestListCellType.Battle } battle)
            Publish(new QuestConditionInfoEvent { questData = battle.QuestData });
    }
}
