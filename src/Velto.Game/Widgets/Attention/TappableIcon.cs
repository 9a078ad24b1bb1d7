namespace Velto;

/// <summary>The small mark at the edge of what can be tapped for more.</summary>
public class TappableIcon : Component;
