namespace Velto;

/// <summary>Steps back within the event pages.</summary>
public class EventContentBackEvent;
