using Velto.Generated;

namespace Velto;

public partial class OutGameChatController
{
    void SubscribeGroups() { }

    async Routine ShowGroupChatList()
    {
        OutGameChatWork.UnsubscribePubilcTopic();
        await Wait.Frame;
    }

    // ---- following an invitation

    void JoinChatGroupCommandHandler(JoinChatGroupCommand cmd) => Run(_JoinChatGroupCommandHandler(cmd.Argument.InviteGroupId));

    async Routine _JoinChatGroupCommandHandler(string joinGroupId)
    {
        if (OutGameChatWork.GetGroupInfo(joinGroupId) is null)
        {
            if (!await Ask(Join))
                return;
            PublishConnectingStartEvent();
            await OutGameChatWork.SendGroupMessage(joinGroupId, I18nHelper.Get("CHAT_JOIN_GROUP", ""));
            PublishConnectingEndEvent();
            ChatVM.GroupList = OutGameChatWork.GetGroupList();
        }
        ShowGroupChat(joinGroupId, null);

        async Routine Join(Action<ErrorData?> told)
        {
            ErrorData? failure = null;
            await OutGameChatWork.ExecuteGroupJoin(joinGroupId, error => failure = error, OnMissionComplete);
            told(failure);
        }
    }

    void ShowGroupChat(string groupId, Action? onClose) { }
}
