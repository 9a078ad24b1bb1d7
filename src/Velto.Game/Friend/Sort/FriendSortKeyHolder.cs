namespace Velto;

/// <summary>Names an order of friends in a layout.</summary>
[Spare]
public class FriendSortKeyHolder : Component
{
    public FriendSortKey SortKey;
}
