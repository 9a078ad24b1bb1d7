namespace Velto;

/// <summary>Who may join a shared battle.</summary>
public enum AutoMatchingType
{
    OPEN,
    CLOSED,
    SOLO,
}
