namespace Velto;

/// <summary>The back key has reached the map.</summary>
public class MapContentBackEvent;
