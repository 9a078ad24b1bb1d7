namespace Velto;

/// <summary>Marks an object with what a list is sorted by.</summary>
public class SortKeyHolder : Component
{
    public Sortkey sortKey;
}
