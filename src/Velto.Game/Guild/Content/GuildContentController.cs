namespace Velto;

/// <summary>Base of the controllers of the guild's pages. It takes a page through loading, starting and unloading together with its view.</summary>
public class GuildContentController : GuildContentControllerBase
{
    const float CurtainTime = 0.3f;

    GuildContentViewModel? _vm;
    bool _isContentViewExecuted,
        _isLoading,
        _isGivenUp;

    protected static GuildWork GuildWork => WorkManager.GuildWork;
    protected static UserGuildDataManager GuildDataManager => WorkManager.UserGuildDataManager;

    protected GuildContentViewModel MyViewModel => _vm ??= (GuildContentViewModel)Create();

    protected IGuildContentData? ContentData
    {
        get => MyViewModel.ContentData;
        set => MyViewModel.ContentData = value;
    }

    public override void Setup()
    {
        base.Setup();
        OnEvent<GuildContentBackEvent>()
            .Subscribe(back =>
            {
                if (back.viewModel is { } shown && shown == _vm)
                    OnContentBack();
            });
    }

    protected override void InitializeGuildContent(GuildContentViewModel viewModel)
    {
        base.InitializeGuildContent(viewModel);
        _vm = viewModel;
        Publish(new GuildContentRegisterEvent { viewModel = viewModel });
    }

    // ---- from page to page

    protected override void ChangeGuildContent(GuildContentViewModel viewModel, Type type) => ChangeGuildContent(type);

    protected void ChangeGuildContent(Type type)
    {
        if (GuildContentManager.Instance.Live is { } manager && manager.CanGoto(type))
            manager.Goto(type);
    }

    protected override void GuildContentLoad(GuildContentViewModel viewModel) => StartRoutine(OnLoadContentBase());

    protected override void GuildContentStart(GuildContentViewModel viewModel) => StartRoutine(OnStartContentBase());

    protected override void GuildContentUnload(GuildContentViewModel viewModel) => StartRoutine(OnUnloadContentBase());

    protected override void GuildContentLoaded(GuildContentViewModel viewModel) => _isContentViewExecuted = true;

    protected override void GuildContentStarted(GuildContentViewModel viewModel) => _isContentViewExecuted = true;

    protected override void GuildContentUnloaded(GuildContentViewModel viewModel) => _isContentViewExecuted = true;

    async Routine OnLoadContentBase()
    {
        var content = MyViewModel;
        content.LoadContent = false;
        this.PublishLoadingStartEvent(LoadingType.DOWNLOAD, TipsCategory.OTHER, static () => { }, "");
        await Wait.Seconds(CurtainTime);
        _isLoading = true;
        _isGivenUp = false;
        try
        {
            await OnLoadContent();
        }
        catch (Exception fault) when (Routine.IsFault(fault))
        {
            GetViewModel<OutGameViewModel>()?.ExecuteBreakDown(fault);
            return;
        }
        finally
        {
            _isLoading = false;
        }
        if (_isGivenUp)
            return;
        _isContentViewExecuted = false;
        content.LoadContentView = true;
        await WaitForView(content);
        content.LoadContent = true;
    }

    async Routine OnStartContentBase()
    {
        var content = MyViewModel;
        content.StartContent = false;
        this.PublishLoadingEndEvent();
        await OnStartContent();
        _isContentViewExecuted = false;
        content.StartContentView = true;
        await WaitForView(content);
        content.StartContent = true;
    }

    async Routine OnUnloadContentBase()
    {
        var content = MyViewModel;
        content.UnloadContent = false;
        await OnUnloadContent();
        _isContentViewExecuted = false;
        content.UnloadContentView = true;
        await WaitForView(content);
        content.UnloadContent = true;
    }

    // A view that has gone with its screen answers no more.
    Wait WaitForView(GuildContentViewModel content) =>
        Wait.Until(() => _isContentViewExecuted || !GuildContentViewModelManager.Contains(content));

    /// <summary>Fetch what the page shows into <see cref="ContentData"/>. It runs below the loading screen.</summary>
    protected virtual async Routine OnLoadContent() { }

    protected virtual async Routine OnStartContent() { }

    protected virtual async Routine OnUnloadContent() { }

    /// <summary>The back key was pressed on this page.</summary>
    protected virtual void OnContentBack() { }

    /// <summary>A page whose load fails for good is never shown.</summary>
    protected override void OnApiError(ErrorData? errorData)
    {
        if (_isLoading)
            this.ShowLoadError(errorData, () => _isGivenUp = true, GoHome);
        else
            base.OnApiError(errorData);
    }

    protected void GoHome() => Publish(new ContentChangeEvent { content = OutGameContentsType.Home });

    /// <summary>The player is in a guild, or in none any more: the screen opens anew, and a page that still loads is not shown.</summary>
    protected void ReloadGuild()
    {
        _isGivenUp = true;
        Publish(new ContentChangeEvent { content = OutGameContentsType.Guild });
    }

    // ---- what every page can open

    protected override void ShowGuildDetail(GuildContentViewModel viewModel, GuildSearchCellData guild) => ShowDetailPopup(guild);

    protected void ShowDetailPopup(GuildSearchCellData guild) => this.ShowGuildDetailPopup(guild);

    protected override void ShowMemberProfile(GuildContentViewModel viewModel, IGuildMemberData member) => this.ShowProfile(member.UserId);

    protected override void ShowGuildHelp(GuildContentViewModel viewModel) => this.ShowNews(VeltoConfig.GUILD_NOTICE_ID, "", "");

    protected void ShowSimplePopup(
        string title,
        string body,
        SimplePopupType type,
        PopupFooterButtonType buttonType,
        Action<bool>? complete
    ) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = title;
                data.BodyText = body;
                data.SimplePopupType = type;
                data.ButtonType = buttonType;
            },
            stashCurrentPopup: true,
            complete
        );

    protected void ShowNoTitlePopup(string body, Action? complete = null) =>
        ShowSimplePopup("", body, SimplePopupType.SIMPLE_NO_TITLE, PopupFooterButtonType.CLOSE, _ => complete?.Invoke());

    /// <summary>He has left a guild lately.</summary>
    protected void ShowForbiddenPopup() =>
        ShowNoTitlePopup(
            I18nHelper.Get(
                "GUILD_PENDING_FORBIDDEN",
                $"{DateUtils.ToHours(VeltoCommonSetting.guild.REJOIN_INTERVAL_TIME)}",
                $"{Math.Max(1, GuildDataManager.GetRejoinRemainingHour())}"
            )
        );

    protected void ShowConfirmPopup(string body, Action? ok, Action? cancel = null) =>
        ShowSimplePopup(
            "",
            body,
            SimplePopupType.SIMPLE_NO_TITLE,
            PopupFooterButtonType.CONFIRM_OK,
            canceled => (canceled ? cancel : ok)?.Invoke()
        );
}
