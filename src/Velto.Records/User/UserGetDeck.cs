namespace Velto;

[ApiRecord]
public sealed partial class UserGetDeckResponseDto
{
    public UserGetDeckListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetDeckListResponseData
{
    public string deck_id;
    public int deck_index;
    public string leader_character_id;
    public UserGetDeckCharactersResponseData[] characters;
}

[ApiRecord]
public sealed partial class UserGetDeckCharactersResponseData
{
    public string character_id;
    public UserGetDeckWeaponResponseData weapon;
    public UserGetDeckChainSetResponseData[] chain_set;
    public UserGetDeckChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class UserGetDeckWeaponResponseData
{
    public string attack;
    public string defense;
    public string accessory;
    public string bio;
}

[ApiRecord]
public sealed partial class UserGetDeckChainSetResponseData
{
    public string user_weapon_id;
    public string skill_id;
    public string from_type;
}

[ApiRecord]
public sealed partial class UserGetDeckChargeSetResponseData
{
    public string user_weapon_id;
    public string skill_id;
    public string from_type;
}
