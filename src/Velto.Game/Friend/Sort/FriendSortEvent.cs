namespace Velto;

/// <summary>The player has chosen an order for his friends.</summary>
public class FriendSortEvent
{
    public FriendSortKey Key;
    public SortType Type;
}
