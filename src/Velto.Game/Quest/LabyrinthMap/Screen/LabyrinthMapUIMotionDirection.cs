namespace Velto.OutGame.LabyrinthMap;

/// <summary>The side from which a block of the map's screen comes.</summary>
public enum LabyrinthMapUIMotionDirection
{
    LEFT,
    TOP,
    RIGHT,
    BOTTOM,
}
