namespace Velto;

/// <summary>Race of a character.</summary>
public enum Race
{
    OTHER = -1,
    HUMAN,
    GIANT,
    ZOO,
    IRVANTHE,
    EARTH,
}
