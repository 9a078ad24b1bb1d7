using System.Text.Json;
using static Velto.GameState;

namespace Velto;

// Whispers are kept on this machine only: one file for each partner of each account.
public sealed partial class OutGameChatWork
{
    readonly Dictionary<string, ChatWhisperRoomData> _whisperRooms = [];
    readonly HashSet<ChatWhisperRoomData> _unsavedRooms = [];

    static string WhisperFolder => Path.Combine(VeltoUserDataStorageUtility.GetPersistentStorageDir(), MD5.Hash("private_chat"));

    static string FileOf(ChatWhisperRoomData room) => Path.Combine(WhisperFolder, MD5.Hash($"{room.myUserId} {room.whisperTopic}"));

    public List<ChatWhisperRoomData> GetWhisperRoomList() => [.. _whisperRooms.Values];

    /// <summary>Null when nobody has whispered.</summary>
    public ChatMessageList? GetWhisperMessages(string userId) => _whisperRooms.GetValueOrDefault(userId)?.messageList;

    public ChatWhisperRoomData GetWhisperRoom(string userId)
    {
        if (!_whisperRooms.TryGetValue(userId, out var room))
            _whisperRooms[userId] = room = new() { whisperTopic = userId, myUserId = Works.UserProfileDataManager.GetMyUserId() };
        return room;
    }

    public ChatWhisperRoomData GetWhisperRoom(StartWhisperEvent partner)
    {
        var room = GetWhisperRoom(partner.userId);
        (room.name, room.leaderAssetId, room.leaderRarity, room.limitBreakCount) = (
            partner.userName,
            partner.leaderAssetId,
            partner.leaderRarity,
            partner.limitBreakCount
        );
        return room;
    }

    void Keep(ChatMessageData whisper)
    {
        var room = GetWhisperRoom(whisper.WhisperTopic!);
        // An answer stands below what it answers, whatever the two clocks say.
        if (whisper.IsSelf && room.GetUpdateTime() is var latest && latest > whisper.Time)
            whisper.Time = latest;
        room.AddMessage(whisper);
        _unsavedRooms.Add(room);
    }

    void SaveWhisperRooms()
    {
        if (_unsavedRooms.Count == 0)
            return;
        foreach (var room in _unsavedRooms)
            DataStorageUtils.Guard("A whisper can't be kept: ", () => Files.Write(FileOf(room), BinaryUtils.Serialize(room), sure: false));
        _unsavedRooms.Clear();
    }

    // Beyond the limit the oldest talks are forgotten.
    void LoadWhisperRooms()
    {
        var me = Works.UserProfileDataManager.GetMyUserId();
        var rooms = Files
            .In(WhisperFolder)
            .Select(ReadWhisperRoom)
            .OfType<ChatWhisperRoomData>()
            .Where(room => room.myUserId == me)
            .OrderByDescending(static room => room.GetUpdateTime())
            .ToArray();
        var limit = Math.Min(rooms.Length, VeltoCommonSetting.chat.MAX_DIRECT_TOPIC);
        foreach (var room in rooms.AsSpan(0, limit))
            _whisperRooms[room.whisperTopic] = room;
        foreach (var room in rooms.AsSpan(limit))
            Files.Delete(FileOf(room));
    }

    static ChatWhisperRoomData? ReadWhisperRoom(string file)
    {
        try
        {
            if (BinaryUtils.Deserialize<ChatWhisperRoomData>(Files.Read(file)!) is { whisperTopic.Length: > 0 } room)
                return room;
        }
        catch (Exception e) when (e is JsonException or ArgumentException)
        {
            Log.Warn($"A damaged talk is forgotten: {e.Message}");
        }
        Files.Delete(file);
        return null;
    }

    public static void RemoveWhispeData() => Files.DeleteFolder(WhisperFolder);
}
