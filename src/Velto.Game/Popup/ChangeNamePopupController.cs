namespace Velto;

/// <summary>Asks the server for the new name; it knows the rules.</summary>
public class ChangeNamePopupController : ChangeNamePopupControllerBase
{
    protected override void ChangeName(ChangeNamePopupViewModel viewModel, string arg)
    {
        if (arg == viewModel.UserName)
            ClosePopup(viewModel);
        else
            StartRoutine(Change(viewModel, arg));
    }

    async Routine Change(ChangeNamePopupViewModel popup, string name)
    {
        if (!await Call((done, fail) => WorkManager.ProfileWork.ExecuteChangeName(name, done, fail, OnMissionComplete)))
            return;
        popup.UserName = name;
        Publish(new ChangeUserNameEvent());
        ClosePopup(popup);
    }
}
