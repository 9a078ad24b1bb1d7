namespace Velto;

/// <summary>Ascending or descending.</summary>
public class OrderToggleButton : SortToggleButton
{
    public SortType SortType { get; private set; }

    public OrderToggleButton Setup(SortType value)
    {
        SortType = value;
        return this;
    }
}
