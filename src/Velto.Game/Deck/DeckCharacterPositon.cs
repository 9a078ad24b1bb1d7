namespace Velto;

/// <summary>Place of a character in the deck.</summary>
public enum DeckCharacterPositon
{
    FIRST,
    SECOND,
    THIRD,
    FOURTH,
}
