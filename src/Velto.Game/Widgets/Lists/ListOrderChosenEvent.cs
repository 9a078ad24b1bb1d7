namespace Velto;

/// <summary>The player has chosen what a list shows and in which order: he wants to see what comes first now, however far he had scrolled.</summary>
public class ListOrderChosenEvent;
