namespace Velto;

/// <summary>The quest pages have closed.</summary>
public class QuestCloseEvent;
