using static Velto.GameState;

namespace Velto;

/// <summary>The player's decks. Every question gets records of its own, which the deck screens may change.</summary>
public class UserDeckDataManager : AbsDictionaryDataManager<string, UserDeckData>
{
    public UserDeckDtoConverter Converter { get; } = new();

    public int CurrentDeckIndex => GetCurrentDeckIndex();

    public override UserDeckData? GetData(string? deckId) => Find(row => row.deck_id == deckId);

    public UserDeckData? GetDataByIndex(int deckIndex) => Find(row => row.deck_index == deckIndex);

    public UserDeckData? GetCurrentDeckData() => GetDataByIndex(GetCurrentDeckIndex());

    public int GetCurrentDeckIndex() => Row(row => row.deck_id == User.userGetBase?.current_deck_id)?.deck_index ?? 0;

    public string GetDeckIdByIndex(int deckIndex)
    {
        if (Row(row => row.deck_index == deckIndex) is { } deck)
            return deck.deck_id;
        Log.Error("deck data is empty");
        return "";
    }

    /// <summary>Everybody who stands in any deck.</summary>
    public Dictionary<string, bool> GetInstalledDeckCharacterList() =>
        GetAllDataList()
            .SelectMany(deck => deck.CharacterList)
            .Select(character => character.CharacterId)
            .Where(id => !string.IsNullOrEmpty(id))
            .Distinct()
            .ToDictionary(id => id, _ => true);

    /// <summary>What the decks could become.</summary>
    public List<UserDeckData> GetLvMaxDeckList() =>
        GetAllDataList()
            .ConvertAll(deck => new UserDeckData(deck)
            {
                CharacterList =
                [
                    .. deck.CharacterList.Select(slot =>
                        string.IsNullOrEmpty(slot.CharacterId)
                            ? new UserDeckCharacterData(slot)
                            : new UserDeckCharacterData(
                                Works.UserCharacterDataManager.GetLvMaxUserCharacterData(slot, slot.LimitBreak),
                                slot
                            )
                    ),
                ],
                TotalPower = 0,
            });

    protected override Dictionary<string, UserDeckData> LoadData()
    {
        var decks = new Dictionary<string, UserDeckData>();
        foreach (var row in User.userGetDeck?.list ?? [])
            decks[row.deck_id] = Converter.ConvertUserGetDeckListResponse(row);
        if (decks.Count == 0)
            Log.Error("deck info is empty !!");
        return decks;
    }

    static UserGetDeckListResponseData? Row(Func<UserGetDeckListResponseData, bool> wanted) =>
        User.userGetDeck?.list?.FirstOrDefault(wanted);

    UserDeckData? Find(Func<UserGetDeckListResponseData, bool> wanted) =>
        Row(wanted) is { } row ? Converter.ConvertUserGetDeckListResponse(row) : null;
}
