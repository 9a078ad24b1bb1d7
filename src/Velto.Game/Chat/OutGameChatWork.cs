using static Velto.GameState;

namespace Velto;

/// <summary>The chat of the menus: everybody, the player's guild, his groups, calls for help, and whispers. Put it on an object after the start-up; the rest it does itself.</summary>
/// <remarks>Further files: Topics (who hears and says what), Reading (what is unread), Groups, Whispers.</remarks>
public sealed partial class OutGameChatWork : BaseChatWork<OutGameChatWork>
{
    List<string>? _normalStampIds;

    /// <summary>They tell also of the player's own messages.</summary>
    public event Action<ChatMessageData>? OnPublishPublicTopic,
        OnPublishHelpTopic,
        OnPublishGroupTopic,
        OnPublishGuildTopic,
        OnWhisper;

    /// <summary>A new connection follows by itself.</summary>
    public event Action? OnDisconnect;

    public List<string> NormalStampIds => _normalStampIds ??= GetStampIds(ChatStampCategory.NORMAL);
    public static List<IUserPhraseData> PhraseData => Works.UserPhraseDataManager.GetAllDataList();

    protected override bool ListensToWhispers => true;

    protected override async Routine<ErrorData?> Init()
    {
        ErrorData? failure = null;
        await ExecuteGetProfile(
            GetMyUserId(),
            (me, error) =>
            {
                _publicTopic = me?.PublicChatId ?? "";
                failure = error;
            },
            null
        );
        if (failure is not null)
            return failure;
        await ExecuteGetGroupList(
            (groups, error) =>
            {
                SetGroupList(groups);
                failure = error;
            },
            null
        );
        if (failure is not null)
            return failure;
        await ExecuteGetUserBlackList(error => failure = error, null);
        if (failure is not null)
            return failure;
        InitWhisperRoomList();
        _lastReadMessageInfo = LoadChatLastReadMessageInfo();
        ForgetEndedTalks();
        UpdateUnreadCount();
        return null;
    }

    protected override void OnPublishHandler(ChatMessageData message)
    {
        // Calls for help have a place of their own, and nothing else is said there.
        if (IsHelpTopic(message.Topic) != IsCallForHelp(message))
            return;
        var messages = GetTopicMessages(message.Topic, false)!;
        // The past that comes with a topic doesn't reach back to what is known of it: what lies between is missing.
        if (_newTopics.Remove(message.Topic) && messages.GetLatestMessage()?.MessageId < message.MessageId)
            ClearTopicMessages(message.Topic);
        var isReadSoFar = !HasUnread(message.Topic, messages); // or what came earlier would lose its mark
        if (!messages.AddMessage(message))
            return;
        if (isReadSoFar && IsDisableTopicUnreadCount(message.Topic) && !IsPastMessage(message))
            MarkAsRead(message.Topic, messages);
        if (IsPublicTopic(message.Topic))
        {
            OnPublishPublicTopic?.Invoke(message);
            return;
        }
        UpdateUnreadCount();
        if (IsHelpTopic(message.Topic))
            OnPublishHelpTopic?.Invoke(message);
        else if (IsGruopTopic(message.Topic))
            OnPublishGroupTopic?.Invoke(message);
        else if (IsGuildTopic(message.Topic))
            OnPublishGuildTopic?.Invoke(message);
    }

    protected override void OnWhisperHandler(ChatMessageData whisper)
    {
        if (IsCallForHelp(whisper))
            return;
        var room = GetWhisperRoom(whisper.WhisperTopic!);
        // What is new stands below what it answers, and isn't read yet, whatever the two clocks say.
        var isNew = whisper.IsSelf || room.messageList.All(said => said.MessageId < whisper.MessageId);
        if (isNew && room.GetUpdateTime() is var latest && latest >= whisper.Time)
            whisper.Time = latest.AddTicks(1);
        if (!room.AddMessage(whisper))
            return;
        SaveWhisperMessage(room);
        UpdateUnreadCount();
        OnWhisper?.Invoke(whisper);
    }

    protected override void OnDisconnectHandler() => OnDisconnect?.Invoke();

    public static string GetMyUserId() => Works.UserProfileDataManager.GetMyUserId();

    static bool IsCallForHelp(ChatMessageData message) =>
        message.MessageType is >= ChatMessageType.HELP_FRIEND and <= ChatMessageType.HELP_GUILD;

    public static TargetMapData? GetTargetMapDataByQuestId(string? questId) => Works.MapDataManager.GetTargetMapDataByQuestId(questId);

    // Many messages may come in one frame.
    protected override void OnLateFrame()
    {
        WriteWhisperRooms();
        if (_isReadingChanged)
            SaveChatLastReadMessageInfo();
    }
}
