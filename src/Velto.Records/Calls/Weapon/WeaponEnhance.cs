namespace Velto;

[ApiRecord]
public sealed partial class WeaponEnhanceResponseDto
{
    public int exp;
    public int level;
    public bool great_success;
    public WeaponEnhanceSkillResponseData skill;
    public WeaponEnhanceUpSkillResponseData up_skill;
}

[ApiRecord]
public sealed partial class WeaponEnhanceSkillResponseData
{
    public WeaponEnhanceActiveResponseData[] active;
    public WeaponEnhancePassiveResponseData passive;
    public WeaponEnhanceFlashResponseData flash;
}

[ApiRecord]
public sealed partial class WeaponEnhanceActiveResponseData
{
    public string skill_id;
    public int level;
    public WeaponEnhanceTimeResponseData time;
    public bool disabled;
}

[ApiRecord]
public sealed partial class WeaponEnhanceTimeResponseData
{
    public long create;
    public long update;
}

[ApiRecord]
public sealed partial class WeaponEnhancePassiveResponseData
{
    public string skill_id;
    public int level;
    public WeaponEnhanceTimeResponseData time;
}

[ApiRecord]
public sealed partial class WeaponEnhanceFlashResponseData
{
    public string skill_id;
    public int level;
    public WeaponEnhanceTimeResponseData time;
}

[ApiRecord]
public sealed partial class WeaponEnhanceUpSkillResponseData
{
    public WeaponEnhanceActiveResponseData[] active;
    public WeaponEnhancePassiveResponseData passive;
    public WeaponEnhanceFlashResponseData flash;
}
