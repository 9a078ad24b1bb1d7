namespace Velto;

/// <inheritdoc cref="IUserGuildData"/>
public class UserGuildData : GuildData, IUserGuildData
{
    public string UserId { get; set; } = "";
    public GuildMemberStatus Status { get; set; }
    public GuildRole Role { get; set; }

    public UserGuildData() { }

    public UserGuildData(IGuildData source)
        : base(source) { }

    public UserGuildData(IUserGuildData? source)
        : base(source)
    {
        if (source is null)
            return;
        UserId = source.UserId;
        Status = source.Status;
        Role = source.Role;
    }
}
