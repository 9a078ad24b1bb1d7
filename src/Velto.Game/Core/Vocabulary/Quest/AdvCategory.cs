namespace Velto;

/// <summary>Shelf on which a story stands.</summary>
public enum AdvCategory
{
    MAIN,
    FATE,
    EVENT,
    OTHER,
}
