namespace Velto;

public partial class UserGuildDataManager
{
    public GuildDtoConverter Converter => throw new NotImplementedException();
    public IUserGuildData? GetUserGuild() => throw new NotImplementedException();
    public List<IUserGuildData> GetSearchGuildList() => throw new NotImplementedException();
    public List<IUserGuildData> GetRandomGuildList() => throw new NotImplementedException();
    public List<IUserGuildData> GetPendignGuildList() => throw new NotImplementedException();
    public List<IGuildMemberData> GetGuildMemberList() => throw new NotImplementedException();
    public List<IGuildMemberData> GetPendingMemberList() => throw new NotImplementedException();
}
