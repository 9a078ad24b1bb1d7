namespace Velto;

[ApiRecord]
public sealed partial class UserGetWarehouseResponseDto
{
    public UserGetWarehouseListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetWarehouseListResponseData
{
    public string warehouse_id;
    public string status;
    public UserGetWarehouseTimeResponseData time;
    public UserGetWarehouseWeaponsResponseData[] weapons;
}

[ApiRecord]
public sealed partial class UserGetWarehouseTimeResponseData
{
    public long create;
    public long update;
}

[ApiRecord]
public sealed partial class UserGetWarehouseWeaponsResponseData
{
    public string user_weapon_id;
    public string weapon_id;
    public int exp;
    public int level;
    public bool locked;
    public bool installed;
    public UserGetWarehouseTimeResponseData time;
    public int evolution;
    public int limit_break;
    public UserGetWarehousePowerResponseData power;
    public UserGetWarehouseTreePowerResponseData tree_power;
    public UserGetWarehouseSkillFlashResponseData skill_flash;
    public List<int> skill_tree;
    public UserGetWarehouseActiveSkillResponseData[] active_skill;
    public UserGetWarehousePassiveSkillResponseData passive_skill;
    public int liberation;
}

[ApiRecord]
public sealed partial class UserGetWarehousePowerResponseData
{
    public int hp;
    public int magic_attack;
    public int magic_defense;
    public int physical_attack;
    public int physical_defense;
    public int total;
}

[ApiRecord]
public sealed partial class UserGetWarehouseTreePowerResponseData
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
public sealed partial class UserGetWarehouseSkillFlashResponseData
{
    public int level;
    public string skill_id;
    public UserGetWarehouseTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetWarehouseActiveSkillResponseData
{
    public string skill_id;
    public int level;
    public UserGetWarehouseTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetWarehousePassiveSkillResponseData
{
    public string skill_id;
    public int level;
    public UserGetWarehouseTimeResponseData time;
}
