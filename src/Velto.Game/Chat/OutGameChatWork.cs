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
        if (IsBlackListUser(message.UserId) || !GetTopicMessages(message.Topic, false)!.AddMessage(message))
            return;
        if (IsDisableTopicUnreadCount(message.Topic))
            MarkAsRead(message.Topic, GetTopicMessages(message.Topic, false));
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
        if (IsBlackListUser(whisper.UserId))
            return;
        var room = GetWhisperRoom(whisper.WhisperTopic!);
        // An answer stands below what it answers, whatever the two clocks say.
        if (whisper.IsSelf && room.GetUpdateTime() is var latest && latest > whisper.Time)
            whisper.Time = latest;
        room.AddMessage(whisper);
        SaveWhisperMessage(room);
        UpdateUnreadCount();
        OnWhisper?.Invoke(whisper);
    }

    protected override void OnDisconnectHandler() => OnDisconnect?.Invoke();

    public static string GetMyUserId() => Works.UserProfileDataManager.GetMyUserId();

    public static bool IsBlackListUser(string userId) => User.userGetBlacklist?.list?.Any(row => row.blacklist_user_id == userId) ?? false;

    public static TargetMapData? GetTargetMapDataByQuestId(string? questId) => Works.MapDataManager.GetTargetMapDataByQuestId(questId);

    // Many messages may come in one frame.
    protected override void OnLateFrame()
    {
        WriteWhisperRooms();
        if (_isReadingChanged)
            SaveChatLastReadMessageInfo();
    }
}
