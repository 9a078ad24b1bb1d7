namespace Velto;

/// <summary>Shows the fighters' skills in a labyrinth, charge connects among them.</summary>
public class InGameLabyrinthFighters : InGameFighters;
