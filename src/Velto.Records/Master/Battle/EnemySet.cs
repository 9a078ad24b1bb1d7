/*
 * Carries the enemy set table: a row ties an enemy_set_id to the list of enemy ids it groups.
 */
namespace Velto;

[ApiRecord]
public sealed partial class EnemySetMasterResponseDto
{
    public EnemySetMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EnemySetMasterResponseData
{
    public string enemy_set_id;
    public string name;
    public List<string> enemy_ids;
}
