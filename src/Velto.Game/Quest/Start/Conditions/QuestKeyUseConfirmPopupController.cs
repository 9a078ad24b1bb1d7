namespace Velto;

/// <summary>Lets the start go on.</summary>
public class QuestKeyUseConfirmPopupController : QuestKeyUseConfirmPopupControllerBase
{
    // Closed first, or a player who cancels the choice of his party would be asked again.
    protected override void ConfirmUseKey(QuestKeyUseConfirmPopupViewModel viewModel)
    {
        ClosePopupProcess(viewModel);
        var start = viewModel.ConfirmData ?? new();
        start.isKeyUseConfirmed = true;
        Publish(new QuestStartConditionConfirmEvent { data = start });
    }
}
