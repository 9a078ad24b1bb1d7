namespace Velto;

[ApiRecord]
public sealed partial class UserGetBattleResponseDto
{
    public string status;
    public string battle_id;
    public UserGetBattleSkillFlashResponseData skill_flash;
    public string room_type;
    public string battle_type;
    public string pallo_status;
    public string quest_id;
}

[ApiRecord]
public sealed partial class UserGetBattleSkillFlashResponseData
{
    public string user_weapon_id;
    public bool is_new;
    public string character_id;
    public string hit_skill_id;
    public bool is_overwrite;
}
