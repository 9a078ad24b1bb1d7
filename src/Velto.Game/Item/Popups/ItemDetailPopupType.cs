namespace Velto;

/// <summary>Why an item's details are shown.</summary>
public enum ItemDetailPopupType
{
    REWARD,
    MATERIAL,
    OWNED,
}
