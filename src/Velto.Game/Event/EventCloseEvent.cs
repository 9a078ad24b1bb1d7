namespace Velto;

/// <summary>The event pages have closed.</summary>
public class EventCloseEvent;
