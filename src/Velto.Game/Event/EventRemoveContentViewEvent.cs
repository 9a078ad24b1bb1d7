namespace Velto;

/// <summary>Takes the event pages away.</summary>
public class EventRemoveContentViewEvent;
