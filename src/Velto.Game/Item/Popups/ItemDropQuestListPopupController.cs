/*
 * Turns the popup's two commands into events: choosing a quest closes the popup and then asks for
 * its start, while asking for its conditions leaves the popup open.
 */
namespace Velto;

/// <summary>Hands the tapped quest to the quest service.</summary>
public class ItemDropQuestListPopupController : ItemDropQuestListPopupControllerBase
{
    protected override void SelectItemDropQuest(ItemDropQuestListPopupViewModel viewModel, QuestListItemData arg)
    {
        // Cleared before closing, so the close counts as a choice.
        viewModel.IsCanceled = false;
        ClosePopup(viewModel);
        Publish(new QuestStartRequestEvent { quest = arg.QuestData });
    }

    protected override void ShowItemDropQuestConditionInfo(ItemDropQuestListPopupViewModel viewModel, QuestListItemData arg) =>
        Publish(new QuestConditionInfoEvent { questData = arg.QuestData });
}
