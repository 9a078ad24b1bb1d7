using Google.Protobuf;

namespace Velto.Server;

/// <summary>What the chat asks of the game. Asked on threads of the connections, one call at a time.</summary>
public interface IChatRules
{
    /// <summary>The player behind the token that the game gave out; null refuses him.</summary>
    string? UserOf(string identityToken);

    /// <summary>Whether the player may hear the topic, such as that of a guild.</summary>
    bool MayHear(string topic, string userId);

    /// <summary>Whether what the topic was for is over. Those who are in it may end their talk.</summary>
    bool IsOver(string topic);

    /// <summary>Whether the player may speak there, also without hearing it.</summary>
    bool MaySpeak(string topic, string userId);

    /// <summary>Whether there is such a player, and whether he wants to hear the other one.</summary>
    (bool Exists, bool Listens) WouldHear(string to, string from);

    /// <summary>What the game sends along with a message, with the sender's true name.</summary>
    ByteString Sign(ByteString data, string userId);
}
