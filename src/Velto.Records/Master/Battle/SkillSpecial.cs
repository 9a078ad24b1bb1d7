/*
 * Carries the special skill table, a slimmer row than the chain or charge ones: no ai object,
 * priority, gain_sp or cool down. Triggers therefore occur only inside the effects, which are of
 * the scaled kind.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillSpecialMasterResponseDto
{
    public SkillSpecialMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillSpecialMasterResponseData
{
    public string skill_special_id;
    public string name;
    public string description;
    public string attribute;
    public string category;
    public SkillSpecialEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillSpecialEffectsMasterResponseData
    : ScaledSkillEffectDto<
        SkillSpecialTriggerMasterResponseData,
        SkillSpecialTriggerTrueMasterResponseData,
        SkillSpecialTriggerFalseMasterResponseData
    >
{
    /// <summary>
    /// Declared here and again on the enemy skill effects, not on the shared base, so a change to
    /// one leaves the other as it was.
    /// </summary>
    public string duration_scale_pattern_id;
}

[ApiRecord]
public sealed partial class SkillSpecialTriggerMasterResponseData : SkillTriggerDto;

[ApiRecord]
public sealed partial class SkillSpecialTriggerTrueMasterResponseData : SkillValuesDto;

[ApiRecord]
public sealed partial class SkillSpecialTriggerFalseMasterResponseData : SkillValuesDto;
