namespace Velto;

/// <summary>Opens the profile of a friend in the list of those to invite.</summary>
public class ChatGroupInviteController : ChatGroupInviteControllerBase
{
    protected override void ShowProfilePopup(ChatGroupInviteViewModel viewModel, string arg) => this.ShowProfile(arg);
}
