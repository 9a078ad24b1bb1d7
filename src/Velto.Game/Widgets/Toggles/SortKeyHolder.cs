namespace Velto;

/// <summary>Marks an object with what a list is sorted by.</summary>
[Spare]
public class SortKeyHolder : Component
{
    public Sortkey sortKey;
}
