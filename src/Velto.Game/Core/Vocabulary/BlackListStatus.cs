namespace Velto;

/// <summary>Whether the player has shut somebody out.</summary>
public enum BlackListStatus
{
    NONE,
    REFUSED,
}
