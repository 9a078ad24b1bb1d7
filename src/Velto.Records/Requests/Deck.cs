namespace Velto;

public sealed class DeckChangeCurrentRequestDto(string deck_id, int sequence)
    : UserDataRequestDto("deck.changeCurrent", [deck_id], sequence);

public sealed class DeckEditRequestDto(
    string deck_id,
    DeckEditCharactersDto[] characters,
    string leader_character_id,
    bool is_copy,
    int sequence
) : UserDataRequestDto("deck.edit", [deck_id, characters, leader_character_id, is_copy], sequence);

public sealed class DeckSortRequestDto(string deck_id, List<string> characters, string leader_character_id, int sequence)
    : UserDataRequestDto("deck.sort", [deck_id, characters, leader_character_id], sequence);

[ApiRecord]
public sealed partial class DeckEditCharactersDto
{
    public string character_id;
    public DeckEditWeaponDto weapon;
    public DeckEditChainSetDto[] chain_set;
    public DeckEditChargeSetDto[] charge_set;
}

[ApiRecord]
public sealed partial class DeckEditWeaponDto
{
    public string attack;
    public string defense;
    public string accessory;
    public string bio;
}

[ApiRecord]
public sealed partial class DeckEditChainSetDto
{
    public string user_weapon_id;
    public string skill_id;
    public string from_type;
}

[ApiRecord]
public sealed partial class DeckEditChargeSetDto
{
    public string user_weapon_id;
    public string skill_id;
    public string from_type;
}
