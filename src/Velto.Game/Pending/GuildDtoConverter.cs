namespace Velto;

public partial class GuildDtoConverter
{
    public UserGuildData? ConvertUserGuildResponse(GuildGetResponseDto? response) => throw new NotImplementedException();
    public UserGuildData? ConvertUserGuildResponse(GuildCreateGuildResponseData? response) => throw new NotImplementedException();
}
