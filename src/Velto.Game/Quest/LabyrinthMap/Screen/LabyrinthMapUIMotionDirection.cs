namespace Velto.OutGame.LabyrinthMap;

/// <summary>The way in which a block of the map's screen slides into its place; from above and below it comes only a little.</summary>
public enum LabyrinthMapUIMotionDirection
{
    LEFT,
    TOP,
    RIGHT,
    BOTTOM,
}
