namespace Velto;

[ApiRecord]
public sealed partial class StepGachaSetGroupMasterResponseDto
{
    public StepGachaSetGroupMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class StepGachaSetGroupMasterResponseData
{
    public string step_gacha_set_group_id;
    public string condition_set_id;
    public string description;
    public StepGachaSetGroupFeaturesMasterResponseData[] features;
    public string feature_image_id;
    public StepGachaSetGroupGachaSetsMasterResponseData[] gacha_sets;
    public int loop_target;
    public string news_url;
    public int priority;
    public StepGachaSetGroupTermMasterResponseData term;
    public int last_step;
}

[ApiRecord]
public sealed partial class StepGachaSetGroupFeaturesMasterResponseData
{
    public string weapon_id;
    public string character_id;
}

[ApiRecord]
public sealed partial class StepGachaSetGroupGachaSetsMasterResponseData
{
    public string gacha_set_id;
    public int step;
}

[ApiRecord]
public sealed partial class StepGachaSetGroupTermMasterResponseData
{
    public long start;
    public long end;
}
