namespace Velto;

/// <summary>Hands the tapped quest to the quest service.</summary>
public class ItemDropQuestListPopupController : ItemDropQuestListPopupControllerBase
{
    protected override void SelectItemDropQuest(ItemDropQuestListPopupViewModel viewModel, QuestListItemData arg)
    {
        viewModel.IsCanceled = false;
        ClosePopup(viewModel);
        ClearStashedPopup(); // nobody returns to the item from here, also when the quest doesn't begin
        Publish(new QuestStartRequestEvent { quest = arg.QuestData });
    }

    protected override void ShowItemDropQuestConditionInfo(ItemDropQuestListPopupViewModel viewModel, QuestListItemData arg) =>
        Publish(new QuestConditionInfoEvent { questData = arg.QuestData, onClosed = () => ShowStashedPopup(true) });
}
