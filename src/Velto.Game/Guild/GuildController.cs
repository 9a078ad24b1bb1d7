namespace Velto;

/// <summary>Opens the guild's own page, or the menu of those who have no guild, and keeps the title above them.</summary>
public class GuildController : GuildControllerBase
{
    GuildViewModel? Guild => GuildViewModelManager.Last;

    // In the scene of the menus, so that it is there before the first page and goes with the last.
    static GuildContentManager Pages =>
        GuildContentManager.Instance.Live ?? new SceneObject(nameof(GuildContentManager)).Add<GuildContentManager>();

    public override void Setup()
    {
        base.Setup();
        OnEvent<GuildContentRegisterEvent>().Subscribe(GuildContentRegister);
        OnEvent<GuildTitleChangeEvent>().Subscribe(GuildTitleChange);
        OnEvent<GuildTitleActiveEvent>().Subscribe(GuildTitleActive);
    }

    protected virtual void GuildContentRegister(GuildContentRegisterEvent eventData) => Pages.Register(eventData.viewModel);

    protected virtual void GuildTitleChange(GuildTitleChangeEvent eventData) => Guild?.Title = eventData.title;

    protected virtual void GuildTitleActive(GuildTitleActiveEvent eventData) => Guild?.IsActiveTitle = eventData.isActiveTitle;

    protected override async Routine OnLoadContent()
    {
        var (isLoaded, guild) = await Ask<IGuildData?>(
            (done, fail) => WorkManager.GuildWork.ExecuteGetUserGuild(done, fail, OnMissionComplete)
        );
        if (isLoaded)
            await ShowContent(guild is not null);
    }

    async Routine ShowContent(bool isJoinedGuild)
    {
        if (isJoinedGuild)
        {
            if (!Pages.CanGoto<GuildTopViewModel>())
                return;
            Guild?.IsActiveTitle = false;
            await Pages.GotoEnumerator<GuildTopViewModel>();
        }
        else if (Pages.CanGoto<GuildMenuViewModel>())
        {
            Guild?.IsActiveTitle = true;
            Guild?.Title = I18nHelper.Get("GUILD_TITLE_GUILD");
            await Pages.GotoEnumerator<GuildMenuViewModel>();
        }
    }

    protected override void ContentBack(ContentViewModel viewModel)
    {
        base.ContentBack(viewModel);
        Publish(new GuildContentBackEvent { viewModel = Pages.CurrentContent });
    }

    public override void DisposingViewModel(ViewModel viewModel)
    {
        base.DisposingViewModel(viewModel);
        GuildContentManager.Instance.Live?.Leave();
    }
}
