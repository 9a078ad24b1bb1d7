namespace Velto;

/// <summary>What friends are sorted by.</summary>
public class FriendSortButton : SortToggleButton
{
    public FriendSortKey SortKey { get; set; }
}
