namespace Velto;

/// <summary>A request was taken back.</summary>
[Spare]
public class FriendPendingCancelEvent
{
    public string userId = "";
}
