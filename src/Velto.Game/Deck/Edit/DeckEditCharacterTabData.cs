namespace Velto;

/// <summary>The character tab of the deck editor.</summary>
[Spare]
public class DeckEditCharacterTabData
{
    public List<DeckEditCharacterCellData> CharacterCellList { get; set; } = [];
}
