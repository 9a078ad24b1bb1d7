namespace Velto;

/// <summary>How the map gets to a place.</summary>
public enum RoutingType
{
    FIRST_ANIMATION,
    ANIMATION,

    /// <summary>Makes the place ready without going there.</summary>
    LOAD_ONLY,
}
