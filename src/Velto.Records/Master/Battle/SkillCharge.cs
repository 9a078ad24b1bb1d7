/*
 * Carries the charge skill table, laid out much like the chain skills: texts, an ai object with
 * one restriction and one trigger, and an array of effects. The effects derive straight from
 * SkillEffectDto and not from ScaledSkillEffectDto, so they have no scale pattern ids. Code that
 * handles scaled effects therefore can't take them.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillChargeMasterResponseDto
{
    public SkillChargeMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillChargeMasterResponseData
{
    public string skill_charge_id;
    public string name;
    public string short_name;
    public string description;
    public string attribute;
    public string category;
    public string rarity;
    public SkillChargeSkillFlashAmplificationsMasterResponseData[] skill_flash_amplifications;
    /// <summary>
    /// A list where priority and gain_sp are single ints, so a reader has to pick an entry. Chain
    /// skills have kp and no cool down; charge skills are the other way round.
    /// </summary>
    public List<int> cool_down;
    public int priority;
    public int gain_sp;
    public SkillChargeAiMasterResponseData ai;
    public SkillChargeEffectsMasterResponseData[] effects;
}

[ApiRecord]
public sealed partial class SkillChargeSkillFlashAmplificationsMasterResponseData
{
    public string skill_flash_group_id;
    public double amplification;
}

[ApiRecord]
public sealed partial class SkillChargeAiMasterResponseData
{
    public SkillChargeRestrictionMasterResponseData restriction;
    public SkillChargeTriggerMasterResponseData trigger;
}

[ApiRecord]
public sealed partial class SkillChargeRestrictionMasterResponseData : SkillRestrictionDto;

[ApiRecord]
public sealed partial class SkillChargeTriggerMasterResponseData : SkillTriggerDto;

[ApiRecord]
public sealed partial class SkillChargeEffectsMasterResponseData
    : SkillEffectDto<
        SkillChargeTriggerMasterResponseData,
        SkillChargeTriggerTrueMasterResponseData,
        SkillChargeTriggerFalseMasterResponseData
    >;

[ApiRecord]
public sealed partial class SkillChargeTriggerTrueMasterResponseData : SkillValuesDto;

[ApiRecord]
public sealed partial class SkillChargeTriggerFalseMasterResponseData : SkillValuesDto;
