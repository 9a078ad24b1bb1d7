namespace Velto;

/// <summary>Which of the player's stones count.</summary>
public enum StonePointType
{
    ALL,
    EARNED,
    PAID,
}
