namespace Velto;

[ApiRecord]
public sealed partial class WeaponMasterResponseDto
{
    public WeaponMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class WeaponMasterResponseData
{
    public string position;
    public string category;
    public string weapon_id;
    public string asset_id;
    public string name;
    public string description;
    public string rarity;
    public string attribute;
    public string skeleton_type;
    public WeaponEvolutionMasterResponseData evolution;
    public string passive_skill;
    public string default_skill;
    public string skill_tree_model_id;
    public WeaponSkillTreeMasterResponseData[] skill_tree;
    public string base_parameter_id;
    public WeaponParameterRateMasterResponseData parameter_rate;
    public int critical;
    public int book_number;
    public WeaponSkillFlashGroupsMasterResponseData[] skill_flash_groups;
    public bool display_only;
    public WeaponLiberationMasterResponseData liberation;
    public WeaponDissolveMasterResponseData dissolve;
    public List<string> active_skill_ids;
}

[ApiRecord]
public sealed partial class WeaponEvolutionMasterResponseData
{
    public string consumption_set_id;
    public string name;
}

[ApiRecord]
public sealed partial class WeaponSkillTreeMasterResponseData
{
    public int tree_node_id;
    public WeaponTreeEffectMasterResponseData tree_effect;
}

[ApiRecord]
public sealed partial class WeaponTreeEffectMasterResponseData
{
    public int hp;
    public int physical_attack;
    public int physical_defense;
    public int magic_attack;
    public int magic_defense;
    public int speed;
    public int critical;
    public string skill_id;
}

[ApiRecord]
public sealed partial class WeaponParameterRateMasterResponseData
{
    public int hp;
    public int physical_attack;
    public int physical_defense;
    public int magic_attack;
    public int magic_defense;
}

[ApiRecord]
public sealed partial class WeaponSkillFlashGroupsMasterResponseData
{
    public string skill_flash_group_id;
    public double rate;
}

[ApiRecord]
public sealed partial class WeaponLiberationMasterResponseData
{
    public string consumption_set_id;
    public string name;
}

[ApiRecord]
public sealed partial class WeaponDissolveMasterResponseData
{
    public WeaponRewardsMasterResponseData[] rewards;
}

[ApiRecord]
public sealed partial class WeaponRewardsMasterResponseData : RewardDto;
