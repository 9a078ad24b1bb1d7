namespace Velto;

/// <summary>A request was accepted.</summary>
public class FriendAcceptEvent
{
    public string userId = "";
}
