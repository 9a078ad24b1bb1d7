namespace Velto;

/// <summary>A request was accepted.</summary>
[Spare]
public class FriendAcceptEvent
{
    public string userId = "";
}
