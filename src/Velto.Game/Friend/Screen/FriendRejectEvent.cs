namespace Velto;

/// <summary>A request was declined.</summary>
public class FriendRejectEvent
{
    public string userId = "";
}
