namespace Velto;

/// <summary>A player was looked for.</summary>
[Spare]
public class FriendSearchEvent
{
    public string userId = "";
}
