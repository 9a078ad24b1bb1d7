namespace Velto;

/// <summary>Opens the friends at a tab.</summary>
[Spare]
public class FriendInitSubContentData : ISubContentChangeData
{
    public FriendTabType type;
}
