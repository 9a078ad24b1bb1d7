namespace Velto;

/// <summary>The guild's own page.</summary>
[Family(Loader = "Guild", Order = 5)]
public partial class GuildTopViewModel : GuildContentViewModel
{
    [Command]
    public partial void ExecuteGuildLeave();

    [Command]
    public partial void ExecuteGuildUpdate();

    [Command]
    public partial void ExecuteGuildXBoostEdit();
}
