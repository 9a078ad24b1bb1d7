namespace Velto;

/// <summary>Asks that player to be friends, once the player has confirmed it.</summary>
public class FriendRequestEvent
{
    public string userId = "";
}
