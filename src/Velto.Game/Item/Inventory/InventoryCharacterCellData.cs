namespace Velto;

/// <summary>A character in the inventory.</summary>
public class InventoryCharacterCellData
{
    public UserCharacterData CharacterData { get; set; } = null!;

    /// <summary>Whether it stands in a deck.</summary>
    public bool Installed { get; set; }
}
