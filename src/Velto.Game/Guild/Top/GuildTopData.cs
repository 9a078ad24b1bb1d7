namespace Velto;

/// <summary>The guild's own page.</summary>
public class GuildTopData : IGuildContentData
{
    public UserGuildData? guild;
    public GuildMemberData? user;
    public List<GuildMemberData> memberList = [];
    public IEmblemData? emblem;
    public List<GuildWarpMaterialCellData> warpMaterialList = [];
    public List<IUserPhraseData> chatPhraseList = [];
    public List<string> normalStampList = [];

    public GuildMemberData? GetLeader() => IsGuildLeader() ? user : memberList.Find(static member => member.Role == GuildRole.LEADER);

    public bool IsGuildLeader() => user is { Role: GuildRole.LEADER };

    public bool IsGuildSubLeader() => user is { Role: GuildRole.SUB_LEADER };
}
