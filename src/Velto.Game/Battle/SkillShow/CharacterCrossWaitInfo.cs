namespace Velto;

/// <summary>A character that the player of the labyrinth has chosen to wait.</summary>
public class CharacterCrossWaitInfo(string charaId, bool isChild)
{
    public string CharaId { get; } = charaId;
    public bool IsChild { get; } = isChild;
}
