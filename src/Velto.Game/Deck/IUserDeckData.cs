namespace Velto;

/// <summary>A deck: the player's party, one character in each slot.</summary>
public interface IUserDeckData
{
    string DeckId { get; }
    int DeckIndex { get; }
    string LeaderCharacterId { get; }
    IUserDeckCharacterData[] CharacterList { get; }
    int TotalPower { get; }
    IUserDeckCharacterData? LeaderCharacter { get; }
    int LeaderSlot { get; }
}
