namespace Velto;

[ApiRecord]
public sealed partial class UserGetBaseResponseDto
{
    public string user_id;
    public int search_user_id;
    public string name;
    public string comment;
    public string current_deck_id;
    public string leader_character_id;
    public string last_quest_id;
    public string latest_main_quest_id;
    public string last_adv_quest_id;
    public string birthday;
    public UserGetBaseTimeResponseData time;
    public int labyrinth_battle_count;
}

[ApiRecord]
public sealed partial class UserGetBaseTimeResponseData
{
    public long created;
    public long access;
    public long free_key_quest;
    public long notice;
    public long change_name;
    public long login_campaign;
}
