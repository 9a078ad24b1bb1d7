namespace Velto.Server;

/// <summary>What rooms ask of the battles they belong to. Asked on threads of the connections, one call at a time.</summary>
public interface IRoomRules
{
    /// <summary>The player behind the token that a battle gave out; null refuses him.</summary>
    string? UserOf(string authToken);

    /// <summary>Whether the player belongs into the room; its name is the battle's id.</summary>
    bool MayJoin(string room, string userId);

    /// <summary>Who is there, in the order in which they came. Comes before they hear of a change, so that they find a host among them when they ask.</summary>
    /// <param name="isHostMissed">They have waited for their host long enough.</param>
    /// <returns>The host; he may still be on his way.</returns>
    string? Present(string room, IReadOnlyList<string> userIds, bool isHostMissed);

    /// <summary>Whether the others should hear a member's message: nobody may speak for somebody else.</summary>
    bool MaySay(string room, string userId, bool isHost, string type, byte[] body);
}
