/*
 * Carries the enemy status change table: a row pairs an array of triggers with six integer rates
 * for attack, defense, critical and speed.
 */
namespace Velto;

[ApiRecord]
public sealed partial class EnemyStatusChangeMasterResponseDto
{
    public EnemyStatusChangeMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EnemyStatusChangeMasterResponseData
{
    public string enemy_status_change_id;
    public EnemyStatusChangeTriggersMasterResponseData[] triggers;
    public int physical_attack_rate;
    public int physical_defense_rate;
    public int magic_attack_rate;
    public int magic_defense_rate;
    public int critical_rate;
    public int speed_rate;
}

[ApiRecord]
public sealed partial class EnemyStatusChangeTriggersMasterResponseData
{
    /// <summary>
    /// Has the four fields of SkillTriggerDto plus an id, but doesn't derive from it, so code
    /// written for that base can't take this class.
    /// </summary>
    public string trigger_type;
    public string trigger_target;
    public int value;
    public string id;
    public string battle_status;
}
