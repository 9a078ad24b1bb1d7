/*
 * Carries the chain skill table. A row holds its texts and numbers, an ai object that pairs one
 * restriction with one trigger, and an array of effects. The restriction, trigger, effect and
 * value classes declare no fields of their own here; they take them from the abstract bases in
 * SkillParts, so a field added to a base reaches the other skill tables that derive from it too.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillChainMasterResponseDto
{
    public SkillChainMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillChainMasterResponseData
{
    public string skill_chain_id;
    public string name;
    public string description;
    public string attribute;
    public string category;
    public string rarity;
    public SkillChainSkillFlashAmplificationsMasterResponseData[] skill_flash_amplifications;
    public int kp;
    public int priority;
    public int gain_sp;
    public SkillChainAiMasterResponseData ai;
    public SkillChainEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillChainSkillFlashAmplificationsMasterResponseData
{
    public string skill_flash_group_id;
    /// <summary>
    /// A double, unlike the row's own numbers, which are ints.
    /// </summary>
    public double amplification;
}

[ApiRecord]
public sealed partial class SkillChainAiMasterResponseData
{
    public SkillChainRestrictionMasterResponseData restriction;
    /// <summary>
    /// A single trigger here, while an effect holds an array of this same class.
    /// </summary>
    public SkillChainTriggerMasterResponseData trigger;
}

[ApiRecord]
public sealed partial class SkillChainRestrictionMasterResponseData : SkillRestrictionDto;

[ApiRecord]
public sealed partial class SkillChainTriggerMasterResponseData : SkillTriggerDto;

[ApiRecord]
public sealed partial class SkillChainEffectsMasterResponseData
    : ScaledSkillEffectDto<
        SkillChainTriggerMasterResponseData,
        SkillChainTriggerTrueMasterResponseData,
        SkillChainTriggerFalseMasterResponseData
    >;

[ApiRecord]
public sealed partial class SkillChainTriggerTrueMasterResponseData : SkillValuesDto;

[ApiRecord]
public sealed partial class SkillChainTriggerFalseMasterResponseData : SkillValuesDto;
