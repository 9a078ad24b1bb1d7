namespace Velto;

/// <summary>A place by its id and its level.</summary>
[Spare]
public class RouteInfo
{
    public string? id;
    public int hierarchy;
}
