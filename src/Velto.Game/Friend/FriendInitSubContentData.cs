namespace Velto;

/// <summary>Opens the friends at a tab.</summary>
public class FriendInitSubContentData : ISubContentChangeData
{
    public FriendTabType type;
}
