using Velto.Generated;

namespace Velto;

public partial class OutGameChatController
{
    async Routine ShowPrivateChatList()
    {
        OutGameChatWork.UnsubscribePubilcTopic();
        List<IFriendData> friends = [];
        if (!await Ask(AskForFriends))
            return;
        var rooms = OutGameChatWork.GetWhisperRoomList();
        foreach (var room in rooms)
        {
            room.isFriend = friends.Exists(friend => friend.UserId == room.whisperTopic);
            room.isNewMessage = OutGameChatWork.IsNewMessage(room.whisperTopic, room.messageList.GetLatestMessage());
        }
        WhisperMainVM.ChatWhisperMainData = new() { roomList = rooms };

        Routine AskForFriends(Action<ErrorData?> told) =>
            OutGameChatWork.ExecuteGetFriendList(
                (found, error) =>
                {
                    friends = found ?? [];
                    told(error);
                },
                OnMissionComplete
            );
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
        ChatVM.CurrentGroupData = null;
        ChatVM.ChatGroupChat = null;
        ChatVM.CurrentWhisperData = new(room);
        ChatVM.ChatWhisperChat = talk;
        UpdateChatWhisperChatVM();
    }

    void LeavePrivateChat()
    {
        ChatVM.CurrentWhisperData = null;
        ChatVM.ChatWhisperChat = null;
        ChatVM.ChatTabType = ChatTabType.PRIVATE;
    }
}
