namespace Velto;

[ApiRecord]
public sealed partial class AssetMasterResponseDto
{
    public AssetMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class AssetMasterResponseData
{
    public string asset_id;
    public string flag;
    public int order;
}
