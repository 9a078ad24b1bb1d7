namespace Velto;

/// <summary>The page of friends to turn to.</summary>
[Spare]
public class FriendSubContentChangeData
{
    public FriendTabType type;
}
