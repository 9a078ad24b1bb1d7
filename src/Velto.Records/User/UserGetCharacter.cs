namespace Velto;

[ApiRecord]
public sealed partial class UserGetCharacterResponseDto
{
    public UserGetCharacterListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetCharacterListResponseData
{
    public string character_id;
    public int exp;
    public int level;
    public int limit_break;
    public UserGetCharacterPowerResponseData power;
    public UserGetCharacterPassiveSkillResponseData passive_skill;
    public UserGetCharacterSpecialAttackResponseData special_attack;
    public UserGetCharacterTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetCharacterPowerResponseData
{
    public int hp;
    public int magic_attack;
    public int magic_defense;
    public int physical_attack;
    public int physical_defense;
    public int total;
}

[ApiRecord]
public sealed partial class UserGetCharacterPassiveSkillResponseData
{
    public string skill_id;
    public UserGetCharacterTimeResponseData time;
}

[ApiRecord]
public sealed partial class UserGetCharacterTimeResponseData
{
    public long create;
    public long update;
}

[ApiRecord]
public sealed partial class UserGetCharacterSpecialAttackResponseData
{
    public string skill_id;
    public UserGetCharacterTimeResponseData time;
}
