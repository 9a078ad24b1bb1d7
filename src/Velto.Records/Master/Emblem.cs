namespace Velto;

[ApiRecord]
public sealed partial class EmblemMasterResponseDto
{
    public EmblemMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EmblemMasterResponseData
{
    public string emblem_id;
    public string asset_id;
    public string name;
    public string emblem_type;
}
