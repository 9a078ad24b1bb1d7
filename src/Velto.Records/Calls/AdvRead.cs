namespace Velto;

[ApiRecord]
public sealed partial class AdvReadResponseDto
{
    public AdvReadSetSkillResponseData set_skill;
    public bool isFirstClear;
    public List<RewardDto> rewards;
}

[ApiRecord]
public sealed partial class AdvReadSetSkillResponseData
{
    public string character_id;
    public string skill_id;
}
