namespace Velto;

/// <summary>The screen whose list is sorted.</summary>
public enum CharacterCommonSortContentType
{
    DEFAULT,
    CHARACTER_LIMIT_BREAK,
    LIST,
    PARTY_EDIT,
    INVENTORY,
}
