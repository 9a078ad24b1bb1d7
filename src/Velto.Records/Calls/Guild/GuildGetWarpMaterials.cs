namespace Velto;

[ApiRecord]
public sealed partial class GuildGetWarpMaterialsResponseDto
{
    public GuildGetWarpMaterialsListResponseData[] list;
}

[ApiRecord]
public sealed partial class GuildGetWarpMaterialsListResponseData
{
    public string warp_material_id;
    public string name;
    public string description;
    public string effect_type;
    public int effect_value;
    public int guild_level;
    public int gold;
    public int effect_minute;
    public GuildGetWarpMaterialsTermResponseData term;
}

[ApiRecord]
public sealed partial class GuildGetWarpMaterialsTermResponseData
{
    public long start;
    public long end;
}
