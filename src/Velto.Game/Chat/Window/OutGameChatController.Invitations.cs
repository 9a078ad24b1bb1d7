using Velto.Generated;

namespace Velto;

// Into one of the player's groups: one message to everybody, or a whisper to each ticked friend.
public partial class OutGameChatController
{
    void InviteGroup(UserChatGroupData userChatGroup) => Run(_InviteGroup(userChatGroup));

    async Routine _InviteGroup(UserChatGroupData userChatGroup)
    {
        ChatGroupInviteSelectPopupViewModel choice = null!;
        await ShowInviteSelectPopup(DynamicBgType.NONE, popup => choice = popup);
        if (choice.IsCanceled)
            return;
        if (choice.ButtonIndex == ChatGroupInviteSelectPopupViewModel.SendToFriends)
            Run(InviteGroupForFriends(userChatGroup));
        else if (choice.ButtonIndex == ChatGroupInviteSelectPopupViewModel.SendToAll)
            await InviteEverybody(userChatGroup);
    }

    async Routine InviteEverybody(UserChatGroupData userChatGroup)
    {
        ChatGroupInvitePopupViewModel words = null!;
        await ShowSendInvitePopup(userChatGroup.GroupId, DynamicBgType.NONE, popup => words = popup);
        if (!words.IsConfirm)
        {
            InviteGroup(userChatGroup);
            return;
        }
        var group = new ChatGroupSelectData(userChatGroup);
        if (await Arrives(OutGameChatWork.SendGroupInviteToPublic(words.Message ?? "", group)))
            ShowInviteCompletePopup(DynamicBgType.BLUR_AND_BLACK, null);
    }

    // ---- friends

    async Routine InviteGroupForFriends(UserChatGroupData userChatGroup)
    {
        var groupId = userChatGroup.GroupId;
        if (
            !await Call(told => OutGameChatWork.ExecuteGetGroupInfo(groupId, told, OnMissionComplete))
            || OutGameChatWork.GetGroupInfo(groupId) is not { } groupInfo
        )
            return;
        var (isAnswered, inviteFriends) = await Ask<List<ChatGroupInviteFriendData>>(told =>
            OutGameChatWork.GetChatGroupInviteFriendList(groupInfo, told, OnMissionComplete)
        );
        if (!isAnswered)
            return;
        var friends = CreateViewModel<ChatGroupInviteViewModel>()!;
        friends.GroupInviteData = new(new ChatGroupSelectData(groupInfo)) { FriendList = inviteFriends ?? [] };
        friends.InviteToGroup.Subscribe(InviteToGroupCommandHandler).EndWith(this);
        friends.BackFromGroupInvite.Subscribe(_ => LeaveInvitation(groupId)).EndWith(this);
        ChatVM.ChatGroupInvite = friends;
    }

    void LeaveInvitation(string groupId)
    {
        ChatVM.ChatGroupInvite = null;
        ShowGroupChat(groupId, BackToGroups);
    }

    void InviteToGroupCommandHandler(InviteToGroupCommand cmd) => Run(_InviteToGroupCommandHandler(cmd));

    async Routine _InviteToGroupCommandHandler(InviteToGroupCommand cmd)
    {
        var groupInvite = cmd.Argument;
        List<ChatGroupInviteFriendData> ticked = groupInvite.FriendList.FindAll(static friend =>
            friend.IsSelected && friend.FriendData.UserId != OutGameChatWork.GetMyUserId()
        );
        if (ticked.Count == 0)
            return;
        ChatGroupInvitePopupViewModel words = null!;
        await ShowSendInvitePopup(groupInvite.GroupId, DynamicBgType.NONE, popup => words = popup);
        if (!words.IsConfirm)
            return;
        var message = string.IsNullOrEmpty(words.Message) ? I18nHelper.Get("CHAT_GROUP_INVITE_EMPTY") : words.Message;
        foreach (var friend in ticked)
        {
            if (!await Arrives(OutGameChatWork.SendGroupInviteToWhisper(friend.FriendData.UserId, message, groupInvite)))
            {
                ChatVM.ChatGroupInvite?.GroupInviteData = groupInvite; // only the others are still ticked
                return;
            }
            friend.IsSelected = false;
        }
        ShowInviteCompletePopup(DynamicBgType.BLUR_AND_BLACK, () => LeaveInvitation(groupInvite.GroupId));
    }

    // ---- popups

    async Routine ShowInviteSelectPopup(DynamicBgType dynamicBgType, Action<ChatGroupInviteSelectPopupViewModel> onClose) =>
        onClose(
            await Answer.Of<ChatGroupInviteSelectPopupViewModel>(closed =>
                ShowGroupPopup("ChatGroupInviteSelectPopup", dynamicBgType, closed)
            )
        );

    async Routine ShowSendInvitePopup(string groupId, DynamicBgType dynamicBgType, Action<ChatGroupInvitePopupViewModel> onClose) =>
        onClose(
            await Answer.Of<ChatGroupInvitePopupViewModel>(closed =>
                ShowGroupPopup(
                    "ChatGroupInvitePopup",
                    dynamicBgType,
                    closed,
                    popup =>
                    {
                        popup.GroupData = OutGameChatWork.GetGroupInfo(groupId);
                        if (popup.GroupData is { } group)
                            ShowLatestMessage(group);
                    }
                )
            )
        );

    void ShowInviteCompletePopup(DynamicBgType dynamicBgType, Action? callback) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.BodyText = I18nHelper.Get("INVITE_COMPLETE");
                data.DynamicBgType = dynamicBgType;
            },
            onClose: _ => callback?.Invoke()
        );
}
