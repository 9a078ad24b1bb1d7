using Velto.Generated;

namespace Velto;

public partial class OutGameChatController
{
    async Routine ShowPrivateChatList()
    {
        OutGameChatWork.UnsubscribePubilcTopic();
        if (await Call(told => OutGameChatWork.ExecuteGetFriendList((_, error) => told(error), OnMissionComplete)))
            ShowWhisperRooms();
    }

    void ShowWhisperRooms()
    {
        var friends = WorkManager.FriendListDataManager.GetAllDataList();
        var rooms = OutGameChatWork.GetWhisperRoomList();
        foreach (var room in rooms)
        {
            var friend = friends.Find(each => each.UserId == room.whisperTopic);
            room.isFriend = friend is not null;
            room.isNewMessage = OutGameChatWork.HasUnread(room.whisperTopic, room.messageList);
            if (friend is not null && room.name.IsNullOrEmpty())
                Introduce(friend);
        }
        WhisperMainVM.ChatWhisperMainData = new() { roomList = rooms };
    }

    // Who was only written to, as when he was invited, has said nothing that tells who he is.
    static void Introduce(IFriendData friend)
    {
        var leader = friend.LeaderCharacter;
        var room = OutGameChatWork.GetWhisperRoom(
            new StartWhisperEvent
            {
                userId = friend.UserId,
                userName = friend.Name,
                leaderAssetId = leader?.AssetId,
                leaderRarity = leader?.Rarity ?? default,
                limitBreakCount = leader?.LimitBreak ?? 0,
            }
        );
        OutGameChatWork.SaveWhisperMessage(room);
    }

    void SelectWhisperRoomCommandHandler(SelectWhisperRoomCommand cmd) => ShowPrivateChat(OutGameChatWork.GetWhisperRoom(cmd.Argument));

    void StartWhisperEventHandler(StartWhisperEvent partner)
    {
        // From the face beside what was said: the talk is open already.
        if (ChatVM.ChatWhisperChat is not null)
            return;
        ChatVM.ChatTabType = ChatTabType.PRIVATE;
        ChatVM.IsOpen = true;
        ShowPrivateChat(OutGameChatWork.GetWhisperRoom(partner));
    }

    void ShowPrivateChat(ChatWhisperRoomData room)
    {
        if (ChatVM.ChatWhisperChat is not null)
            return;
        var talk = CreateViewModel<ChatWhisperChatViewModel>()!;
        talk.ChatWhisperChatData = new(room);
        talk.Messages = room.messageList;
        talk.BackToChatWhisperMain.Subscribe(_ => LeavePrivateChat()).EndWith(this);
        // What is written from now on is for him alone.
        ChatVM.ChatGroupChat = null;
        ChatVM.ChatWhisperChat = talk;
        UpdateChatWhisperChatVM();
    }

    void LeavePrivateChat()
    {
        ChatVM.ChatWhisperChat = null;
        ChatVM.ChatTabType = ChatTabType.PRIVATE;
    }
}
