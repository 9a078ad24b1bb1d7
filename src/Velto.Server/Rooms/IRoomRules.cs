namespace Velto.Server;

/// <summary>What rooms ask of the battles they belong to. Asked on threads of the connections, one call at a time.</summary>
public interface IRoomRules
{
    /// <summary>The player behind the token that a battle gave out; null refuses him.</summary>
    string? UserOf(string authToken);

    /// <summary>Whether the player belongs into the room; its name is the battle's id.</summary>
    bool MayJoin(string room, string userId);

    /// <summary>The player is gone for good. Comes before the others hear of it, so that they find a new host when they ask.</summary>
    void Left(string room, string userId, IReadOnlyList<string> remaining);

    /// <summary>The player takes over as host.</summary>
    void TakesHost(string room, string userId);
}
