/*
 * Carries the skill scale pattern table: a row gives a skill_scale_pattern_id its name and a list
 * of ints.
 */
namespace Velto;

[ApiRecord]
public sealed partial class SkillScalePatternMasterResponseDto
{
    public SkillScalePatternMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class SkillScalePatternMasterResponseData
{
    public string skill_scale_pattern_id;
    public string name;
    public List<int> chain_set;
}
