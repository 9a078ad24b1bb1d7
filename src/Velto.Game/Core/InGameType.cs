namespace Velto;

/// <summary>Kind of the running battle.</summary>
public enum InGameType
{
    NONE,
    TUTORIAL,
    NORMAL,
    LABYRINTH,
    HUNT,
}
