/*
 * Carries the enemy skill definitions, which combine what chain and charge skills keep apart: a
 * row has both kp and a cool_down list. It has no rarity and no flash amplifications, but names a
 * motion and an effect asset. Effects are of the scaled kind and get their common fields from
 * ScaledSkillEffectDto.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillEnemyMasterResponseDto
{
    public SkillEnemyMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillEnemyMasterResponseData
{
    public string type;
    public string skill_enemy_id;
    public string name;
    public string description;
    public string attribute;
    public string category;
    public int kp;
    public int priority;
    public int gain_sp;
    public SkillEnemyAiMasterResponseData ai;
    public SkillEnemyEffectsMasterResponseData[] effects;
    public List<int> cool_down;
    public string motion_asset_id;
    public string effect_asset_id;
}

[ApiRecord]
public sealed partial class SkillEnemyAiMasterResponseData
{
    public SkillEnemyRestrictionMasterResponseData restriction;
    public SkillEnemyTriggerMasterResponseData trigger;
}

[ApiRecord]
public sealed partial class SkillEnemyRestrictionMasterResponseData : SkillRestrictionDto;

[ApiRecord]
public sealed partial class SkillEnemyTriggerMasterResponseData : SkillTriggerDto;

[ApiRecord]
public sealed partial class SkillEnemyEffectsMasterResponseData
    : ScaledSkillEffectDto<
        SkillEnemyTriggerMasterResponseData,
        SkillEnemyTriggerTrueMasterResponseData,
        SkillEnemyTriggerFalseMasterResponseData
    >
{
    /// <summary>
    /// Joins the x, y and hit pattern ids of the base. Chain effects derive from the same base
    /// without this id, so it can't be read through the base type.
    /// </summary>
    public string duration_scale_pattern_id;
}

[ApiRecord]
public sealed partial class SkillEnemyTriggerTrueMasterResponseData : SkillValuesDto;

[ApiRecord]
public sealed partial class SkillEnemyTriggerFalseMasterResponseData : SkillValuesDto;
