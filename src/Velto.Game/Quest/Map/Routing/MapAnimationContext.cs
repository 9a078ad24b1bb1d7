namespace Velto;

/// <summary>How every part of the map reaches the whole and its buttons.</summary>
public class MapAnimationContext
{
    public required MapAnimation root;
    public required MapUI ui;
}
