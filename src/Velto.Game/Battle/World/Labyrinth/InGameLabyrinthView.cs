namespace Velto;

/// <summary>The root of a labyrinth battle's presentation.</summary>
public class InGameLabyrinthView : InGameView;
