namespace Velto;

[ApiRecord]
public sealed partial class GachaSetMasterResponseDto
{
    public GachaSetMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class GachaSetMasterResponseData
{
    public string gacha_set_id;
    public string condition_set_id;
    public string description;
    public string ratio_description;
    public GachaSetFeaturesMasterResponseData[] features;
    public string feature_image_id;
    public List<string> gacha_ids;
    public string name;
    public List<string> new_weapon_ids;
    public string point_type;
    public int priority;
    public GachaSetTermMasterResponseData term;
    public string reward_set_id;
    public List<string> up_weapon_ids;
    public string news_url;
}

[ApiRecord]
public sealed partial class GachaSetFeaturesMasterResponseData
{
    public string weapon_id;
    public string character_id;
}

[ApiRecord]
public sealed partial class GachaSetTermMasterResponseData
{
    public long start;
    public long end;
}
