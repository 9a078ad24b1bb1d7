using System.Text;
using System.Text.Json;

namespace Velto;

// Whispers are kept on this machine only: one file for each partner of each account. Its first line tells of the partner, each further one holds a message.
public sealed partial class OutGameChatWork
{
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    readonly Dictionary<string, ChatWhisperRoomData> _whisperRoomList = [];
    readonly HashSet<ChatWhisperRoomData> _unsavedRooms = [];

    // Another program may hold them for a moment. Each is tried again before its talk is shown or written.
    readonly HashSet<string> _unreadFiles = [];

    public static string GetSaveWhisperRoomDir() =>
        Path.Combine(VeltoUserDataStorageUtility.GetPersistentStorageDir(), MD5.Hash("private_chat"));

    public static string MakeSaveWhisperRoomFilePath(string fileName) => Path.Combine(GetSaveWhisperRoomDir(), MD5.Hash(fileName));

    // Several accounts of one machine may talk to the same partner.
    static string PathOf(ChatWhisperRoomData room) => MakeSaveWhisperRoomFilePath($"{room.myUserId} {room.whisperTopic}");

    public static string MakeWhisperKey(string sender, string to) => sender == GetMyUserId() ? to : sender;

    public bool IsWhisper(string key) => _whisperRoomList.ContainsKey(key);

    public List<ChatWhisperRoomData> GetWhisperRoomList()
    {
        ReadWhisperRooms([.. _unreadFiles]);
        return [.. _whisperRoomList.Values];
    }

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
        ReadWhisperRooms([.. _unreadFiles]);
        foreach (var room in _unsavedRooms)
            if (!_unreadFiles.Contains(PathOf(room))) // or all that it holds would be lost
                Write(room);
        _unsavedRooms.Clear();
    }

    static void Write(ChatWhisperRoomData room)
    {
        var lines = new StringBuilder(JsonSerializer.Serialize(room, Fields)).Append('\n');
        var messages = room.messageList.Where(static message => message.MessageType != ChatMessageType.TIME);
        foreach (var message in messages.TakeLast(VeltoCommonSetting.chat.MAX_DIRECT_STOCK_NUMBER))
            lines.Append(JsonSerializer.Serialize(message)).Append('\n');
        DataStorageUtils.Guard(
            "A whisper can't be kept: ",
            () => Files.Write(PathOf(room), Encoding.UTF8.GetBytes(lines.ToString()), sure: false)
        );
    }

    /// <summary>Of too many talks the oldest are still listed, but not kept for the next time.</summary>
    public void InitWhisperRoomList()
    {
        var files = Files.In(GetSaveWhisperRoomDir());
        Log.Info("[OutGameChatWork]InitWhisperRoomList whisperFileCount:" + files.Length);
        ReadWhisperRooms(files);
        var limit = VeltoCommonSetting.chat.MAX_DIRECT_TOPIC;
        if (_whisperRoomList.Count <= limit)
            return;
        VeltoLogger.InfoFormat("[OutGameChatWork]InitWhisperRoomList saveFileLimit:{0} savedFileCount:{1}", limit, _whisperRoomList.Count);
        foreach (var room in _whisperRoomList.Values.OrderByDescending(static room => room.GetUpdateTime()).Skip(limit))
            DeleteWhisperRoomFile(room);
    }

    void ReadWhisperRooms(string[] files)
    {
        foreach (var file in files)
            try
            {
                if (LoadWhisperRoom(file) is { } room && room.myUserId == GetMyUserId())
                    Join(room);
                _unreadFiles.Remove(file);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                if (_unreadFiles.Add(file))
                    Log.Warn($"The talk in '{file}' can't be read now: {e.Message}");
            }
    }

    // Something may have been said there already.
    void Join(ChatWhisperRoomData stored)
    {
        if (!_whisperRoomList.TryAdd(stored.whisperTopic, stored))
            foreach (var message in stored.messageList)
                if (message.MessageType != ChatMessageType.TIME)
                    _whisperRoomList[stored.whisperTopic].AddMessage(message);
    }

    /// <summary>Null for a file that tells of no partner, which is deleted. A message that can't be read is left out, from then on in the file too.</summary>
    public static ChatWhisperRoomData? LoadWhisperRoom(string filePath)
    {
        Log.Info("[OutGameChatWork]START LoadWhisperRoom file:" + filePath);
        var lines = Encoding.UTF8.GetString(Files.Read(filePath) ?? []).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        var room = ReadHeader(lines.FirstOrDefault());
        if (room is { whisperTopic.Length: > 0 })
            ReadMessages(room, lines.AsSpan(1));
        else
        {
            VeltoLogger.InfoFormat(
                "[OutGameChatWork]LoadWhisperRoom deleteFile(headerParseSuccess:{0}, whisperTopic.IsNullOrEmpty:{1}):{2}",
                room is not null,
                true,
                filePath
            );
            Files.Delete(filePath);
            room = null;
        }
        Log.Info("[OutGameChatWork]END LoadWhisperRoom");
        return room;
    }

    static ChatWhisperRoomData? ReadHeader(string? line)
    {
        if (line is not null)
            return Read<ChatWhisperRoomData>(line, fault => $"header parse Error. {fault}\n{line}");
        Log.Error("[OutGameChatWork]LoadWhisperRoom header is null or empty. ");
        return null;
    }

    static void ReadMessages(ChatWhisperRoomData room, ReadOnlySpan<string> lines)
    {
        var count = 0;
        var max = VeltoCommonSetting.chat.MAX_DIRECT_STOCK_NUMBER;
        room.messageList = new(max);
        foreach (var line in lines)
        {
            if (Read<ChatMessageData>(line, static fault => "message parse Error. " + fault) is not { } message)
                continue;
            if (message.WhisperTopic.IsNullOrEmpty())
            {
                Log.Error("[OutGameChatWork]LoadWhisperRoom invalid message. WhisperTopic is null or empty");
                continue;
            }
            room.messageList.AddMessage(message);
            count++;
        }
        var isDamaged = count < lines.Length;
        if (!isDamaged && count <= max)
            return;
        VeltoLogger.InfoFormat(
            "[OutGameChatWork]LoadWhisperRoom overwrite file: count({0}) > stockMessageMax({1}), messageJsonError({2})",
            count,
            max,
            isDamaged
        );
        Write(room);
    }

    static T? Read<T>(string line, Func<string, string> describe)
        where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(line, Fields);
        }
        catch (Exception e) when (e is JsonException or ArgumentException)
        {
            Log.Error("[OutGameChatWork]LoadWhisperRoom " + describe(e.Message));
            return null;
        }
    }

    public static void DeleteWhisperRoomFile(ChatWhisperRoomData room)
    {
        Log.Info("[OutGameChatWork]DeleteWhisperRoomFile file:" + PathOf(room));
        Files.Delete(PathOf(room));
    }

    public static void DeleteAllWhisperRoomFile() =>
        DataStorageUtils.Guard(
            "[OutGameChatWork]DeleteAllWhisperRoomFile Error. ",
            static () => Files.DeleteFolder(GetSaveWhisperRoomDir())
        );

    public static void RemoveWhispeData() => DeleteAllWhisperRoomFile();
}
