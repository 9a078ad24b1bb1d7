namespace Velto;

/// <summary>Something that the player gets. Tables with rewards of their own have rows of the same shape.</summary>
[ApiRecord]
public partial class RewardDto
{
    public string reward_type;
    public string set_id;
    public double probability;
    public string type;
    public int min;
    public int max;
    public int quantity;
    public string before_character_id;
    public string after_character_id;
    public string character_id;
    public int level;
    public int limit_break;
    public string passive_skill_id;
    public string special_attack_id;
    public string emblem_id;
    public string item_id;
    public string description;
    public string weapon_id;
    public string additional_character_id;
}
