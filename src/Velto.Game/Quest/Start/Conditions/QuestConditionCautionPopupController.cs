namespace Velto;

/// <summary>Leads to where the party can be made stronger.</summary>
public class QuestConditionCautionPopupController : QuestConditionCautionPopupControllerBase
{
    protected override void GotoDeckView(QuestConditionCautionPopupViewModel viewModel)
    {
        ClosePopupProcess(viewModel);
        Publish(new ContentChangeEvent { content = OutGameContentsType.Deck, isHideQuestShortcut = true });
    }
}
