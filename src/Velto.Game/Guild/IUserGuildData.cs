namespace Velto;

/// <summary>The player's own guild, or one that he has to do with.</summary>
public interface IUserGuildData : IGuildData
{
    string UserId { get; }
    GuildMemberStatus Status { get; }
    GuildRole Role { get; }
}
