namespace Velto;

/// <summary>The guild's members, and those who ask to join.</summary>
[Family(Loader = "Guild", Order = 6)]
public partial class GuildMemberViewModel : GuildContentViewModel
{
    [Command]
    public partial void ExecuteGuildApprove(IGuildMemberData arg);

    [Command]
    public partial void ExecuteGuildReject(IGuildMemberData arg);

    [Command]
    public partial void ExecuteGuildDismiss(IGuildMemberData arg);

    [Command]
    public partial void ExecuteGuildEditRole(IGuildMemberData arg);
}
