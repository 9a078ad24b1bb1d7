namespace Velto;

[ApiRecord]
public sealed partial class TipMasterResponseDto
{
    public TipMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class TipMasterResponseData
{
    public string tip_id;
    public List<string> categories;
    public string title;
    public string text;
    public string asset_id;
    public string character_id;
    public string condition_set_id;
}
