namespace Velto;

/// <summary>Removes that friend, once the player has confirmed it.</summary>
public class FriendRemoveEvent
{
    public string userId = "";
}
