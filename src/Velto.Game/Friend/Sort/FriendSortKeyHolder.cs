namespace Velto;

/// <summary>Names an order of friends in a layout.</summary>
public class FriendSortKeyHolder : Component
{
    public FriendSortKey SortKey;
}
