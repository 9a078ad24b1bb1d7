namespace Velto;

/// <summary>Where an enemy stands as the player sees it.</summary>
public enum PositionType
{
    NONE,
    LEFT,
    RIGHT,
    FRONT,
}
