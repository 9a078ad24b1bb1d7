namespace Velto;

[ApiRecord]
public sealed partial class ProfileGetResponseDto
{
    public string target_user_id;
    public int search_user_id;
    public string name;
    public string status;
    public bool is_requestable;
    public string blacklist_status;
    public int rank;
    public int total_power;
    public string comment;
    public ProfileGetTimeResponseData time;
    public string leader_character_id;
    public ProfileGetDeckCharactersResponseData[] deck_characters;
    public string public_chat_id;
}

[ApiRecord]
public sealed partial class ProfileGetTimeResponseData
{
    public long access;
}

[ApiRecord]
public sealed partial class ProfileGetDeckCharactersResponseData
{
    public string character_id;
    public int level;
    public int limit_break;
    public ProfileGetWeaponResponseData weapon;
    public ProfileGetChainSetResponseData[] chain_set;
    public ProfileGetChargeSetResponseData[] charge_set;
}

[ApiRecord]
public sealed partial class ProfileGetWeaponResponseData
{
    public string attack;
    public string defense;
    public string accessory;
    public string bio;
}

[ApiRecord]
public sealed partial class ProfileGetChainSetResponseData
{
    public string user_weapon_id;
    public string skill_id;
}

[ApiRecord]
public sealed partial class ProfileGetChargeSetResponseData
{
    public string user_weapon_id;
    public string skill_id;
}
