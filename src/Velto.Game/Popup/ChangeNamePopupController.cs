namespace Velto;

/// <summary>Asks the server for the new name; it knows the rules.</summary>
public class ChangeNamePopupController : ChangeNamePopupControllerBase
{
    protected override void ChangeName(ChangeNamePopupViewModel viewModel, string arg)
    {
        if (arg == viewModel.UserName)
        {
            ClosePopup(viewModel);
            return;
        }
        WorkManager.ProfileWork.ExecuteChangeName(
            arg,
            () =>
            {
                viewModel.UserName = arg;
                Publish(new ChangeUserNameEvent());
                ClosePopup(viewModel);
            },
            OnApiError,
            OnMissionComplete
        );
    }
}
