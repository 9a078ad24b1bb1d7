using Velto.Generated;

namespace Velto;

public partial class OutGameChatController
{
    const float GROUP_LIST_INTERVAL = 2,
        GROUP_NAME_INTERVAL = 10,
        LONGEST_WAIT_FOR_TOPICS = 2;

    Routine? _updateGroupListRoutine;

    static UserDeckDataManager UserDeckDataManager => WorkManager.UserDeckDataManager;

    void SubscribeGroups()
    {
        GroupMainVM.CreateGroup.Subscribe(CreateGroupCommandHanlder).EndWith(this);
        GroupMainVM.SelectChatGroup.Subscribe(SelectGroupCommandHandler).EndWith(this);
    }

    // ---- the list

    async Routine ShowGroupChatList()
    {
        OutGameChatWork.UnsubscribePubilcTopic();
        var (isAnswered, groups) = await Ask<List<UserChatGroupData>>(told => OutGameChatWork.ExecuteGetGroupList(told, OnMissionComplete));
        if (!isAnswered)
            return;
        OutGameChatWork.SetGroupList(groups);
        ChatVM.GroupList = OutGameChatWork.GetGroupList();
        if (OutGameChatWork.GetGroupList().Count == 0)
        {
            ClearGroupList();
            return;
        }
        // What is not heard by then appears later.
        var deadline = Clock.Now + LONGEST_WAIT_FOR_TOPICS;
        await this.WaitConnecting(() => OutGameChatWork.IsSubscribeAllGroupTopic() || Clock.Now >= deadline);
        _updateGroupListRoutine?.Stop();
        _updateGroupListRoutine = UpdateGroupList(() => _updateGroupListRoutine = null);
        Run(_updateGroupListRoutine);
    }

    /// <summary>Fills the list anew whenever something was said in a group, for as long as it is shown.</summary>
    async Routine UpdateGroupList(Action onComplete)
    {
        var prevLastMessageIds = new Dictionary<string, long>();
        var isFirst = true;
        while (ChatVM is { ChatTabType: ChatTabType.GROUP, IsOpen: true })
        {
            var groups = OutGameChatWork.GetGroupList();
            var refresh = false;
            foreach (var group in groups)
            {
                var lastMessageId = LatestMessageIn(group)?.MessageId ?? long.MinValue;
                refresh |= lastMessageId != prevLastMessageIds.GetValueOrDefault(group.GroupId);
                prevLastMessageIds[group.GroupId] = lastMessageId;
            }
            // What was said may be that somebody has come.
            if (refresh && !isFirst && ChatVM.ChatGroupChat is null)
                await OutGameChatWork.ExecuteGetGroupList((now, _) => OutGameChatWork.SetGroupList(now ?? groups), OnMissionComplete);
            if (refresh)
                UpdateGroupList(OutGameChatWork.GetGroupList());
            isFirst = false;
            await Wait.Seconds(GROUP_LIST_INTERVAL);
        }
        onComplete();
    }

    static ChatMessageData? LatestMessageIn(UserChatGroupData group) =>
        OutGameChatWork.GetGroupTopicMessages(group.GroupId, false)?.GetLatestMessage();

    void UpdateGroupList(List<UserChatGroupData> groups)
    {
        foreach (var group in groups)
            ShowLatestMessage(group);
        GroupMainVM.ChatGroupMainData = new() { groupDataList = groups };
    }

    static void ShowLatestMessage(UserChatGroupData group)
    {
        if (LatestMessageIn(group) is not { } message)
        {
            ShowOwnLeader(group);
            group.latestMessage = I18nHelper.Get("WAIT_FOR_MSG_LOADING");
            group.latestTimeStamp = DateTime.MinValue;
            group.isNewMessage = false;
            return;
        }
        group.latestLeaaderAssetId = message.LeaderAssetId;
        group.latestLeaaderLimitBreakCount = message.LimitBreakCount;
        group.latestLeaderRarity = message.LeaderRarity;
        group.latestMessage = OutGameChatWork.GetGroupTopicMessages(group.GroupId, false)!.GetLatestMessageText();
        group.latestTimeStamp = message.Time;
        group.isNewMessage = OutGameChatWork.HasUnread(group.GroupId, OutGameChatWork.GetGroupTopicMessages(group.GroupId, false));
    }

    // Where nobody has spoken yet.
    static void ShowOwnLeader(UserChatGroupData group)
    {
        if (UserDeckDataManager.GetCurrentDeckData()?.LeaderCharacter is not { } leader)
            return;
        group.latestLeaaderAssetId = leader.AssetId;
        group.latestLeaaderLimitBreakCount = leader.LimitBreak;
        group.latestLeaderRarity = leader.Rarity;
    }

    void ClearGroupList() => GroupMainVM.ChatGroupMainData = new();

    // ---- a new group

    void CreateGroupCommandHanlder(CreateGroupCommand cmd) =>
        ShowChatGroupMakePopup(
            DynamicBgType.BLUR_AND_BLACK,
            popup =>
            {
                if (popup is { IsConfirm: true, GroupName: { Length: > 0 } name })
                    Run(_CreateGroupCommandHanlder(name));
            }
        );

    void ShowChatGroupMakePopup(DynamicBgType dynamicBgType, Action<ChatGroupMakePopupViewModel> onClose) =>
        ShowGroupPopup("ChatGroupMakePopup", dynamicBgType, onClose);

    void ShowGroupPopup<TPopup>(string id, DynamicBgType dynamicBgType, Action<TPopup> onClose, Action<TPopup>? fill = null)
        where TPopup : PopupViewModel =>
        PublishPopup<TPopup>(
            (popup, data) =>
            {
                popup.Id = id;
                data.DynamicBgType = dynamicBgType;
                fill?.Invoke(popup);
            },
            onClose: (popup, _) => onClose?.Invoke(popup)
        );

    async Routine _CreateGroupCommandHanlder(string groupName)
    {
        var (_, createdGroup) = await Ask<UserChatGroupData>(told =>
            OutGameChatWork.ExecuteGroupCreate(groupName, group => told(group, null), error => told(null, error), OnMissionComplete)
        );
        if (createdGroup is null)
            return;
        var greeting = OutGameChatWork.SendGroupMessage(createdGroup.GroupId, I18nHelper.Get("CHAT_CREATE_GROUP", createdGroup.Name));
        await this.WaitConnecting(() => greeting.IsDone);
        ChatVM.GroupList = OutGameChatWork.GetGroupList();
        ShowGroupChat(createdGroup.GroupId, BackToGroups);
        InviteGroup(createdGroup);
    }

    // ---- a group's talk

    void SelectGroupCommandHandler(SelectChatGroupCommand cmd) => ShowGroupChat(cmd.Argument, BackToGroups);

    void BackToGroups() => ChatVM.ChatTabType = ChatTabType.GROUP;

    void ShowGroupChat(string groupId, Action? onClose) => Run(_ShowGroupChat(groupId, onClose));

    async Routine _ShowGroupChat(string groupId, Action? onClose)
    {
        // It may be over, or he was put out of it meanwhile.
        if (OutGameChatWork.GetGroupInfo(groupId) is not { } groupData)
        {
            onClose?.Invoke();
            return;
        }
        var talk = CreateViewModel<ChatGroupChatViewModel>()!;
        talk.ChatGroupChatData = new(groupData);
        // What is written from now on is for the group alone.
        ChatVM.ChatWhisperChat = null;
        ChatVM.ChatGroupChat = talk;
        talk.ChangeGroupName.Subscribe(cmd => Run(ChangeGroupNameCommandHandler(groupId, cmd.Argument))).EndWith(this);
        talk.ShowGroupMenuPopup.Subscribe(_ => Run(ShowGroupMenuCommandHandler(OutGameChatWork.GetGroupInfo(groupId) ?? groupData)))
            .EndWith(this);
        talk.BackToGroupMain.Subscribe(_ =>
            {
                ChatVM.ChatGroupChat = null;
                onClose?.Invoke();
            })
            .EndWith(this);
        UpdateChatGroupChatVM();
        await FollowGroupName(groupId, talk);
    }

    /// <summary>Every member may rename the group, and nobody tells the others.</summary>
    async Routine FollowGroupName(string groupId, ChatGroupChatViewModel talk)
    {
        await Wait.Seconds(GROUP_NAME_INTERVAL);
        while (ChatVM.ChatGroupChat == talk)
        {
            await OutGameChatWork.ExecuteGetGroupList((groups, _) => Compare(groups), OnMissionComplete);
            await Wait.Seconds(GROUP_NAME_INTERVAL);
        }

        void Compare(List<UserChatGroupData>? groups)
        {
            if (groups?.Find(group => group.GroupId == groupId) is not { } now || now.Name == talk.ChatGroupChatData?.Name)
                return;
            OutGameChatWork.SetGroupList(groups);
            ShowGroupName(groupId);
        }
    }

    async Routine ChangeGroupNameCommandHandler(string groupId, string newName)
    {
        await EditTextField.LetTapThrough();
        await Change(fail => OutGameChatWork.ExecuteGroupRename(groupId, newName, fail, OnMissionComplete));
        ShowGroupName(groupId); // the old one, if the new one was refused
    }

    void ShowGroupName(string groupId)
    {
        if (OutGameChatWork.GetGroupInfo(groupId) is not { } groupData)
        {
            Log.Error("No Group Found");
            return;
        }
        ChatVM.GroupList = OutGameChatWork.GetGroupList();
        // He may have gone back to the list while the server thought about it.
        UpdateGroupList(OutGameChatWork.GetGroupList());
        if (ChatVM.CurrentGroupData?.GroupId == groupId)
            ChatVM.ChatGroupChat?.ChatGroupChatData = new(groupData);
    }

    // ---- its menu

    async Routine ShowGroupMenuCommandHandler(UserChatGroupData userChatGroup)
    {
        var menu = await Answer.Of<ChatGroupMenuPopupViewModel>(ShowGroupMenuPopup);
        switch ((ChatGroupMenuPopupView.ButtonType)menu.ButtonIndex)
        {
            case ChatGroupMenuPopupView.ButtonType.LEAVE:
                LeaveGroup(userChatGroup);
                break;
            case ChatGroupMenuPopupView.ButtonType.INVITE:
                InviteGroup(userChatGroup);
                break;
            case ChatGroupMenuPopupView.ButtonType.MEMBER:
                ShowGroupMembers(userChatGroup.GroupId);
                break;
        }
    }

    void ShowGroupMenuPopup(Action<ChatGroupMenuPopupViewModel> onClose) =>
        ShowGroupPopup("ChatGroupMenuPopup", DynamicBgType.BLUR_AND_BLACK, onClose);

    void ShowGroupMembers(string groupId) => Run(_ShowGroupMembers(groupId));

    async Routine _ShowGroupMembers(string groupId)
    {
        if (
            !await Call(told => OutGameChatWork.ExecuteGetGroupInfo(groupId, told, OnMissionComplete))
            || OutGameChatWork.GetGroupInfo(groupId) is not { } group
        )
            return;
        var members = CreateViewModel<ChatGroupMemberViewModel>()!;
        members.ChatGroupMemberData = new(group);
        members.BackToGrouppMainFromMember.Subscribe(_ => ShowGroupChat(groupId, BackToGroups)).EndWith(this);
        ChatVM.ChatGroupMember = members;
    }

    // ---- leaving

    void LeaveGroup(UserChatGroupData userChatGroupData) =>
        ShowLeavePopup(
            userChatGroupData.Name,
            isCanceled =>
            {
                if (!isCanceled)
                    Run(_LeaveGroup(userChatGroupData));
            }
        );

    void ShowLeavePopup(string groupName, Action<bool> onClose) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.Title = I18nHelper.Get("LEAVE_GROUP_POPUP_TITLE");
                data.BodyText = I18nHelper.Get("LEAVE_GROUP_POPUP_DESC", Label.Escape(groupName));
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
            },
            onClose: onClose
        );

    async Routine _LeaveGroup(UserChatGroupData userChatGroup)
    {
        if (!await Call(told => OutGameChatWork.ExecuteGroupLeave(userChatGroup.GroupId, told, OnMissionComplete)))
            return;
        ChatVM.GroupList = OutGameChatWork.GetGroupList();
        ChatVM.ChatGroupChat = null;
        BackToGroups();
    }

    // ---- following an invitation

    void JoinChatGroupCommandHandler(JoinChatGroupCommand cmd) => Run(_JoinChatGroupCommandHandler(cmd.Argument.InviteGroupId));

    async Routine _JoinChatGroupCommandHandler(string joinGroupId)
    {
        if (OutGameChatWork.GetGroupInfo(joinGroupId) is null)
        {
            if (!await Change(fail => OutGameChatWork.ExecuteGroupJoin(joinGroupId, fail, OnMissionComplete)))
                return;
            var greeting = OutGameChatWork.SendGroupMessage(joinGroupId, I18nHelper.Get("CHAT_JOIN_GROUP", ""));
            await this.WaitConnecting(() => greeting.IsDone);
            ChatVM.GroupList = OutGameChatWork.GetGroupList();
        }
        // He comes back to where he has read the invitation.
        var tab = ChatVM.ChatTabType;
        ShowGroupChat(joinGroupId, () => ChatVM.ChatTabType = tab);
    }
}
