namespace Velto;

/// <inheritdoc cref="IUserDeckData"/>
public partial class UserDeckData : IUserDeckData
{
    public string DeckId { get; set; } = "";
    public int DeckIndex { get; set; }
    public string LeaderCharacterId { get; set; } = "";
    public IUserDeckCharacterData[] CharacterList { get; set; } = [];

    int _totalPower;

    public UserDeckData() { }

    /// <summary>The copy keeps the power of this moment until 0 is stored.</summary>
    public UserDeckData(IUserDeckData? source)
    {
        if (source is null)
            return;
        DeckId = source.DeckId;
        DeckIndex = source.DeckIndex;
        LeaderCharacterId = source.LeaderCharacterId;
        _totalPower = source.TotalPower;
        CharacterList = [.. source.CharacterList.Select(character => new UserDeckCharacterData(character))];
    }

    /// <summary>The stored power, or that of all slots when none is stored.</summary>
    public int TotalPower
    {
        get => _totalPower > 0 ? _totalPower : CharacterList?.Sum(character => character?.DeckCharacterTotalPower ?? 0) ?? 0;
        set => _totalPower = value;
    }

    public IUserDeckCharacterData? LeaderCharacter => Array.Find(CharacterList, IsLeader);
    public int LeaderSlot => Math.Max(0, Array.FindIndex(CharacterList, IsLeader));

    // An empty deck has no leader, though its empty slots have the same empty id.
    bool IsLeader(IUserDeckCharacterData? character) =>
        character is { CharacterId.Length: > 0 } && character.CharacterId == LeaderCharacterId;

    public override string ToString() =>
        $"[UserDeckData: DeckId={DeckId} DeckIndex={DeckIndex}, LeaderCharacterId={LeaderCharacterId}, "
        + $"TotalPower={TotalPower}, LeaderCharacter={LeaderCharacter}, "
        + $"DeckCharacterList={string.Concat(CharacterList?.Select(character => character + ", ") ?? [])}]";
}
