namespace Velto;

/// <summary>The page of friends to turn to.</summary>
public class FriendSubContentChangeData
{
    public FriendTabType type;
}
