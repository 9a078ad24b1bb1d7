namespace Velto;

/// <summary>Says in a popup that its content comes later.</summary>
public class LaterNote : Component;
