namespace Velto;

/// <summary>A request was taken back.</summary>
public class FriendPendingCancelEvent
{
    public string userId = "";
}
