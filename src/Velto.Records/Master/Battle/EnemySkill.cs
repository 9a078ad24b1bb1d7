/*
 * Carries the enemy skill table: a row keyed by enemy_skill_id holds an array of small objects,
 * each wrapping one skill_id.
 */
namespace Velto;

[ApiRecord]
public sealed partial class EnemySkillMasterResponseDto
{
    public EnemySkillMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EnemySkillMasterResponseData
{
    public string enemy_skill_id;
    public EnemySkillSkillsMasterResponseData[] skills;
}

[ApiRecord]
public sealed partial class EnemySkillSkillsMasterResponseData
{
    public string skill_id;
}
