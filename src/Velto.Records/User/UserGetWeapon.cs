namespace Velto;

[ApiRecord]
public sealed partial class UserGetWeaponResponseDto
{
    public UserGetWeaponListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetWeaponListResponseData
{
    public string user_weapon_id;
    public string weapon_id;
    public int exp;
    public int level;
    public bool locked;
    public bool installed;
    public UserGetWeaponTimeResponseData time;
    public int evolution;
    public int limit_break;
    public UserGetWeaponPowerResponseData power;
    public UserGetWeaponTreePowerResponseData tree_power;
    public UserGetWeaponSkillFlashResponseData skill_flash;
    public List<int> skill_tree;
    public UserGetWeaponActiveSkillResponseData[] active_skill;
    public UserGetWeaponPassiveSkillResponseData passive_skill;
    public int liberation;

    /// <summary>What its tree has forgotten, as it would come back.</summary>
    public UserGetWeaponActiveSkillResponseData[] forgotten_skill;
}

[ApiRecord]
public sealed partial class UserGetWeaponTimeResponseData
{
    public long create;
    public long update;
}

[ApiRecord]
public sealed partial class UserGetWeaponPowerResponseData
{
    public int hp;
    public int magic_attack;
    public int magic_defense;
    public int physical_attack;
    public int physical_defense;
    public int total;
}

[ApiRecord]
public sealed partial class UserGetWeaponTreePowerResponseData
{
    public int hp;
    public int magic_attack;
    public int magic_defense;
    public int physical_attack;
    public int physical_defense;
    public double critical;
    public int speed;
}

[ApiRecord]
public sealed partial class UserGetWeaponSkillFlashResponseData
{
    public int level;
    public string skill_id;
    public UserGetWeaponTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetWeaponActiveSkillResponseData
{
    public string skill_id;
    public int level;
    public UserGetWeaponTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetWeaponPassiveSkillResponseData
{
    public string skill_id;
    public int level;
    public UserGetWeaponTimeResponseData time;
}
