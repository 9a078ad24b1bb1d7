namespace Velto;

/// <summary>Lets the start go on.</summary>
public class QuestDayCountUseConfirmPopupController : QuestDayCountUseConfirmPopupControllerBase
{
    protected override void ConfirmQuestDayCountUse(QuestDayCountUseConfirmPopupViewModel viewModel)
    {
        ClosePopupProcess(viewModel);
        var start = viewModel.ConfirmData ?? new();
        start.isDayCountConfirmed = true;
        Publish(new QuestStartConditionConfirmEvent { data = start });
    }
}
