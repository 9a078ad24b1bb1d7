namespace Velto;

/// <summary>A player was looked for.</summary>
public class FriendSearchEvent
{
    public string userId = "";
}
