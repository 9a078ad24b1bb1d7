namespace Velto;

/// <summary>Sunbeams from the upper corner of the map.</summary>
public class MapRays : Component;
