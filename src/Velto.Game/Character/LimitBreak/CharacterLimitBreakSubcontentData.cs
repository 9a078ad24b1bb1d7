namespace Velto;

/// <summary>Opens the limit break screen with a character.</summary>
public class CharacterLimitBreakSubcontentData : ISubContentChangeData
{
    public string characterId = "";
}
