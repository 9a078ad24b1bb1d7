namespace Velto;

/// <summary>Base of the guild screen's pages. The manager lets them load, start and unload; the flags tell how far each one is.</summary>
[Family(Loader = "Guild", Order = 2)]
public partial class GuildContentViewModel : ViewModel
{
    public partial bool LoadContent { get; set; }
    public partial bool StartContent { get; set; }
    public partial bool UnloadContent { get; set; }

    [Bound]
    public partial bool LoadContentView { get; set; }

    [Bound]
    public partial bool StartContentView { get; set; }

    [Bound]
    public partial bool UnloadContentView { get; set; }

    [Bound]
    public partial IGuildContentData? ContentData { get; set; }

    [Command]
    public partial void ExecuteChangeGuildContent(Type arg);

    [Command]
    public partial void ExecuteGuildContentLoad();

    [Command]
    public partial void ExecuteGuildContentStart();

    [Command]
    public partial void ExecuteGuildContentUnload();

    [Command]
    public partial void ExecuteGuildContentLoaded();

    [Command]
    public partial void ExecuteGuildContentStarted();

    [Command]
    public partial void ExecuteGuildContentUnloaded();

    [Command]
    public partial void ExecuteShowGuildDetail(GuildSearchCellData arg);

    [Command]
    public partial void ExecuteShowMemberProfile(IGuildMemberData arg);

    [Command]
    public partial void ExecuteShowGuildHelp();
}
