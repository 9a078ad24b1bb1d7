using System.Collections.Concurrent;

namespace Velto.Server;

/// <summary>
/// Tells the room and chat services who somebody is. The game API hands out a pass; the service that gets it asks here.
/// They are kept in memory only: after a restart the client asks for a new one.
/// </summary>
public sealed class Passes
{
    readonly ConcurrentDictionary<string, string> _toChat = [],
        _toRooms = [];

    /// <summary>A new pass to the chat service.</summary>
    public string ToChat(string userId) => New(_toChat, userId);

    /// <summary>A new pass to the room service.</summary>
    public string ToRooms(string userId) => New(_toRooms, userId);

    /// <summary>Whose pass this is, or null for one that nobody was given.</summary>
    public string? InChat(string? pass) => pass == null ? null : _toChat.GetValueOrDefault(pass);

    /// <inheritdoc cref="InChat"/>
    public string? InRooms(string? pass) => pass == null ? null : _toRooms.GetValueOrDefault(pass);

    static string New(ConcurrentDictionary<string, string> passes, string userId)
    {
        // One pass for each player: the last one counts.
        foreach (var old in passes.Where(pass => pass.Value == userId))
            passes.TryRemove(old);
        var pass = Call.NewId();
        passes[pass] = userId;
        return pass;
    }
}
