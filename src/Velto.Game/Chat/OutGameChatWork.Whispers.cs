using System.Text;
using System.Text.Json;

namespace Velto;

// Whispers are kept on this machine only: one file for each partner of each account. Its first line tells of the partner, each further one holds a message.
public sealed partial class OutGameChatWork
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    readonly Dictionary<string, ChatWhisperRoomData> _whisperRoomList = [];
    readonly HashSet<ChatWhisperRoomData> _unsavedRooms = [];

    public static string GetSaveWhisperRoomDir() =>
        Path.Combine(VeltoUserDataStorageUtility.GetPersistentStorageDir(), MD5.Hash("private_chat"));

    public static string MakeSaveWhisperRoomFilePath(string fileName) => Path.Combine(GetSaveWhisperRoomDir(), MD5.Hash(fileName));

    // Several accounts of one machine may talk to the same partner.
    static string PathOf(ChatWhisperRoomData room) => MakeSaveWhisperRoomFilePath($"{room.myUserId} {room.whisperTopic}");

    public static string MakeWhisperKey(string sender, string to) => sender == GetMyUserId() ? to : sender;

    public bool IsWhisper(string key) => _whisperRoomList.ContainsKey(key);

    public List<ChatWhisperRoomData> GetWhisperRoomList() => [.. _whisperRoomList.Values];

    /// <param name="updateUnreadCount">It is being shown: all of it counts as read.</param>
    public ChatMessageList GetWhisperMessages(string senderId, bool updateUnreadCount = true)
    {
        var messages = GetWhisperRoom(senderId).messageList;
        if (updateUnreadCount && MarkAsRead(senderId, messages))
            UpdateUnreadCount();
        return messages;
    }

    /// <summary>The talk with that player; an empty one when there was none.</summary>
    public ChatWhisperRoomData GetWhisperRoom(string senderId)
    {
        if (!_whisperRoomList.TryGetValue(senderId, out var room))
            _whisperRoomList[senderId] = room = new() { whisperTopic = senderId, myUserId = GetMyUserId() };
        return room;
    }

    /// <inheritdoc cref="GetWhisperRoom(string)"/>
    public ChatWhisperRoomData GetWhisperRoom(StartWhisperEvent startWhisperEvent)
    {
        var room = GetWhisperRoom(startWhisperEvent.userId);
        room.name = startWhisperEvent.userName;
        room.leaderAssetId = startWhisperEvent.leaderAssetId;
        room.leaderRarity = startWhisperEvent.leaderRarity;
        room.limitBreakCount = startWhisperEvent.limitBreakCount;
        return room;
    }

    // ---- files

    /// <summary>At the end of the frame, when all of its messages have come.</summary>
    public void SaveWhisperMessage(ChatWhisperRoomData whisperRoom) => _unsavedRooms.Add(whisperRoom);

    void WriteWhisperRooms()
    {
        if (_unsavedRooms.Count == 0)
            return;
        foreach (var room in _unsavedRooms)
            DataStorageUtils.Guard("A whisper can't be kept: ", () => Files.Write(PathOf(room), Write(room), sure: false));
        _unsavedRooms.Clear();
    }

    static byte[] Write(ChatWhisperRoomData room)
    {
        var lines = new StringBuilder(JsonSerializer.Serialize(room, Fields)).Append('\n');
        foreach (var message in room.messageList)
            if (message.MessageType != ChatMessageType.TIME)
                lines.Append(JsonSerializer.Serialize(message)).Append('\n');
        return Encoding.UTF8.GetBytes(lines.ToString());
    }

    // Beyond the limit the oldest talks are forgotten.
    public void InitWhisperRoomList()
    {
        var me = GetMyUserId();
        var rooms = Files
            .In(GetSaveWhisperRoomDir())
            .Select(LoadWhisperRoom)
            .OfType<ChatWhisperRoomData>()
            .Where(room => room.myUserId == me)
            .OrderByDescending(static room => room.GetUpdateTime())
            .ToArray();
        VeltoLogger.Info("[OutGameChatWork]InitWhisperRoomList whisperFileCount:" + rooms.Length);
        var limit = Math.Min(rooms.Length, VeltoCommonSetting.chat.MAX_DIRECT_TOPIC);
        foreach (var room in rooms.AsSpan(0, limit))
            _whisperRoomList[room.whisperTopic] = room;
        foreach (var room in rooms.AsSpan(limit))
            DeleteWhisperRoomFile(room);
    }

    /// <summary>Null for a file that tells of no partner, which is deleted. A message that can't be read is left out.</summary>
    public static ChatWhisperRoomData? LoadWhisperRoom(string filePath)
    {
        var lines = Encoding.UTF8.GetString(Files.Read(filePath) ?? []).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        if (lines is not [var header, .. var messages] || Read<ChatWhisperRoomData>(header) is not { whisperTopic.Length: > 0 } room)
        {
            Log.Warn("[OutGameChatWork]LoadWhisperRoom deleteFile:" + filePath);
            Files.Delete(filePath);
            return null;
        }
        foreach (var line in messages)
            if (Read<ChatMessageData>(line) is { WhisperTopic.Length: > 0 } message)
                room.messageList.AddMessage(message);
        return room;
    }

    static T? Read<T>(string line)
        where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(line, Fields);
        }
        catch (Exception e) when (e is JsonException or ArgumentException)
        {
            Log.Warn("[OutGameChatWork]LoadWhisperRoom parse Error. " + e.Message);
            return null;
        }
    }

    public static void DeleteWhisperRoomFile(ChatWhisperRoomData room)
    {
        VeltoLogger.Info("[OutGameChatWork]DeleteWhisperRoomFile file:" + PathOf(room));
        Files.Delete(PathOf(room));
    }

    public static void DeleteAllWhisperRoomFile() =>
        DataStorageUtils.Guard(
            "[OutGameChatWork]DeleteAllWhisperRoomFile Error. ",
            static () => Files.DeleteFolder(GetSaveWhisperRoomDir())
        );

    public static void RemoveWhispeData() => DeleteAllWhisperRoomFile();
}
