namespace Velto;

/// <summary>Marks an object with the order in which a list is sorted.</summary>
[Spare]
public class SortTypeHolder : Component
{
    public SortType SortType;
}
