namespace Velto;

/// <summary>A request was declined.</summary>
[Spare]
public class FriendRejectEvent
{
    public string userId = "";
}
