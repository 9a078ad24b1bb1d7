namespace Velto;

/// <summary>On which side of the own player an enemy stands.</summary>
public enum PositionType
{
    NONE,
    LEFT,
    RIGHT,
    FRONT,
}
