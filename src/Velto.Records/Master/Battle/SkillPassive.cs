/*
 * Carries the passive skill table. A row has no ai object; its own trigger array sits beside the
 * effects, and each effect has a further trigger array inherited from SkillEffectDto.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillPassiveMasterResponseDto
{
    public SkillPassiveMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillPassiveMasterResponseData
{
    public string skill_passive_id;
    public string name;
    public string description;
    public string attribute;
    /// <summary>
    /// The same class as the triggers inside each effect, so a change to it touches both levels.
    /// </summary>
    public SkillPassiveTriggerMasterResponseData[] trigger;
    public SkillPassiveEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillPassiveTriggerMasterResponseData : SkillTriggerDto;

[ApiRecord]
public sealed partial class SkillPassiveEffectsMasterResponseData
    : SkillEffectDto<
        SkillPassiveTriggerMasterResponseData,
        SkillPassiveTriggerTrueMasterResponseData,
        SkillPassiveTriggerFalseMasterResponseData
    >
{
    /// <summary>
    /// The id, the ids and the once flag exist on passive effects alone; SkillEffectDto doesn't
    /// have them.
    /// </summary>
    public string id;
    public List<string> ids;
    public bool once;
}

[ApiRecord]
public sealed partial class SkillPassiveTriggerTrueMasterResponseData : SkillValuesDto;

[ApiRecord]
public sealed partial class SkillPassiveTriggerFalseMasterResponseData : SkillValuesDto;
