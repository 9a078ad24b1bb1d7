namespace Velto;

[ApiRecord]
public sealed partial class GuildActivateWarpMaterialResponseDto
{
    public bool success;
}
