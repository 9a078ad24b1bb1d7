namespace Velto;

/// <summary>A character in the deck editor.</summary>
public class DeckEditCharacterCellData
{
    public IUserCharacterData Character { get; set; } = null!;
    public bool IsInstalled { get; set; }
    public bool IsEditingCharacter { get; set; }
}
