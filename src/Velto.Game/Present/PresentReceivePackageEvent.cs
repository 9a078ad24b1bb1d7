namespace Velto;

/// <summary>The player wants everything that a list shows.</summary>
public class PresentReceivePackageEvent
{
    public PresentTab tab;
    public required PresentListViewModel vm;
}
