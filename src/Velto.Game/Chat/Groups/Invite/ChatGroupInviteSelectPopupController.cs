namespace Velto;

/// <summary>Keeps the choice for whoever has asked, and closes the popup.</summary>
public class ChatGroupInviteSelectPopupController : ChatGroupInviteSelectPopupControllerBase
{
    public ChatGroupInviteSelectPopupViewModel? SelectVM => ChatGroupInviteSelectPopupViewModelManager.First;

    protected override void OpenPopup(PopupViewModel viewModel)
    {
        base.OpenPopup(viewModel);
        SelectVM?.ButtonIndex = 0;
    }

    protected override void SelectSendAll(ChatGroupInviteSelectPopupViewModel viewModel) =>
        Choose(viewModel, ChatGroupInviteSelectPopupViewModel.SendToAll);

    protected override void SelectSendFriend(ChatGroupInviteSelectPopupViewModel viewModel) =>
        Choose(viewModel, ChatGroupInviteSelectPopupViewModel.SendToFriends);

    void Choose(ChatGroupInviteSelectPopupViewModel popup, int index)
    {
        popup.ButtonIndex = index;
        popup.IsCanceled = false;
        ClosePopup(popup);
    }
}
