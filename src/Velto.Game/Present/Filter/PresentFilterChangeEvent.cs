namespace Velto;

/// <summary>The player has chosen what a list shall show.</summary>
public class PresentFilterChangeEvent
{
    public required PresentListViewModel presentListViewModel;
    public required PresentFilter filter;
}
